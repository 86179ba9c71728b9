import { rows } from '../../../api/answers';
import { asked } from '../../../api/asked';
import { signedWithPassword } from '../../../api/signature';
import { namedAction } from '../../../api/transports';
import { request } from '../../../store/request';
import {
  prepaidCard,
  regularPlan,
  sellable,
  specialPlan,
  type PlanTab,
  type PrepaidCard,
  type Purchase,
  type RegularPlan,
  type SpecialPlan,
} from '../plans';
import { to } from '../routes';
import * as types from '../types';
import { planList } from './planList';
import { purchase } from './purchase';

const list = { startsFresh: true, errorResets: [types.RESET_ERROR] };

/** The loads and cards of the Philippine telcos, which the load wallet pays for. */
export const local = {
  fetchRegularPlancodes: request({
    types: types.FETCH_REGULAR_LOAD,
    slot: 'regularLoad',
    ...list,
    fields: () => planList('RegularLoad'),
    via: namedAction({ D: rows(regularPlan) }),
    keep: (reply) => sellable(reply.data.D),
  }),

  fetchSpecialPlancodes: request({
    types: types.FETCH_SPECIAL_CARD,
    slot: 'specialCard',
    ...list,
    fields: () => planList('SpecialLoad'),
    via: namedAction({ D: rows(specialPlan) }),
    keep: (reply) => reply.data.D,
  }),

  fetchPrepaidCard: request({
    types: types.FETCH_PREPAID_CARD,
    slot: 'prepaidCard',
    ...list,
    fields: () => planList('PrepaidCards'),
    via: namedAction({ D: rows(prepaidCard) }),
    keep: (reply) => reply.data.D,
  }),

  regular: purchase({
    types: types.REGULAR_LOAD,
    slot: 'regular',
    number: 'TI',
    fields: telcoLoad<RegularPlan>,
    plan: ({ telcoName, amount, telcoCode, plancode }) => [`${telcoName} ${amount}`, telcoCode, plancode],
    done: (params) => to('RegularComplete', params),
  }),

  special: purchase({
    types: types.PREPAID_LOAD,
    number: 'TI',
    fields: telcoLoad<SpecialPlan>,
    plan: ({ description, telcoCode, plancode }) => [description, telcoCode, plancode],
    done: (params) => to('SpecialComplete', params),
  }),

  prepaid: purchase({
    types: types.PREPAID_LOAD,
    slot: 'prepaid',
    number: 'TI',
    fields: ({ loadType, mobile, transpass }: Purchase<PlanTab, PrepaidCard>) => ({
      ...asked('qrx_airtime_loading/lccard_loading_v2'),
      syscode: loadType.plancode,
      mobile,
      transpass,
      ...signedWithPassword(transpass),
    }),
    plan: ({ productname, plancode }) => [productname, 'card', plancode],
    done: (params) => to('PrepaidComplete', params),
  }),
};

function telcoLoad<Plan extends RegularPlan | SpecialPlan>({
  loadType,
  mobile,
  transpass,
}: Purchase<PlanTab, Plan>) {
  return {
    ...asked('qrx_airtime_loading/rsloading'),
    mobile,
    plancode: loadType.plancode,
    transpass,
    telco: loadType.telcoCode,
    ...signedWithPassword(transpass),
  };
}
