import type { IncomingMessage } from 'node:http';

import type { Body } from './calls';
import { Refusal } from './Refusal';

export class Reply {
  constructor(
    readonly type: string,
    readonly content: string | Uint8Array,
    readonly status = 200,
  ) {}
}

export const json = (content: unknown, status?: number) =>
  new Reply('application/json; charset=utf-8', JSON.stringify(content), status);

export const html = (text: string, status?: number) => new Reply('text/html; charset=utf-8', text, status);

const largestBody = 20 * 1024 * 1024;

export async function readBody(request: IncomingMessage): Promise<Body> {
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of request) {
    size += chunk.length;
    if (size > largestBody) throw new Refusal('The request is too large', 413);
    chunks.push(chunk);
  }
  const bytes = Buffer.concat(chunks);
  const type = request.headers['content-type'] ?? '';
  if (type.startsWith('multipart/form-data')) return readUpload(bytes, type);
  const text = bytes.toString('utf8');
  return type.startsWith('application/x-www-form-urlencoded') ? readForm(text) : readJson(text);
}

/** Uploads have one part, the picture. */
async function readUpload(bytes: Buffer, type: string): Promise<Body> {
  try {
    const form = await new Response(new Uint8Array(bytes), { headers: { 'Content-Type': type } }).formData();
    return { image: form.getAll('image')[0] };
  } catch {
    throw new Refusal('The form cannot be read');
  }
}

function readJson(text: string): Body {
  if (!text) return {};
  try {
    const body = JSON.parse(text);
    if (typeof body === 'object' && body !== null) return body;
  } catch {}
  throw new Refusal('The body is not a JSON record');
}

/** Reads form fields; `name[key][inner]` names a value inside a record. */
function readForm(text: string): Body {
  const form = emptyBody();
  for (const [name, value] of new URLSearchParams(text)) {
    const [first = '', ...keys] = name.split(/\]?\[|\]$/);
    const path = [first, ...keys.filter((key) => key !== '')];
    const last = path.pop() ?? '';
    path.reduce(recordAt, form)[last] = value;
  }
  return form;
}

function recordAt(body: Body, key: string): Body {
  const inner = emptyBody();
  const known = body[key];
  if (isBody(known)) return known;
  body[key] = inner;
  return inner;
}

/** Without a prototype, no name that a request makes up can reach one. */
const emptyBody = (): Body => Object.create(null);

const isBody = (value: unknown): value is Body => typeof value === 'object' && value !== null;
