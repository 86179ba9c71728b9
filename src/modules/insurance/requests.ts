import {
  allOf,
  amount,
  carried,
  fee,
  id,
  maybe,
  record,
  rows,
  text,
  words,
  type Id,
} from '../../api/answers';
import { unreadableAnswer, type RequestError } from '../../api/RequestError';
import type { ServerActionRequest } from '../../api/ServerActionApi';
import { signature, type Signer } from '../../api/signature';
import { namedAction } from '../../api/transports';
import { AppConfig } from '../../AppConfig';
import { showAlert } from '../../platform/alert';
import { deviceId } from '../../platform/device';
import { plain } from '../../store/deeds';
import { request } from '../../store/request';
import { makeUseActions } from '../../store/useActions';
import { purchased, type FederalTerms, type HealthTerms, type Insured, type MalayanTerms } from './order';
import { to } from './routes';
import * as types from './types';

const resets = [types.RESET_ERROR];

/** The insurers' services take this for any device's address. */
const ip_address = '1.1.1.1';

const send = namedAction({});
const pending = 'Transaction Pending, Please call Technical Support.';

export const requests = {
  FetchPolicyOptions: request({
    types: types.inProgress('FETCH_POLICY_OPTIONS'),
    slot: 'FetchPolicyOptionsResponse',
    startsFresh: true,
    resets,
    fields: (regcode: string) => ({
      actionId: 'coc_mobile/get_federal_options',
      regcode,
      ip_address,
      dev_id: deviceId(),
    }),
    via: namedAction({
      T_DATA: rows({
        option_id: id,
        coverage_details: rows({ coverage_name: text, coverage: carried, amount }),
      }),
    }),
  }),

  /** No screen asks for these. */
  FetchFederalRates: request({
    types: types.inProgress('FETCH_FEDERAL_RATES'),
    slot: 'FetchFederalRatesResponse',
    resets,
    fields: (body: ServerActionRequest) => body,
    via: namedAction({}),
  }),

  FetchFederalDetails: request({
    types: types.inProgress('FETCH_FEDERAL_DETAILS'),
    slot: 'FetchFederalDetailsResponse',
    startsFresh: true,
    resets,
    fields: (regcode: string, optionid: Id) => ({
      actionId: 'coc_mobile/get_federal_ratev2',
      regcode,
      ip_address,
      optionid,
      dev_id: deviceId(),
    }),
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
    types: types.inProgress('FPG_SUBMIT'),
    slot: 'FPGSubmitResponse',
    resets,
    fields: (order: Insured & FederalTerms, { regcode }: Signer, transpass: string) => ({
      actionId: 'coc_mobile/createCOC',
      dev_id: deviceId(),
      ip_address,
      key: AppConfig.federalInsuranceKey,
      regcode,
      coverage: order.coverage,
      optionId: order.optionId,
      customerFirstname: order.firstname,
      customerMI: order.middlename,
      customerLastname: order.lastname,
      Beneficiary: `${order.beneLast}, ${order.beneName} ${order.beneMiddle}`,
      customerDOB: order.date,
      customerOccupation: order.occupation,
      customerEmail: order.emailaddress,
      customerNumber: order.mobileno,
      customerAddress: order.address,
      paymentType: 'VUDEV',
      transpass,
    }),
    // The insurer refuses what it will issue later, though the wallet has paid.
    via: (purchase, isForGood) =>
      send(purchase, isForGood).catch((refusal: RequestError) => {
        if (refusal.message !== pending) throw refusal;
        return { code: refusal.code, data: { M: pending } };
      }),
    deed: (order) => [order.optionId, order.coverage, ...person(order)],
    done: ({ data }, [order]) => {
      if (data.M === pending) return to('FPGPending', purchased(order, order.amount));
      showAlert('Information', data.M ?? 'The insurer has accepted your purchase.');
      return ['TabsWithDrawer'];
    },
  }),

  MalayanSubmit: request({
    types: types.inProgress('MALAYAN_SUBMIT'),
    slot: 'MalayanSubmitResponse',
    resets,
    fields: (order: Insured & MalayanTerms, signer: Signer, transpass: string) => ({
      actionId: 'qrx_test_service/malayan_insurance',
      dev_id: deviceId(),
      ip: ip_address,
      regcode: signer.regcode,
      policy: order.optionId,
      assured_fname: order.firstname,
      assured_mi: order.middlename,
      assured_lname: order.lastname,
      bene_fname: order.beneName,
      bene_mi: order.beneMiddle,
      bene_lname: order.beneLast,
      assured_dob: order.date,
      assured_occu: order.occupation,
      email: order.emailaddress,
      transpass,
      ...signedPlainly(signer, transpass),
    }),
    via: send,
    deed: (order) => [order.optionId, ...person(order)],
    done: (_, [order]) => to('MalayanPending', purchased(order)),
  }),

  FetchMaxiCareProducts: request({
    types: types.inProgress('FETCH_MAXICARE_PRODUCTS'),
    slot: 'FetchMaxiCareProductsResponse',
    startsFresh: true,
    resets,
    fields: (regcode: string) => ({
      actionId: 'qrx_maxicare_api/get_products',
      regcode,
      ip_address,
      dev_id: deviceId(),
    }),
    via: namedAction({ D: rows({ label: words, value: id }) }),
  }),

  FetchMaxiCareDetails: request({
    types: types.inProgress('FETCH_MAXICARE_DETAILS'),
    slot: 'FetchMaxiCareDetailsResponse',
    startsFresh: true,
    resets,
    fields: (regcode: string, id: Id) => ({
      actionId: 'qrx_maxicare_api/product_details',
      regcode,
      ip_address,
      id,
      dev_id: deviceId(),
    }),
    via: namedAction({
      // The first one is bought.
      D: allOf(
        record({
          product_code: carried,
          name: carried,
          id: carried,
          price: amount,
          service: carried,
          highlights: words,
          coverage: words,
          includes: words,
          inpatient_coverage: words,
          excludes: words,
          additional_benefits: words,
          exclusions_and_limitations: words,
        }),
      ),
    }),
    keep: ({ code, data }, { id }) => {
      if (data.D.length === 0) throw unreadableAnswer;
      // Whoever buys by these details must know whose they are.
      return { code, data, product: id };
    },
  }),

  MaxiCareSubmit: request({
    types: types.inProgress('MAXICARE_SUBMIT'),
    slot: 'MaxiCareSubmitResponse',
    resets,
    fields: (order: Insured & HealthTerms, signer: Signer, trans_pass: string) => ({
      actionId: 'qrx_maxicare_api/transac',
      dev_id: deviceId(),
      ip_address,
      regcode: signer.regcode,
      service: order.service,
      product_name: order.product_name,
      product_code: order.product_code,
      plan_code: order.plan_code,
      first_name: order.firstname,
      last_name: order.lastname,
      birth_date: order.date,
      occupation: order.occupation,
      contact_number: order.mobileno,
      email: order.emailaddress,
      address: order.address,
      amount: order.amount,
      trans_pass,
      ...signedPlainly(signer, trans_pass),
    }),
    via: send,
    deed: (order) => [order.plan_code, ...person(order)],
    done: (_, [order]) => to('MaxiCarePending', purchased(order, order.amount)),
  }),
};

export const useActions = makeUseActions({
  ...requests,
  resetError: () => ({ type: types.RESET_ERROR }),
  RESET_ERROR_TRANS: () => ({ type: types.RESET_ERROR_TRANS }),
});

/** Whom a policy is for, however they were typed. */
const person = ({ firstname, lastname, date }: Insured) => [plain(firstname), plain(lastname), date];

/** These services digest the password as it was typed. */
const signedPlainly = ({ regcode, session }: Signer, password: string) =>
  signature(session, regcode, session, password);
