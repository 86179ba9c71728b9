import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { Socket } from 'node:net';
import { setTimeout as wait } from 'node:timers/promises';

import type { Request } from './calls';
import { control, record, takeRule } from './control';
import { refusedAction, runAction } from './gateway';
import { Reply, html, json, readBody } from './http';
import { Refusal, lostSession } from './Refusal';
import { freePlace } from './downline';
import { findRoute, refusedRequest, runRoute } from './rest';
import { seedMembers, seedPasswords } from './seed';
import { accountSettings } from './services/accountSettings';
import { airtime } from './services/airtime';
import { bills } from './services/bills';
import { cebuana } from './services/cebuana';
import { clientSends } from './services/clientSends';
import { cashIn } from './services/cashIn';
import { documents } from './services/documents';
import { flights } from './services/flights';
import { forex } from './services/forex';
import { home } from './services/home';
import { insurance } from './services/insurance';
import { hotelBookings } from './services/hotelBookings';
import { hotelChat } from './services/hotelChat';
import { hotels } from './services/hotels';
import { maps } from './services/maps';
import { identity } from './services/identity';
import { maya } from './services/maya';
import { network } from './services/network';
import { networkIncome } from './services/networkIncome';
import { payouts } from './services/payouts';
import { registration } from './services/registration';
import { reports } from './services/reports';
import { shop } from './services/shop';
import { signIn } from './services/signIn';
import { tarvoCashIn } from './services/tarvoCashIn';
import { tarvoCashOut } from './services/tarvoCashOut';
import { transactionCodes } from './services/transactionCodes';
import { transfers } from './services/transfers';
import { uploads } from './services/uploads';
import { walkInClients } from './services/walkInClients';
import { westernUnion } from './services/westernUnion';
import type { Service } from './Service';
import { siteFile } from './site';
import { World, type Message } from './World';

const services: Service[] = [
  signIn,
  registration,
  accountSettings,
  home,
  reports,
  bills,
  shop,
  transactionCodes,
  transfers,
  forex,
  tarvoCashIn,
  maya,
  airtime,
  walkInClients,
  westernUnion,
  clientSends,
  cebuana,
  payouts,
  tarvoCashOut,
  cashIn,
  network,
  networkIncome,
  flights,
  documents,
  insurance,
  hotels,
  hotelBookings,
  hotelChat,
  maps,
  identity,
  uploads,
];

const actions = new Map(services.flatMap((service) => Object.entries(service.actions ?? {})));
const routes = new Map(services.flatMap((service) => Object.entries(service.routes ?? {})));

interface Options {
  /** 0 takes any free port */
  port: number;
  /** a folder with a built browser app to serve at the same address */
  site?: string;
  /** prints the address, the log-ins and the messages that are sent */
  log?: boolean;
}

/** Starts the stand-in for the network's servers. */
export async function startSandbox({ port, site, log = false }: Options) {
  const print = ({ to, text }: Message) => {
    if (log) console.log(`Message to ${to}: ${text}`);
  };
  let world = new World(print);
  const reset = () => {
    world = new World(print);
  };

  async function answer(incoming: IncomingMessage): Promise<Reply | undefined> {
    const { method = 'GET', headers, url = '/' } = incoming;
    if (['OPTIONS', 'HEAD'].includes(method)) return new Reply('text/plain', '', 204);
    const address = `http://${headers.host}`;
    const { pathname, search } = new URL(address + url);
    const request = { world, headers, address, body: await readBody(incoming) };

    if (pathname.startsWith('/sandbox/')) return control(`${method} ${pathname}`, request, reset);
    const service = findService(method, pathname, search);
    if (service) return serve(service, pathname + search, request, incoming.socket);
    const isNavigation = headers.accept?.includes('text/html') ?? false;
    const file = site && (await siteFile(site, decodeURIComponent(pathname), isNavigation));
    return file || json({ code: 404, message: 'Not found' }, 404);
  }

  const server = createServer((incoming, response) => {
    allowOtherOrigins(incoming, response);
    answer(incoming)
      .catch(failed)
      .then((reply) => send(response, reply));
  });
  await new Promise<void>((started, failedToStart) => {
    server.once('error', failedToStart).listen(port, started);
  });
  const listening = server.address();
  const url = `http://localhost:${typeof listening === 'object' && listening ? listening.port : port}`;
  if (log) console.log(greeting(url));
  return {
    url,
    close: () =>
      new Promise<void>((closed) => {
        server.close(() => closed());
        server.closeAllConnections();
      }),
  };
}

