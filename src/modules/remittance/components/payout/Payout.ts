import type { Carried } from '../../../../api/answers';
import type { ServerActionReply } from '../../../../api/Request';
import type { PictureKey } from '../../../../components/ImgResource';
import type { IdOwner, NewId, RegisteredId } from '../../../../flows/clients/idRequests';
import type { Amount } from '../../../../money';
import type { Route } from '../../../../navigation/routes';
import type { Answer, Intent } from '../../../../store/request';
import type { useActions } from '../../requests';

/** What a partner is asked, in the order of the flow. */
interface PayoutRequests<Remittance> {
  lookUp: (reference: string, password: string) => Answer<ServerActionReply<Remittance>>;
  fetchIds: (owner: IdOwner) => Answer<ServerActionReply<{ T_DATA?: RegisteredId[] }>>;
  registerId: (owner: IdOwner, id: NewId, trackno?: Carried) => Answer<unknown>;
  pay: (remittance: Remittance, id: RegisteredId, password: string) => Intent<unknown>;
}

type Line = readonly [label: string, value?: string];

interface Facts {
  /** the summary's lines, the first of which names the remittance */
  rows: readonly [Line, ...Line[]];
  charge: string;
  total: Amount;
  sender?: string;
  beneficiary?: string;
  /** the beneficiary, by the names that the IDs are registered under */
  owner: IdOwner;
  /** the number that goes with a new ID, if the partner wants one */
  trackno?: Carried;
}

/**
 * All that a partner has of its own. The way is the same for all: a look-up by the reference number, the code gate,
 * a summary with an ID of whoever collects the cash, the payout, and the receipt.
 */
export interface Payout<Remittance extends object> {
  partner: string;
  heading: string;
  logo: PictureKey;
  entry: Route;
  openSummary: (remittance: Remittance) => void;
  /** `birthdate` is what the summary has of it. */
  openIdForm: (remittance: Remittance, birthdate: string) => void;

  requests: (actions: ReturnType<typeof useActions>) => PayoutRequests<Remittance>;

  /** what is taken of a typed reference number */
  filter: (text: string) => string;
  /** Its refusals stand under a plainer title. */
  tellsPlainly?: boolean;
  facts: (remittance: Remittance) => Facts;
  idHeading: string;
  numberLabel: string;
}

/** What a screen needs that follows the look-up. */
export interface PayoutStep<Remittance extends object> {
  payout: Payout<Remittance>;
  remittance: Remittance;
}
