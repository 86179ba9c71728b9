import { shown } from '../../api/answers';
import { clientScreens, type ClientFlow } from '../clients/clientScreens';
import type { FieldOptions } from '../clients/RemittanceClientForm';
import type { ForBoth } from '../clients/routes';
import { validators } from '../../validators';
import { StartPage, type StartPageProps } from './StartPage';

type StartOptions = Omit<StartPageProps, 'Search' | 'requests'>;
type Search = ClientFlow['Sender']['search'];

interface WesternFlow<Order>
  extends
    StartOptions,
    Pick<ClientFlow<Order>, 'drafts' | 'open'>,
    Pick<Search, 'hasButton' | 'filter' | 'onCancel'>,
    Pick<FieldOptions, 'middleName'> {
  useRequests: () => ReturnType<ClientFlow['useRequests']> & StartPageProps['requests'];
}

/** The screens up to the two people, for sends and payouts through Western Union. */
export function westernScreens<Order extends ForBoth>({
  hasButton,
  filter,
  onCancel,
  middleName,
  useRequests,
  drafts,
  open,
  ...start
}: WesternFlow<NoInfer<Order>>) {
  const search = { hasButton, filter, onCancel };
  const form = { middleName, nameFilter: validators.letterOnlyWithSpace };
  const partner = 'Western Union';
  const { SenderSearch: Search, ...screens } = clientScreens<Order>({
    service: start.heading,
    logo: 'western',
    Sender: { search, form: { ...form, hasWholeNumber: true }, partner },
    Beneficiary: { search, form, partner },
    takesSender: true,
    showsBeneficiary: true,
    rowsOf,
    useRequests,
    drafts,
    open,
  });
  return {
    ...screens,
    SenderSearch: function StartScreen() {
      return <StartPage {...start} Search={Search} requests={useRequests()} />;
    },
  };
}

const rowsOf: ClientFlow['rowsOf'] = (client = {}) => [
  ['First Name', shown(client.fname)],
  ...(!shown(client.mname) ? [] : [['Middle Nmae', shown(client.mname)] as const]),
  ['Last Name', shown(client.lname)],
  ['Birth Date', shown(client.bdate)],
  ['Address', shown(client.address)],
  ['Country', 'Philippines'],
  ['Email Address', shown(client.email)],
  ['Mobile Number', shown(client.mobileno)],
];
