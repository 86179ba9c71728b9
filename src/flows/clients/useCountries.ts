import type { ServerActionReply } from '../../api/Request';
import type { Signer } from '../../api/signature';
import { useOnOpen } from '../../navigation/useOnOpen';
import type { RequestState } from '../../store/reducers';
import type { Answer } from '../../store/request';
import { useRequest } from '../../store/useRequest';
import { useSession } from '../../store/useSession';
import { useShowError } from '../payment/useShowError';
import type { Country } from './countries';

type Reply = ServerActionReply<{ T_DATA?: Country[] }>;

/** The countries to choose from: those of last time, until they are listed anew. */
export function useCountries(fetch: (member: Signer) => Answer<Reply>, { data }: RequestState<Reply>) {
  const member = useSession();
  const listing = useRequest(fetch, { onFailure: useShowError() });
  useOnOpen(() => listing.ask(member));
  return data.data?.T_DATA ?? [];
}
