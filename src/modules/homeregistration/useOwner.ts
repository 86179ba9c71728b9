import { shown } from '../../api/answers';
import { useStore } from '../../store/useStore';

/** What the session knows of the signed-in member, who owns a further account, too. All else has to be asked. */
export function useOwner() {
  const { FIRSTNAME, MIDDLENAME, LASTNAME, MOBILE, EMAIL } = useStore(({ login }) => login.session);
  return {
    lastname: shown(LASTNAME),
    firstname: shown(FIRSTNAME),
    middlename: shown(MIDDLENAME),
    mobileno: shown(MOBILE),
    email: shown(EMAIL),
  };
}
