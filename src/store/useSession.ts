import { useStore } from './store';

/** What requests and their signatures need of the signed-in member. */
export function useSession() {
  const { REGCODE = '', SYSTEM_KEY_TOKEN, MOBILE = '' } = useStore(({ login }) => login.session);
  return { regcode: REGCODE, session: SYSTEM_KEY_TOKEN?.token ?? '', mobile: MOBILE };
}
