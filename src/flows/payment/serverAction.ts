import type { ServerActionReply } from '../../api/Request';
import type { RequestError } from '../../api/RequestError';
import type { ServerActionRequest } from '../../api/ServerActionApi';
import { uncheckedNamedAction } from '../../api/transports';
import { showAlert } from '../../platform/alert';
import { ipAddress } from '../../platform/device';
import { isRefusal, useErrorHandler } from '../../store/reportError';
import { request, type RequestRow } from '../../store/request';

/** A server action as its screen has built it: everything in it is sent. */
export interface BuiltRequest extends ServerActionRequest {
  [field: string]: unknown;
}

interface Row<Args extends unknown[], Payload, Slot extends string> extends Omit<
  RequestRow<Args, ServerActionRequest, ServerActionReply<Payload>, ServerActionReply<Payload>, Slot>,
  'via' | 'keep'
> {
  /** `namedAction` with the reply's payload, where somebody reads it. */
  via?: (request: ServerActionRequest) => Promise<ServerActionReply<Payload>>;
}

/** The request of a server action that its fields name, and whose reply is kept whole. */
export function serverAction<Args extends unknown[], Slot extends string, Payload = object>({
  via = uncheckedNamedAction<Payload>(),
  ...row
}: Row<Args, Payload, Slot>) {
  return request({ ...row, via: (sent, ..._args: Args) => via(sent), keep: (reply, ..._rest) => reply });
}

export const asBuilt = (built: BuiltRequest) => built;

/** The fields with the device's address, which the screens don't look up. */
export const withAddress =
  <Fields extends object>(name: 'ip' | 'ip_address') =>
  async (fields: Fields) => ({ ...fields, [name]: await ipAddress() });

/** Says a refusal under a plainer title than the common alert, which tells the rest. */
export function useShowError(title = 'Error') {
  const handleError = useErrorHandler();
  return (error: RequestError) =>
    isRefusal(error) ? showAlert(title, error.message ?? '') : handleError(error);
}
