/*
 * Carries Expo's fetch over Node's HTTP client. `start` sends the request and settles once the
 * status and headers are in, having put the answer and a promise of its body into the response it
 * was made with. Reading the text or the buffer then waits for that promise.
 */
import { Buffer } from 'node:buffer';
import { request, type ClientRequest, type IncomingMessage } from 'node:http';

import { isIphone } from './settings';
import { SharedObject } from './shared';

interface RequestInit {
  method: string;
  headers: [string, string][];
}

/** Expo's answer: its texts and buffers come over once the whole body is there. */
class NativeResponse extends SharedObject {
  answer?: IncomingMessage;
  body?: Promise<Buffer>;

  get _rawHeaders() {
    // Empty until there is an answer. A header that came several times, such as `set-cookie`, is
    // joined with commas.
    return Object.entries(this.answer?.headers ?? {}).map(([name, value]) => [name, String(value)]);
  }
  get status() {
    return this.answer?.statusCode ?? -1;
  }
  get statusText() {
    return this.answer?.statusMessage ?? '';
  }
  get url() {
    return '';
  }
  get redirected() {
    return false;
  }
  get bodyUsed() {
    return false;
  }
  async text() {
    return String(await this.body);
  }
  async arrayBuffer() {
    // The copy matters: a small Buffer can lie in a pool that Node shares, and its `buffer` would
    // then be the whole pool.
    return new Uint8Array((await this.body) ?? []).buffer;
  }
}

/** An iPhone hears nothing of a body that breaks off (ExpoFetchModule.swift waits for `.bodyCompleted` alone). */
function bodyOf(answer: IncomingMessage) {
  const parts: Buffer[] = [];
  return new Promise<Buffer>((resolve, reject) => {
    answer.on('data', (part) => parts.push(part));
    answer.on('end', () => resolve(Buffer.concat(parts)));
    // On an iPhone the promise stays open, so a reader of a broken body waits on without an error.
    answer.on('error', (fault) => !isIphone && reject(fault));
  });
}

class NativeRequest extends SharedObject {
  private sent?: ClientRequest;
  constructor(readonly response: NativeResponse) {
    super();
  }
  start(address: string, { method, headers }: RequestInit, body?: Uint8Array) {
    const content = body && Buffer.from(body);
    // Counted in bytes and spread after the script's headers; without a body, none is added.
    const length = content && { 'content-length': content.length };
    return new Promise<void>((resolve, reject) => {
      // Without a shared agent, each request gets a connection of its own.
      const options = { method, headers: { ...Object.fromEntries(headers), ...length }, agent: false };
      this.sent = request(address, options, (answer) => {
        this.response.answer = answer;
        this.response.body = bodyOf(answer);
        // Keeps a broken body that nobody reads from being reported as an unhandled rejection,
        // which `phone.ts` counts as a fault. Readers still get the error, as they wait for the
        // original promise.
        this.response.body.catch(() => {});
        resolve();
      });
      // Once the headers are in, this rejection has no effect; a later break shows in the body.
      this.sent.on('error', (fault) => reject(new Error(fault.message)));
      this.sent.end(content);
    });
  }
  cancel() {
    // Does nothing before `start`. Before the answer, it makes `start` reject through the error
    // handler.
    this.sent?.destroy();
  }
}

export const ExpoFetchModule = { NativeRequest, NativeResponse };
