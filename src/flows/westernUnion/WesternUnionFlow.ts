import type { ServerActionReply } from '../../api/Request';
import type { Signer } from '../../api/signature';
import type { Plain, Route } from '../../navigation/routes';
import type { Answer } from '../../store/request';
import type { NewClient } from '../clients/clientRequests';
import type { FoundClients, RemittanceClient } from '../clients/RemittanceClient';
import type { FiledRequest } from './filedRequests';
import type { BeneficiaryDetails, ForBoth, ForSender, SenderDetails, Start } from './routes';

type Member = Pick<Signer, 'regcode'>;
export type FetchFiled = (
  type: 9 | 10,
  member: Member,
) => Answer<ServerActionReply<{ T_DATA?: FiledRequest[] }>>;

/** What a flow asks the server, up to the two people and about what was filed. */
export interface WesternUnionRequests {
  find: (text: string, member: Member) => Answer<ServerActionReply<FoundClients>>;
  register: (client: NewClient, member: Signer) => Answer<RemittanceClient>;
  fetchPending: FetchFiled;
  fetchCompleted: FetchFiled;
  /** Asks whether a request was approved meanwhile. Transfers come to their end by themselves. */
  checkStatus?: (trackingNumber: string, member: Member) => Answer<ServerActionReply<{ M?: string }>>;
}

/** All that the send and the payout have of their own, as far as they are one flow. */
export interface WesternUnionFlow {
  heading: string;
  /** the first tab, under which the two people are found */
  firstTab: string;
  /** Searches wait for their button; otherwise they follow the typing. */
  hasButton?: boolean;
  /** what the search fields take */
  filter: (text: string) => string;
  /** how the forms name that field */
  middleName: string;

  menu: Route;
  /** Opens the steps, which each of the two registers under names of its own. */
  open: {
    start: (shown: Start & Plain) => void;
    senderForm: () => void;
    senderSummary: (shown: SenderDetails) => void;
    beneficiarySearch: (shown?: ForSender) => void;
    beneficiaryForm: (shown: ForSender) => void;
    beneficiarySummary: (shown: BeneficiaryDetails) => void;
    /** where the two people lead */
    next: (shown: ForBoth) => void;
  };
  /** the header's title after a new sender */
  titleAfterSender: string;
}
