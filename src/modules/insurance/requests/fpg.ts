import { amount, carried, fee, id, maybe, rows, text, words, type Id } from '../../../api/answers';
import type { RequestError } from '../../../api/RequestError';
import type { ServerActionRequest } from '../../../api/ServerActionApi';
import { signer } from '../../../api/signature';
import { namedAction } from '../../../api/transports';
import { AppConfig } from '../../../AppConfig';
import { holdAlert } from '../../../platform/alert';
import { deviceId } from '../../../platform/device';
import { request } from '../../../store/request';
import { purchased, type FederalTerms, type Insured } from '../order';
import { to } from '../routes';
import { inProgress, ownSlot } from '../types';
import { insurance, ip_address, question } from './shared';

const send = namedAction({});
const pending = 'Transaction Pending, Please call Technical Support.';

export const fpg = {
  FetchPolicyOptions: request({
    ...ownSlot(inProgress('FETCH_POLICY_OPTIONS'), 'FetchPolicyOptionsResponse'),
    startsFresh: true,
    fields: () => question('coc_mobile/get_federal_options'),
    via: namedAction({
      T_DATA: rows({
        option_id: id,
        coverage_details: rows({ coverage_name: text, coverage: carried, amount }),
      }),
    }),
    keep: ({ data }) => data.T_DATA,
  }),

  /** No screen asks for them. */
  FetchFederalRates: request({
    ...ownSlot(inProgress('FETCH_FEDERAL_RATES'), 'FetchFederalRatesResponse'),
    fields: (body: ServerActionRequest) => body,
    via: namedAction({}),
  }),

  FetchFederalDetails: request({
    ...ownSlot(inProgress('FETCH_FEDERAL_DETAILS'), 'FetchFederalDetailsResponse'),
    startsFresh: true,
    fields: (optionid: Id) => question('coc_mobile/get_federal_ratev2', { optionid }),
    via: namedAction({
      T_DATA: rows({
        coverage_id: words,
        inclusion_name: words,
        amount: words,
        selling_price: maybe(amount),
        discount: fee,
        amount_due: maybe(amount),
      }),
    }),
  }),

  FPGSubmit: request({
    ...ownSlot(inProgress('FPG_SUBMIT'), 'FPGSubmitResponse'),
    fields: (order: Insured & FederalTerms, transpass: string) => {
      const { optionId, coverage, coverage_name: _, amount: __, ...insured } = order;
      const { firstname, middlename, lastname, date, occupation, mobileno, ...more } = insured;
      const { emailaddress, address, beneName, beneMiddle, beneLast, ...others } = more;
      return {
        actionId: 'coc_mobile/createCOC',
        dev_id: deviceId(),
        ip_address,
        key: AppConfig.federalInsuranceKey,
        regcode: signer().regcode,
        coverage,
        optionId,
        customerFirstname: firstname,
        customerMI: middlename,
        customerLastname: lastname,
        Beneficiary: `${beneLast}, ${beneName} ${beneMiddle}`,
        customerDOB: date,
        customerOccupation: occupation,
        customerEmail: emailaddress,
        customerNumber: mobileno,
        customerAddress: address,
        paymentType: 'VUDEV',
        transpass,
        // Whatever else is asked needs a name here.
        ...(others satisfies Record<string, never>),
      };
    },
    // The insurer refuses what it will issue later, though the wallet has paid.
    via: (purchase, isForGood) =>
      send(purchase, isForGood).catch((refusal: RequestError) => {
        if (refusal.message !== pending) throw refusal;
        return { code: refusal.code, data: { M: pending } };
      }),
    deed: (order) => {
      const { optionId, coverage, coverage_name } = order;
      return insurance('FPG', order, `Policy Number ${optionId}, ${coverage_name}`, optionId, coverage);
    },
    done: ({ data }, [order]) => {
      if (data.M === pending) return to('FPGPending', purchased(order, order.amount));
      holdAlert('Information', data.M ?? 'The insurer has accepted your purchase.');
      return ['TabsWithDrawer'];
    },
    unseen: ({ data }) => (data.M === pending ? { message: pending } : undefined),
  }),
};
