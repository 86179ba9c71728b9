import { shown } from '../api/answers';
import { useStore } from './useStore';

/** What requests and their signatures need of the signed-in member. */
export function useSession() {
  const { REGCODE, SYSTEM_KEY_TOKEN, MOBILE } = useStore(({ login }) => login.session);
  return { regcode: shown(REGCODE), session: shown(SYSTEM_KEY_TOKEN?.token), mobile: shown(MOBILE) };
}
