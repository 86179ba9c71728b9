import { fee, trackingNumber } from '../../../api/answers';
import { asked } from '../../../api/asked';
import { fullName } from '../../../api/fullName';
import { signedWithPassword, signer } from '../../../api/signature';
import { namedAction } from '../../../api/transports';
import { clientRegistration, clientSearch } from '../../../flows/clients/clientRequests';
import { countries } from '../../../flows/clients/countries';
import { idRegistration, registeredIds } from '../../../flows/clients/idRequests';
import { filedRequests } from '../../../flows/westernUnion/filedRequests';
import { addMoney } from '../../../money';
import { deviceId, ipAddress } from '../../../platform/device';
import { request } from '../../../store/request';
import type { PricedWesternOrder, SentThroughWestern, WesternOrder } from '../records/westernUnion';
import { to } from '../routes';
import { inProgress, ownSlot, RESET_BEFORE_SUMMARY } from '../types';
import { sendName } from './clientOrder';

const service = 'qrx_vudev_service_nes';

export const westernUnion = {
  WesternUnionSearchClient: clientSearch(
    ownSlot(inProgress('WESTERN_UNION_SEARCH_CLIENT'), 'WesternUnionSearchClientResponse'),
  ),

  WesternUnionAddClient: clientRegistration(
    ownSlot(inProgress('WESTERN_UNION_ADD_CLIENT'), 'WesternUnionAddClientResponse'),
  ),

  FetchWesternCountry: countries({
    types: inProgress('FETCH_COUNTRY_WESTERN'),
    slot: 'FetchWesternCountryResponse',
  }),

  FetchApprovedIdType: registeredIds({
    types: inProgress('FETCH_APPROVED_ID_TYPE'),
    slot: 'FetchApprovedIdTypeResponse',
  }),

  WesternUnionSubmitId: idRegistration(
    ownSlot(inProgress('WESTERN_UNION_SUBMIT_ID'), 'WesternUnionSubmitIdResponse'),
    { transtype: 'WESTERN UNION', isUsedAtOnce: true },
  ),

  /** Asks what a transfer will cost. */
  WesternUnionCheckRates: request({
    types: inProgress('WESTERN_UNION_CHECK_RATES'),
    slot: 'WesternUnionCheckRatesResponse',
    resets: [RESET_BEFORE_SUMMARY],
    fields: async (order: WesternOrder) => ({
      actionId: `${service}/get_western_union_charge`,
      dev_id: deviceId(),
      amount: order.amount,
      country: order.country,
      currency: 'PHP',
      bb_country: 'DOMESTIC',
      regcode: signer().regcode,
      ip_address: await ipAddress(),
    }),
    via: namedAction({ C: fee }),
    keep: ({ data: { C: charge } }, _sent, order): PricedWesternOrder => ({
      ...order,
      charge,
      total: addMoney(order.amount, charge),
    }),
  }),

  WesternUnionSendConfirm: request({
    ...ownSlot(inProgress('WESTERN_UNION_SEND_CONFIRM'), 'WesternUnionSendConfirmResponse'),
    fields: async (order: PricedWesternOrder, transpass: string) => {
      const { sender, beneficiary, senderId, information, amount, countrycode, ...told } = order;
      const { transactionReason, country: _, charge: __, total: ___, ...parts } = told;
      const { city, province, postalCode, occupation, positionLevel, ...more } = { ...information, ...parts };
      const { relationshipToBeneficiary, employer, sourceOfFund, country, nationality, ...others } = more;
      return {
        ...asked(`${service}/vudev_to_western`),
        transpass,
        sender_id: sender.loyaltycardno,
        beneficiary_id: beneficiary.loyaltycardno,
        amount,
        currency: 'PHP',
        primaryId: senderId.id,
        secondaryId: senderId.id,
        tertiaryId: senderId.id,
        country: countrycode,
        occupation,
        relationbene: shortForm(relationshipToBeneficiary),
        empname: employer,
        fundsrc: shortForm(sourceOfFund),
        countrybirth: country,
        nationality,
        branch_location: 'VELMORA PRODUCT- QUEZON AVE',
        city,
        province,
        postal_code: postalCode,
        position_level: positionLevel,
        // Whatever else is asked needs a name here.
        ...(others satisfies Record<string, never>),
        transaction_reason: transactionReason,
        id_country_issued: senderId.country || 'Philippines',
        // The service takes the day on which the ID expires, written as 09032027.
        issue_date: senderId.expiry?.split('-').reverse().join('') ?? '',
        destination_country_code: 'Philippines',
        destination_currency_code: 'PHP',
        state_code: 'PH',
        ...signedWithPassword(transpass),
        ip: await ipAddress(),
      };
    },
    via: namedAction({ TN: trackingNumber }),
    keep: ({ data }, _sent, { sender, beneficiary, total }): SentThroughWestern => ({
      message: data.M,
      number: data.TN,
      sender: fullName(sender.fname, sender.lname),
      beneficiary: fullName(beneficiary.fname, beneficiary.lname),
      total,
    }),
    deed: (order) => sendName('Western Union', order),
    done: (sent) => to('WesternUnionPending', { sent }),
  }),

  WesternUnionFetchPending: filedRequests(
    ownSlot(inProgress('FETCH_WESTERN_PENDING'), 'WesternUnionFetchPendingResponse'),
    `${service}/get_western_union_pending`,
  ),

  WesternUnionFetchCompleteCancel: filedRequests(
    ownSlot(inProgress('FETCH_WESTERN_COMPLETE_CANCEL'), 'WesternUnionFetchCompleteCancelResponse'),
    `${service}/get_western_union_donecancelled`,
  ),
};

const shortForms: Readonly<Record<string, string>> = {
  'Trade/Business Partner': 'Trade/BusinessPartner',
  'Donor/Receiver of Charitable Funds': 'Donor/Receiver of Ch',
  'Borrowed Funds/Loan': 'Borrowed Funds',
};

/** The partner takes some choices only in a shorter form. */
const shortForm = (choice: string) => shortForms[choice] ?? choice;
