import { checkFlag } from '../calls';
import { ana, ben, type Client, isIdOf } from '../clients';
import { signedWithPassword, unsigned } from '../gateway';
import { toCentavos, toPesos } from '../money';
import { Refusal } from '../Refusal';
import type { Service } from '../Service';
import { type World, perWorld } from '../World';
import { checkCodePassed } from './transactionCodes';
import { clientByCard } from './walkInClients';

const service = 'qrx_vudev_service_nes';
const charge = 7525;

interface Filed {
  kind: 'send' | 'payout';
  /** who filed it; the demo rows are everybody's */
  regcode?: string;
  trackingNumber: string;
  status: 'ONGOING' | 'COMPLETED';
  sender: Client;
  beneficiary: Client;
  amount: number;
  createdAt: Date;
}

const filed = perWorld((): Filed[] => [
  demo('send', 'WU7299000001', ana, ben, 320_000),
  demo('payout', 'WU7299000002', ben, ana, 180_050),
]);

/** Who sends to whom, and what the partner must know of the sender. */
const order = [
  'sender_id',
  'beneficiary_id',
  'amount',
  'currency',
  'primaryId',
  'secondaryId',
  'tertiaryId',
  'country',
  'occupation',
  'relationbene',
  'empname',
  'fundsrc',
  'countrybirth',
  'nationality',
  'branch_location',
] as const;

/** Sends through Western Union, and requests to pay its transfers out, which wait for approval. */
export const westernUnion: Service = {
  actions: {
    [`${service}/get_western_union_charge`]: unsigned(
      ['amount', 'country', 'currency', 'bb_country', 'regcode', 'ip_address'],
      ({ world, fields }) => {
        const member = world.member(fields.regcode);
        checkFlag(member, 'western_union_send');
        world.checkBalance(member, toCentavos(fields.amount), charge);
        return { C: toPesos(charge).toFixed(2) };
      },
    ),
    [`${service}/vudev_to_western`]: signedWithPassword(
      [
        ...order,
        'city',
        'province',
        'postal_code',
        'position_level',
        'transaction_reason',
        'id_country_issued',
        'issue_date',
        'destination_country_code',
        'destination_currency_code',
        'state_code',
        'ip',
      ],
      ({ world, member, session, fields }) => {
        checkFlag(member, 'western_union_send');
        checkCodePassed(session);
        const parties = partiesOf(world, fields);
        const amount = toCentavos(fields.amount);
        const { trackingNumber } = world.pay(member, { transType: 'WESTERN UNION', amount, charge });
        file(world, { ...parties, kind: 'send', regcode: member.regcode, trackingNumber, amount });
        return { M: 'Your transfer is being processed by Western Union.', TN: trackingNumber };
      },
    ),
    [`${service}/get_western_union_pending`]: list('send', 'ONGOING'),
    [`${service}/get_western_union_donecancelled`]: list('send', 'COMPLETED'),

    [`${service}/create_payout_western_request`]: signedWithPassword(
      ['refno', ...order],
      ({ world, member, fields }) => {
        checkFlag(member, 'western_union_payout');
        const parties = partiesOf(world, fields);
        const amount = toCentavos(fields.amount);
        const trackingNumber = world.nextTrackingNumber();
        // Only the approval moves money, but a request that is filed twice may be paid twice.
        world.countMove(member, { trackingNumber, transType: 'WESTERN UNION REQUEST', amount });
        file(world, { ...parties, kind: 'payout', regcode: member.regcode, trackingNumber, amount });
        return { S: 2, TN: trackingNumber };
      },
    ),
    [`${service}/fetch_pending_payout_western_request`]: list('payout', 'ONGOING'),
    [`${service}/get_western_union_payout_donecancelled`]: list('payout', 'COMPLETED'),
    [`${service}/get_pending_wu_txn_status`]: unsigned(['regcode', 'trackno'], ({ world, fields }) => {
      const { regcode, trackno } = fields;
      const request = filed(world).find((each) => each.trackingNumber === trackno);
      if (request?.regcode !== regcode) throw new Refusal('Transaction not found');
      if (request.status === 'ONGOING') {
        request.status = 'COMPLETED';
        world.credit(world.member(regcode), {
          trackingNumber: trackno,
          transType: 'WESTERN UNION PAYOUT',
          amount: request.amount,
        });
      }
      return { M: `The request ${trackno} was approved.` };
    }),
  },
};

function partiesOf(world: World, fields: Record<(typeof order)[number], string>) {
  const sender = clientByCard(world, fields.sender_id);
  const beneficiary = clientByCard(world, fields.beneficiary_id);
  const others = [fields.secondaryId, fields.tertiaryId].filter(Boolean);
  if (![fields.primaryId, ...others].every((id) => isIdOf(world, id, sender)))
    throw new Refusal('Unknown ID');
  return { sender, beneficiary };
}

function file(world: World, request: Omit<Filed, 'status' | 'createdAt'>) {
  filed(world).unshift({ ...request, status: 'ONGOING', createdAt: new Date() });
}

function list(kind: Filed['kind'], status: Filed['status']) {
  return unsigned(['TYPE', 'regcode'], ({ world, fields }) => ({
    T_DATA: filed(world)
      .filter((each) => each.kind === kind && each.status === status)
      .filter(({ regcode = fields.regcode }) => regcode === fields.regcode)
      .map((each) => ({
        trackingNumber: each.trackingNumber,
        status,
        currency: 'PHP',
        amount: toPesos(each.amount).toFixed(2),
        ...(kind === 'payout' && status === 'ONGOING'
          ? { sender: nameOf(each.sender), beneficiary: nameOf(each.beneficiary) }
          : {
              sender_name: fullName(each.sender),
              beneficiary_name: fullName(each.beneficiary),
              createdDate: each.createdAt.toISOString().slice(0, 19).replace('T', ' '),
            }),
      })),
  }));
}

const nameOf = ({ firstName, lastName }: Client) => ({ fname: firstName, lname: lastName });
const fullName = ({ firstName, lastName }: Client) => `${firstName} ${lastName}`;

function demo(
  kind: Filed['kind'],
  trackingNumber: string,
  sender: Client,
  beneficiary: Client,
  amount: number,
): Filed {
  const createdAt = new Date(Date.now() - 3 * 24 * 3_600_000);
  return { kind, trackingNumber, status: 'COMPLETED', sender, beneficiary, amount, createdAt };
}
