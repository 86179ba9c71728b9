import type { Body, Request } from './calls';
import { grow } from './growth';
import { Reply, html, json } from './http';
import { Refusal } from './Refusal';
import { review } from './services/identity';
import { sessionRecord } from './services/signIn';
import { type World, perWorld } from './World';

/** What shall happen to the next requests whose path contains `match`. */
export interface Rule {
  match: string;
  /** once, unless told otherwise */
  times?: number;
  refuse?: string;
  status?: number;
  body?: string;
  expire?: boolean;
  /** in milliseconds; goes with any of the others */
  delay?: number;
  /** the same, after the server has acted */
  late?: number;
  drop?: 'before' | 'after';
  /** cuts the connection after the server has acted, before its answer begins */
  reset?: boolean;
}

interface Arrival {
  path: string;
  fields: Body;
  headers: { regcode?: unknown; skt?: unknown };
}

const rules = perWorld<Rule[]>(() => []);
const arrivals = perWorld<Arrival[]>(() => []);
const keptArrivals = 1000;

/** The routes by which tests look into the sandbox and steer it. */
export function control(path: string, { world, body }: Request, reset: () => void): Reply {
  switch (path) {
    case 'GET /sandbox/messages':
      return json(world.messages);
    case 'GET /sandbox/requests':
      return json(arrivals(world));
    case 'GET /sandbox/moves':
      return json({ count: world.moves.length, moves: world.moves });
    case 'GET /sandbox/empty':
      return html('');
    case 'GET /sandbox/phone':
      return html(phonePage);
    case 'POST /sandbox/session': {
      const member = world.members.find(({ username }) => username === body.username);
      if (!member) throw new Refusal('Member not found');
      return json(sessionRecord(world.openSession(member, true)));
    }
    case 'POST /sandbox/review':
      review(world, body);
      return json({});
    case 'POST /sandbox/grow':
      grow(world, String(body.username));
      return json({});
    case 'POST /sandbox/rules':
      rules(world).push({ match: '', ...body });
      return json({});
    case 'POST /sandbox/reset':
      reset();
      return json({});
    default:
      throw new Refusal('Not found', 404);
  }
}

/** Shows the app at the size of a phone: the one served here, or the one in development on `?port=`. */
const phonePage = `<!doctype html><meta charset="utf-8"><title>Solvano</title>
<style>
  body { margin: 0; min-height: 100vh; display: grid; place-items: center; background: #e6f0fb }
  iframe { width: 390px; height: min(844px, 96vh); border: 0; border-radius: 32px; background: white;
    box-shadow: 0 16px 64px rgba(0, 40, 90, 0.25) }
</style>
<iframe title="Phone" allow="camera; clipboard-write; web-share"></iframe>
<script>
  const port = Number(new URLSearchParams(location.search).get('port')) || location.port;
  document.querySelector('iframe').src = 'http://' + location.hostname + ':' + port + '/';
</script>`;

export function takeRule(world: World, path: string): Partial<Rule> {
  const waiting = rules(world);
  const rule = waiting.find(({ match }) => path.includes(match));
  if (!rule) return {};
  const { times = 1 } = rule;
  if (times > 1) rule.times = times - 1;
  else waiting.splice(waiting.indexOf(rule), 1);
  return rule;
}

/** Remembers a request without its secrets. Some things are asked for all the time, and tell nothing. */
export function record(path: string, { world, body, headers }: Request) {
  if (/^\/(documents|tiles)\//.test(path)) return;
  const kept = arrivals(world);
  const { regcode, skt } = headers;
  kept.push({ path, fields: masked(world, body), headers: { regcode, skt: skt && mask } });
  if (kept.length > keptArrivals) kept.shift();
}

const mask = '***';
const secret = /pass(?!enger)|session|token|^skt$|card_number|cvv/i;

function masked(world: World, body: Body): Body {
  return Object.fromEntries(
    Object.entries(body).map(([name, value]) => {
      if (world.sessions.has(name)) return ['signature', mask];
      if (typeof value === 'object' && value !== null) return [name, masked(world, { ...value })];
      return [name, value !== '' && secret.test(name) ? mask : value];
    }),
  );
}
