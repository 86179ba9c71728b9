import { networkFailure } from './RequestError';

/** What came back, whatever its status. */
interface HttpAnswer {
  ok: boolean;
  status: number;
  text: string;
}

/** An answer that breaks off is none. */
export async function exchange(address: string, request?: RequestInit): Promise<HttpAnswer> {
  try {
    const response = await fetch(address, request);
    return { ok: response.ok, status: response.status, text: await response.text() };
  } catch {
    throw networkFailure;
  }
}

/** No server of ours writes for browsers: a network in between has sent it. */
export const isPage = (text: string) => text.trimStart().startsWith('<');

export function parse(text: string, otherwise?: unknown) {
  try {
    return JSON.parse(text);
  } catch {
    return otherwise;
  }
}
