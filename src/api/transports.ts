import { deviceId } from '../platform/device';
import { RestApi } from './RestApi';
import type { ServerActionReply } from './Request';
import { ServerActionApi, type ServerActionRequest } from './ServerActionApi';

/**
 * A server action; `Payload` names what its envelope holds. The device and the action's name follow the
 * fields, unless these have given them a place already.
 */
export function action<Payload = object>(actionId: string) {
  return (fields: object): Promise<ServerActionReply<Payload>> =>
    ServerActionApi.apicallback<Payload>({ ...fields, dev_id: deviceId(), actionId });
}

/** A REST request with a JSON body. */
export function post<Reply>(path: string) {
  return (fields: object): Promise<Reply> => RestApi.callPost<Reply>(path, fields);
}

export function get<Reply>(path: string) {
  return (): Promise<Reply> => RestApi.callGet<Reply>(path);
}

/** A server action that the caller's record names. */
export function namedAction<Payload = object>() {
  return (request: ServerActionRequest) => ServerActionApi.apicallback<Payload>(request);
}
