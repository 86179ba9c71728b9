import { AppConfig } from '../AppConfig';
import { formEncode } from './formEncode';
import { hasYes, laterIn, refusalIn, wordsIn } from './heard';
import { exchange, isUnreadable, parse } from './http';
import { unreadableAnswer, type RequestError } from './RequestError';

interface ReplyEnvelope {
  S?: number | string;
  M?: string;
}

/** `Payload` names the fields that one action's envelope holds beside `S` and `M`. */
export interface ServerActionReply<Payload = object> {
  code: number;
  data: ReplyEnvelope & Payload;
}

const error500 =
  '[CODE: 500]:Internal Error occured. Please contact our technical support department or create a ticket at ' +
  AppConfig.urlsupport;

/** Form-encoded requests to the gateway, and what its envelopes mean. */
export class Request {
  constructor(
    private readonly host: string,
    private readonly appName: string,
    private readonly apiKey: string,
  ) {}

  get<Payload>(path: string, where: object = {}, skip = 0, limit = 30, sort: unknown[] = []) {
    const query = `?where=${this._prepareQuery(where)}&skip=${skip}&limit=${limit}&sort=${this._prepareQuery(sort)}`;
    return this._request<Payload>(path + query, 'GET');
  }

  post<Payload>(path: string, body: object, isForGood?: boolean) {
    return this._request<Payload>(path, 'POST', body, isForGood);
  }

  patch<Payload>(path: string, body: object) {
    return this._request<Payload>(path, 'PATCH', body);
  }

  put<Payload>(path: string, body: object) {
    return this._request<Payload>(path, 'PUT', body);
  }

  delete<Payload>(path: string) {
    return this._request<Payload>(path, 'DELETE');
  }

  _prepareQuery(value: unknown) {
    return encodeURIComponent(JSON.stringify(value));
  }

  _request<Payload>(path: string, method: string, body: object = {}, isForGood?: boolean) {
    const headers = {
      Accept: 'application/json',
      'Content-Type': 'application/x-www-form-urlencoded; charset=UTF-8',
      'User-Agent': this.appName,
      Authorization: this.apiKey,
      'Accept-Charset': 'UTF-8',
      'Content-Language': 'en-US',
    };
    const form = method === 'GET' ? undefined : formEncode(body);
    return this._sendHttpRequest<Payload>(this.host + path, { method, headers, body: form }, isForGood);
  }

  async _sendHttpRequest<Payload>(
    address: string,
    request: RequestInit,
    isForGood?: boolean,
  ): Promise<ServerActionReply<Payload>> {
    const { ok, status, text } = await exchange(address, { ...request, isForGood });
    if (!ok) throw httpFailure(status, text, isForGood);

    const envelope: (ReplyEnvelope & Payload) | undefined = recordIn(text);
    if (!envelope) throw { ...unreadableAnswer, said: wordsIn(bodyOf(text)) };
    const no = refusalIn(envelope, isForGood);
    if (no) throw { code: 401, ...no };
    return { code: status, data: envelope };
  }
}

function httpFailure(status: number, text: string, isForGood?: boolean): RequestError {
  if (status === 500) return { message: error500, kind: 'unanswered' };
  const body = bodyOf(text);
  const later = laterIn(body, isForGood);
  const said = later ?? wordsIn(body);
  return {
    message: said ?? `The server answered with status ${status}.`,
    ...((status > 500 || later || hasYes(body)) && { kind: 'unanswered', said }),
  };
}

const bodyOf = (text: string) => parse(text, isUnreadable(text) ? '' : text);

function recordIn(text: string) {
  const body = parse(text);
  return typeof body === 'object' && body !== null ? body : undefined;
}
