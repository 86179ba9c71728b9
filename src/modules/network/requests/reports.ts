import { record, string } from 'valibot';

import { listOf, maybe, text } from '../../../api/answers';
import { signedWithPair, signer } from '../../../api/signature';
import type { ServerActionRequest } from '../../../api/ServerActionApi';
import { namedAction } from '../../../api/transports';
import { deviceId } from '../../../platform/device';
import type { RequestTypes, SlotOptions } from '../../../store/reducers';
import { request } from '../../../store/request';
import { inProgress, RESET_ERROR, RESET_ERROR_TRANS } from '../types';

/** What a search is for. The dates travel as moments, each at the noon of its day. */
export interface Search {
  startdate?: Date;
  enddate?: Date;
  /** 1 for the member's own sales, 2 for the group's */
  type?: 1 | 2;
}

/** One record of a report. Its values are shown as they come. */
export type ReportRow = Record<string, string | undefined>;

/** Each answers with a list. */
export const reports = {
  FetchMLMIncomeSummary: report({
    types: inProgress('FETCH_MLMINCOME_SUMMARY'),
    slot: 'FetchMLMIncomeSummaryResponse',
    action: 'mlmincome_summary',
    list: 'TDATA',
  }),
  SearchPersonalSales: report({
    types: inProgress('SEARCH_PERSONAL_SALES'),
    slot: 'SearchPersonalSalesResponse',
    action: 'mlm_personal_sales_report',
    list: 'TDATA',
  }),
  SearchLeadershipBonus: report({
    types: inProgress('SEARCH_LEADERSHIP_BONUS'),
    slot: 'SearchLeadershipBonusResponse',
    action: 'mlm_leadership_bonus_report',
    list: 'TDATA',
  }),
  SearchMLMPoints: report({
    types: inProgress('SEARCH_MLM_POINTS'),
    slot: 'SearchMLMPointsResponse',
    action: 'mlm_points_report',
    list: 'TDATA',
  }),
  // The server has no action for rebates: it tells their points.
  SearchMLMRebates: report({
    types: inProgress('SEARCH_MLM_REBATES'),
    slot: 'SearchMLMRebatesResponse',
    action: 'mlm_points_report',
    list: 'TDATA',
  }),
  FetchMyPointsSummary: report({
    types: inProgress('FETCH_MY_POINTS_SUMMARY'),
    slot: 'FetchMyPointsSummaryResponse',
    action: 'network_summary',
    list: 'summary',
    fields: (actionId) => ({ ...usual(actionId), ...signedWithPair() }),
  }),
  FetchWeeklyIncome: report({
    types: inProgress('FETCH_WEEKLY_INCOME'),
    slot: 'FetchWeeklyIncomeResponse',
    action: 'weekly_payout',
    list: 'weeklypayout',
  }),
  FetchPayoutHistory: report({
    types: inProgress('FETCH_PAYOUT_HISTORY'),
    slot: 'FetchPayoutHistoryResponse',
    action: 'payout_history',
    list: 'payouthistory',
  }),
  FetchRightDownlines: report({
    types: inProgress('FETCH_RIGHT_DOWNLINES'),
    slot: 'FetchRightDownlinesResponse',
    action: 'right_downlines',
    list: 'rightdownlines',
  }),
  FetchLeftDownlines: report({
    types: inProgress('FETCH_LEFT_DOWNLINES'),
    slot: 'FetchLeftDownlinesResponse',
    action: 'left_downlines',
    list: 'leftdownlines',
  }),
  FetchQuotaReport: report({
    types: inProgress('FETCH_QUOTA_REPORT', '_LOADING'),
    slot: 'FetchQuotaReportResponse',
    action: 'quota_report',
    list: 'DATA',
  }),
  DirectReferrals: report({
    types: inProgress('DIRECT_REFERRALS'),
    slot: 'DirectReferralsResponse',
    resets: [RESET_ERROR_TRANS],
    action: 'direct_referral',
    list: 'directReferral',
    fields: referred,
  }),
  IndirectReferrals: report({
    types: inProgress('INDIRECT_REFERRALS'),
    slot: 'IndirectReferralsResponse',
    resets: [RESET_ERROR_TRANS],
    action: 'indirect_referral',
    list: 'directReferral',
    fields: referred,
  }),
};

interface ReportRequest<Slot extends string> extends Pick<SlotOptions, 'resets'> {
  types: RequestTypes;
  slot: Slot;
  action: string;
  /** where the answer has its list */
  list: string;
  fields?: (actionId: string, search?: Search) => ServerActionRequest;
}

function report<Slot extends string>({ action, list, fields = usual, ...row }: ReportRequest<Slot>) {
  return request({
    resets: [RESET_ERROR],
    ...row,
    fields: (search: Search | undefined) => fields(`qrx_network_service/${action}`, search),
    via: namedAction({ [list]: listOf(record(string(), maybe(text))) }),
    keep: ({ data }): ReportRow[] => data[list] ?? [],
  });
}

/** What most requests of this feature begin with. */
export function usual(actionId: string, search?: Search) {
  return { actionId, regcode: signer().regcode, dev_id: deviceId(), ...search };
}

/** The same, as those send it that list people. */
export function referred(actionId: string) {
  return { dev_id: deviceId(), actionId, regcode: signer().regcode };
}
