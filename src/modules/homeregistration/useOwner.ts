import type { Owner } from '../../flows/registration/registration';
import { useStore } from '../../store/store';

/** The signed-in member as the owner of a further account. */
export function useOwner(): Owner {
  const { FIRSTNAME, MIDDLENAME, LASTNAME, MOBILE, EMAIL } = useStore(({ login }) => login.session);
  return {
    lastname: LASTNAME ?? '',
    firstname: FIRSTNAME ?? '',
    middlename: MIDDLENAME ?? '',
    birthdate: '',
    zipcode: '3003',
    mobileno: MOBILE ?? '',
    email: EMAIL ?? '',
    address: '',
  };
}
