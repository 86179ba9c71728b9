import { daysAgo } from '../days';
import { downlineOf } from '../downline';
import { signedWithPair, unsigned } from '../gateway';
import { pesoText } from '../money';
import type { Service } from '../Service';
import type { Member, World } from '../World';

const searched = ['regcode', 'startdate', 'enddate', 'type'] as const;

/** What members read of their part of the network. */
export const network: Service = {
  actions: {
    'qrx_network_service/mlmincome_summary': unsigned(['regcode'], () => ({ TDATA: incomeSummary })),
    'qrx_network_service/mlm_personal_sales_report': unsigned(searched, ({ world, fields }) => ({
      TDATA: salesOf(world, fields).map(({ regcode, trackingNumber, amount, date }) => ({
        regcode,
        trackingno: trackingNumber,
        total_amount: pesoText(amount),
        date_purchased: date,
      })),
    })),
    'qrx_network_service/mlm_points_report': unsigned(searched, ({ world, fields }) => ({
      TDATA: salesOf(world, fields).map(({ regcode, trackingNumber, amount, date }) => ({
        reg_code: regcode,
        trackno: trackingNumber,
        points: Math.round(amount / 10_000),
        entry_date: date,
      })),
    })),
    'qrx_network_service/mlm_leadership_bonus_report': unsigned(
      ['regcode', 'startdate', 'enddate'],
      ({ world, fields }) => ({
        TDATA: salesOf(world, { ...fields, type: '2' }).map(({ regcode, amount, date }) => ({
          regcode,
          amount: pesoText(amount / 20),
          entry_date: date.slice(0, 10),
        })),
      }),
    ),
    'qrx_network_service/quota_report': unsigned(['regcode'], () => ({ DATA: quotaRecords() })),

    'qrx_network_service/network_summary': signedWithPair([], () => ({ summary: [pointsSummary] })),
    'qrx_network_service/weekly_payout': unsigned(['regcode'], () => ({ weeklypayout: weeks() })),
    'qrx_network_service/right_downlines': unsigned(['regcode'], ({ world, fields }) => ({
      rightdownlines: leg(world, fields.regcode, 'R'),
    })),
    'qrx_network_service/left_downlines': unsigned(['regcode'], ({ world, fields }) => ({
      leftdownlines: leg(world, fields.regcode, 'L'),
    })),
    // Both replies name their list like this.
    'qrx_network_service/direct_referral': unsigned(['regcode'], ({ world, fields }) => ({
      directReferral: referrals(world, fields.regcode, true),
    })),
    'qrx_network_service/indirect_referral': unsigned(['regcode'], ({ world, fields }) => ({
      directReferral: referrals(world, fields.regcode, false),
    })),

    'qrx_registration_service/generate_geneology': unsigned(['regcode'], ({ world, fields }) => ({
      M: JSON.stringify(genealogy(world, fields.regcode)),
    })),

    'qrx_buycodes/new_buycodes_regcode_listing': signedWithPair(['session', 'trackno'], () => ({})),
    'qrx_buycodes/share_retailer_regcode': signedWithPair(
      ['session', 'email', 'trackno'],
      ({ world, member, fields }) => {
        world.send({ to: fields.email, text: `Your retailer code from ${member.regcode}: F79123` });
        return {};
      },
    ),
  },
};

const incomeSummary = ['PERSONAL', 'GROUP'].map((TYPE, index) => ({
  TYPE,
  sales_current: pesoText(1_245_000 * (index + 1)),
  sales_accumulated: pesoText(18_932_050 * (index + 1)),
  points_current: 124 * (index + 1),
  point_accumulated: 1_893 * (index + 1),
  rebates_current: pesoText(62_250 * (index + 1)),
  rebates_accumulated: pesoText(946_600 * (index + 1)),
}));

