import { Platform } from 'react-native';

import { hasYes, laterIn, wordsIn } from './heard';
import { exchange, isUnreadable, parse, type Sending } from './http';
import { refusal, unreadableAnswer, type RequestError } from './RequestError';

export interface RestReply<Data = unknown> {
  code?: number;
  message?: string;
  data?: Data;
}

/** What stands for a successful reply that is no JSON: it has no body, or a text in its place. */
export class PlainReply {
  readonly message = 'Success';
  constructor(readonly text: string) {}
}

/** What the server itself refuses, and no partner of it: only here does 410 mean the session. */
export function ownRefusal(body: RequestError, status: number, isForGood?: boolean): RequestError {
  const { code = status } = body;
  // Where a code, a session or an activation is missing, nothing was done, whatever the status.
  const isRefusedFirst = endsSession(code) || ['401', '411'].includes(String(code));
  const later = laterIn(body, isForGood);
  const isOpen = hasYes(body) || later !== undefined || (status >= 500 && !isRefusedFirst);
  const no = refusal(body, later ?? wordsIn(body), isOpen);
  return { code, ...no, kind: no.kind ?? (endsSession(code) ? 'sessionLost' : undefined) };
}

export const endsSession = (code: unknown) => ['410', 'E_UNAUTHORIZED'].includes(String(code));

/** JSON requests to the REST server, each signed with the member's code and session token. */
export class RestRequest {
  private token?: string;
  private regcode?: string;

  constructor(private readonly host: string) {}

  setToken(token?: string, regcode?: string) {
    this.token = token;
    this.regcode = regcode;
  }

  get = <Reply>(path: string) => this._request<Reply>(path, 'GET');
  post = <Reply>(path: string, body: object, isForGood?: boolean) =>
    this._request<Reply>(path, 'POST', body, isForGood);
  patch = <Reply>(path: string, body: object) => this._request<Reply>(path, 'PATCH', body);
  put = <Reply>(path: string, body: object) => this._request<Reply>(path, 'PUT', body);
  delete = <Reply>(path: string) => this._request<Reply>(path, 'DELETE');

  _request<Reply>(path: string, method: string, body?: object, isForGood?: boolean) {
    return this._sendHttpRequest<Reply>(this.host + path, {
      method,
      // A kept 410, the answer to a lost session, would outlive the next sign-in, and balances their member.
      cache: 'no-store',
      headers: {
        Accept: 'application/json',
        'Content-Type': 'application/json',
        // A browser says so by itself: servers elsewhere may forbid it a header more.
        ...(Platform.OS !== 'web' && { 'Cache-Control': 'no-cache' }),
        ...this.sessionHeaders(),
      },
      body: body && JSON.stringify(body),
      isForGood,
    });
  }

  /** The platform writes the Content-Type itself, since only it knows the boundary between the parts. */
  _requestFormData<Reply>(path: string, method: string, form: FormData) {
    return this._sendHttpRequest<Reply>(this.host + path, {
      method,
      headers: this.sessionHeaders(),
      body: form,
    });
  }

  /** For replies that are no JSON: an upload may answer with just the stored file's name. */
  _requestText(path: string, method: string, form: FormData) {
    return this.textOf(this.host + path, { method, headers: this.sessionHeaders(), body: form });
  }

  async _sendHttpRequest<Reply>(address: string, request: Sending): Promise<Reply> {
    const text = await this.textOf(address, request);
    if (isUnreadable(text)) throw unreadableAnswer;
    return parse(text, new PlainReply(text.trim()));
  }

  /** The text of a success; a failure throws what the server says of it. */
  private async textOf(address: string, request: Sending): Promise<string> {
    const { ok, status, text } = await exchange(address, request);
    if (ok) return text;
    const body = parse(text) ?? (isUnreadable(text) ? '' : text);
    throw ownRefusal(typeof body === 'object' ? body : { message: String(body) }, status, request.isForGood);
  }

  private sessionHeaders(): Record<string, string> {
    return this.token && this.regcode ? { regcode: this.regcode, skt: this.token } : {};
  }
}
