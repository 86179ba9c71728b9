import { shown } from '../../api/answers';
import type { Owner } from '../../flows/registration/registration';
import { useStore } from '../../store/store';

/** The signed-in member as the owner of a further account. */
export function useOwner(): Owner {
  const { FIRSTNAME, MIDDLENAME, LASTNAME, MOBILE, EMAIL } = useStore(({ login }) => login.session);
  return {
    lastname: shown(LASTNAME),
    firstname: shown(FIRSTNAME),
    middlename: shown(MIDDLENAME),
    birthdate: '',
    zipcode: '3003',
    mobileno: shown(MOBILE),
    email: shown(EMAIL),
    address: '',
  };
}
