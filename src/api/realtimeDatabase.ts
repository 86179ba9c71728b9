import { AppConfig } from '../AppConfig';
import { exchange, parseAnswer } from './http';
import type { RequestError } from './RequestError';

type Child = Record<string, unknown>;

/**
 * The Firebase Realtime Database, by its REST interface: without a network its own library waits for ever, and
 * nobody could tell the member of a lost message.
 */
export const realtimeDatabase = {
  /** The children of a node in which `field` is exactly this text. */
  async find(node: string, field: string, value: string): Promise<Child[]> {
    const [orderBy, equalTo] = [field, value].map((text) => encodeURIComponent(JSON.stringify(text)));
    const selected = await ask(`${node}.json?orderBy=${orderBy}&equalTo=${equalTo}`, {}, 400);
    // Without an index for the field, the database can't select by it.
    const answer = selected.ok ? selected : await ask(`${node}.json`);
    const children: Record<string, Child | null> | null = parseAnswer(answer.text);
    return Object.values(children ?? {}).flatMap((child) => (child?.[field] === value ? [child] : []));
  },

  /** Writes a child where its place is free; else gives what is there. */
  async create(child: string, value: object): Promise<Child | undefined> {
    const request = { method: 'PUT', headers: { 'if-match': 'null_etag' }, body: JSON.stringify(value) };
    const { ok } = await ask(`${child}.json`, request, 412);
    return ok ? undefined : (parseAnswer((await ask(`${child}.json`)).text) ?? {});
  },
};

/** Throws every failure but the one that the caller expects. */
async function ask(path: string, request?: RequestInit, expected?: number) {
  const { ok, status, text } = await exchange(AppConfig.urlfirebase + path, request);
  if (ok || status === expected) return { ok, text };
  throw {
    message: `The chat answered with status ${status}.`,
    kind: status >= 500 ? 'unanswered' : undefined,
  } satisfies RequestError;
}
