import { shown } from '../../api/answers';
import type { Person } from '../../flows/registration/registration';
import { useStore } from '../../store/useStore';

/** The signed-in member as the owner of a further account: all that isn't asked again. */
export function useOwner(): Record<Exclude<keyof Person, 'username'> | 'mobileno', string> {
  const { FIRSTNAME, MIDDLENAME, LASTNAME, MOBILE, EMAIL } = useStore(({ login }) => login.session);
  return {
    lastname: shown(LASTNAME),
    firstname: shown(FIRSTNAME),
    middlename: shown(MIDDLENAME),
    birthdate: '',
    mobileno: shown(MOBILE),
    email: shown(EMAIL),
    address: '',
  };
}