/** Every third day somebody bought: the member, or with type 2 somebody below. */
function salesOf(
  world: World,
  { regcode, startdate, enddate, type }: Record<(typeof searched)[number], string>,
) {
  const buyers = type === '1' ? [{ regcode }, { regcode: '' }] : downlineOf(world, regcode);
  const [first, last] = [startdate, enddate].map((moment) => moment.slice(0, 10));
  const sales = buyers.flatMap((buyer, index) =>
    [0, 1, 2, 3].map((round) => ({
      regcode: buyer.regcode,
      trackingNumber: `MP${5_200_000 + index * 10 + round}`,
      amount: 150_000 + ((index * 7 + round * 3) % 9) * 25_050,
      date: daysAgo(index + round * 3),
    })),
  );
  return sales.filter(({ date }) => date.slice(0, 10) >= first! && date.slice(0, 10) <= last!);
}

/** Not in their order, and some of one moment. */
const quotaRecords = () =>
  [2, 9, 0, 2, 2, 23].map((days, index) => ({
    trackingno: `QR${8_100_231 + index}`,
    drcr: index % 2 ? 'DR' : 'CR',
    type: 'AUTO QUOTA',
    amount: pesoText(50_000 + index * 12_500),
    pv: 5 + index,
    balance_before: pesoText(400_000 - index * 12_500),
    balance_after: pesoText(450_000 - index * 12_500),
    createdat: daysAgo(days, index === 4 ? '16:40:10' : undefined),
    updatedat: daysAgo(days, '23:59:59'),
  }));

const pointsSummary = {
  rpoints: 1_840,
  lpoints: 2_115,
  gc: 12,
  ms: 86,
  dr: 24,
  ind: 41,
  rfpoints: 120,
  lfpoints: 75,
  total: '84,250.50',
  payout: '75,800.00',
  waiting_right: 0,
  waiting_left: 275,
  current_right_points: 40,
  current_left_points: 65,
  current_gc_points: 1,
  current_ms_points: 4,
  current_dr_points: 2,
  current_ind_points: 3,
};

const weeks = () =>
  [0, 1, 2, 3].map((week) => ({
    remarks: week ? 'PAID' : 'PENDING',
    waitingRight: 0,
    waitingLeft: 275 - week * 20,
    currentRight: 40 + week * 5,
    currentLeft: 65 - week * 5,
    currentPairing: 4 + week,
    currentDirect: 2,
    currentIndirect: 3,
    directIncome: '1,000.00',
    indirectIncome: '450.00',
    pairingIncome: `${2 + week},000.00`,
    totalGC: 1,
    totalIncome: `${3 + week},450.00`,
    date: `${daysAgo(week * 7 + 7).slice(0, 10)} - ${daysAgo(week * 7 + 1).slice(0, 10)}`,
    time: '11:59 PM',
  }));

type Person = Pick<Member, 'firstName' | 'middleName' | 'lastName'>;

const nameOf = ({ firstName, middleName, lastName }: Person) =>
  [firstName, middleName, lastName].filter(Boolean).join(' ');

const entryDate = (entered: Date) => entered.toISOString().slice(0, 10);

function leg(world: World, regcode: string, position: string) {
  const below = downlineOf(world, regcode);
  const top = below.find((each) => each.depth === 1 && each.position === position);
  if (!top) return [];
  return [top, ...downlineOf(world, top.regcode)].map((each) => ({
    regcode: each.regcode,
    fullname: nameOf(each),
    entry_date: entryDate(each.entered),
  }));
}

function referrals(world: World, regcode: string, isDirect: boolean) {
  return downlineOf(world, regcode)
    .filter(({ sponsor }) => (sponsor === regcode) === isDirect)
    .map((each, index) => ({
      id: index + 1,
      regcode: each.regcode,
      fullname: nameOf(each),
      entry_date: entryDate(each.entered),
    }));
}

/** The member's own node comes first, as generation 1. */
function genealogy(world: World, regcode: string) {
  const self = world.member(regcode);
  const top = { ...self, upline: '', position: 'L', sponsor: '', depth: 0, entered: new Date() };
  return [top, ...downlineOf(world, regcode)].map((each) => ({
    reg_code: each.regcode,
    lvl: String(each.depth + 1),
    pos: each.position,
    upline_reg_code: each.upline,
    fname: each.firstName,
    mname: each.middleName,
    lname: each.lastName,
    profile: '0',
    entry_date: entryDate(each.entered),
    sponsor: each.sponsor,
    account_type_current: 'DEALER',
    l_points: '0',
    r_points: '0',
  }));
}
