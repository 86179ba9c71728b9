import { carried } from '../../api/answers';
import { asked } from '../../api/asked';
import { signedWithPassword, signer } from '../../api/signature';
import { namedAction } from '../../api/transports';
import { showDate } from '../../components/datepicker/dates';
import { holdAlert } from '../../platform/alert';
import { deviceId } from '../../platform/device';
import type { OwnSlot } from '../../store/reducers';
import type { Unclear } from '../../store/sayings';
import { request } from '../../store/request';
import { validators } from '../../validators';
import { clientName, foundClients, type RemittanceClient } from './RemittanceClient';

export const clientSearch = <Slot extends string>(own: OwnSlot<Slot>) =>
  request({
    ...own,
    fields: (search_key: string) => ({
      actionId: 'qrx_vudev_service/remittance_search_user',
      dev_id: deviceId(),
      // A number is registered as it is dialled at home.
      search_key: /^[\d\s+()-]{10,}$/.test(search_key) ? validators.mobileNumber(search_key) : search_key,
      regcode: signer().regcode,
    }),
    via: namedAction(foundClients),
  });

/** What the register wants to know of a new client. All of it is sent, in this order. */
export const blankClient = {
  transpass: '',
  firstname: '',
  middlename: '',
  lastname: '',
  mobileno: '',
  gender: '',
  address: '',
  country: '',
  birthday: undefined as Date | undefined,
  email: '',
};

export type NewClient = typeof blankClient;

export const clientRegistration = <Slot extends string>(own: OwnSlot<Slot>) =>
  request({
    ...own,
    fields: (client: NewClient) => ({
      ...asked('qrx_vudev_service/remittance_add_user'),
      ...client,
      ...signedWithPassword(client.transpass),
    }),
    via: namedAction({ LC: carried }),
    keep: ({ data }, _sent, client): RemittanceClient => ({
      ids: undefined,
      fullname: [client.firstname, client.middlename, client.lastname].join(' '),
      fname: client.firstname,
      mname: client.middlename,
      lname: client.lastname,
      bdate: showDate(client.birthday, 'YYYY-MM-DD'),
      address: client.address,
      email: client.email,
      mobileno: client.mobileno,
      loyaltycardno: data.LC,
    }),
    deed: ({ firstname, lastname, birthday }) => ({
      service: 'New client',
      whom: `${firstname} ${lastname}`,
      key: [firstname, lastname, showDate(birthday, 'YYYY-MM-DD')],
    }),
    done: (client) => tellRegistered(clientName(client)),
    isAside: true,
    unclear: registrationUnclear,
  });

export const tellRegistered = (name: string) =>
  holdAlert('Client registered', `From now on, a search finds ${name}.`);

export const registrationUnclear: Unclear = {
  message:
    'We could not confirm whether this client was registered. Please search for the name before you register again.',
};
