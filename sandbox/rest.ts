import { type Call, type MemberCall, type Request, readFields } from './calls';
import { Reply, json } from './http';
import type { Refusal } from './Refusal';

/** Answers with the JSON body, or with a page or picture. */
export type Route = (request: Request) => object | Promise<object>;

/** A request that anybody may make. `:name` in the path and the body's fields are named alike. */
export function open<const Name extends string>(
  names: readonly Name[],
  handler: (call: Call<Name>) => ReturnType<Route>,
): Route {
  return (request) => handler({ ...request, fields: readFields(request.body, names) });
}

/** A request of a signed-in member, whose code and session token stand in its headers. */
export function forMember<const Name extends string>(
  names: readonly Name[],
  handler: (call: MemberCall<Name>) => ReturnType<Route>,
): Route {
  return (request) => {
    const { skt, regcode } = request.headers;
    const session = request.world.session(String(skt), String(regcode));
    return handler({ ...request, fields: readFields(request.body, names), session, member: session.member });
  };
}

export const ok = (data: unknown) => ({ code: 200, message: 'Success', data });

/** Finds the route of a method and path, and the values that the path holds. */
export function findRoute(routes: Map<string, Route>, method: string, path: string) {
  const segments = path.split('/').map(decodeURIComponent);
  for (const [pattern, route] of routes) {
    const params = matchPattern(pattern, [`${method} `, ...segments.slice(1)]);
    if (params) return { route, params };
  }
  return undefined;
}

function matchPattern(pattern: string, segments: string[]): Record<string, string> | undefined {
  const expected = pattern.split('/');
  if (expected.length !== segments.length) return undefined;
  const params: [string, string][] = [];
  for (const [index, segment] of segments.entries()) {
    const name = expected[index] ?? '';
    if (name.startsWith(':')) params.push([name.slice(1), segment]);
    else if (name !== segment) return undefined;
  }
  return Object.fromEntries(params);
}

export async function runRoute(route: Route, request: Request): Promise<Reply> {
  const reply = await route(request);
  return reply instanceof Reply ? reply : json(reply);
}

export const refusedRequest = ({ code, message, data }: Refusal) => json({ code, message, data }, code);