interface FoundService {
  run(request: Request): Promise<Reply>;
  refuse(refusal: Refusal): Reply;
}

function findService(method: string, pathname: string, search: string): FoundService | undefined {
  const [, action] = search.split('?op=pa/');
  if (method === 'POST' && pathname === '/webportal' && action) {
    return {
      run: async (request) => json(runAction(actions, decodeURIComponent(action), request)),
      refuse: (refusal) => json(refusedAction(refusal)),
    };
  }
  const found = findRoute(routes, method, pathname);
  return (
    found && {
      run: (request) => {
        const query = Object.fromEntries(new URLSearchParams(search));
        return runRoute(found.route, { ...request, body: { ...query, ...request.body, ...found.params } });
      },
      refuse: refusedRequest,
    }
  );
}

/** Answers as the servers would, unless a rule has it otherwise; no reply stands for a cut connection. */
async function serve(service: FoundService, path: string, request: Request, line: Socket) {
  record(path, request);
  const rule = takeRule(request.world, path);
  if (rule.delay) await wait(rule.delay);
  if (rule.drop === 'before') return undefined;
  if (rule.body !== undefined) return html(rule.body, rule.status);
  if (rule.status) return json({ message: `Status ${rule.status}` }, rule.status);
  if (rule.expire) return service.refuse(lostSession());
  if (rule.refuse) return service.refuse(new Refusal(rule.refuse));
  const reply = await service.run(request).catch((fault) => {
    if (fault instanceof Refusal) return service.refuse(fault);
    throw fault;
  });
  if (rule.late) await wait(rule.late);
  if (rule.reset) line.destroy();
  return rule.drop === 'after' ? undefined : reply;
}

function failed(fault: unknown): Reply {
  if (fault instanceof Refusal) return refusedRequest(fault);
  if (fault instanceof URIError) return json({ message: 'Bad request' }, 400);
  console.error(fault);
  return json({ message: 'The sandbox failed' }, 500);
}

function send(response: ServerResponse, reply: Reply | undefined) {
  if (reply) {
    response.writeHead(reply.status, { 'Content-Type': reply.type }).end(reply.content);
    return;
  }
  // Browsers quietly repeat a request whose connection broke before the answer began.
  response.writeHead(200, { 'Content-Length': 1 }).flushHeaders();
  response.socket?.end();
}

/** The app in development is served from another port. */
function allowOtherOrigins({ headers }: IncomingMessage, response: ServerResponse) {
  response.setHeader('Access-Control-Allow-Origin', '*');
  response.setHeader('Access-Control-Allow-Methods', 'GET, POST, PUT, PATCH, DELETE');
  response.setHeader('Access-Control-Allow-Headers', headers['access-control-request-headers'] ?? '*');
}

function greeting(url: string): string {
  const usernames = seedMembers().map(({ username }) => username);
  return [
    `The sandbox of the Velmora network runs at ${url}`,
    `Sign in as ${usernames.join(', ')} with the password ${seedPasswords.login}`,
    `The transaction password is ${seedPasswords.transaction}; codes and links that are sent appear here.`,
    'To send through Cebuana: the sender ANA CRUZ, client number CN1001.',
    'To pay out: PADALA1001, 9001001 (iRemit), CEB1001 and DRIVER1001 (Tarvo), each up to …1003.',
    'To cash in: TARVO1001 (Tarvo).',
    `To register: REG1001 with PIN 1001 and tracking number AR1001, each up to …1005, brought in by ` +
      `${freePlace.sponsor} and placed on the left of ${freePlace.upline}.`,
  ].join('\n');
}
