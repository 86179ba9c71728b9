import { tupleWithRest } from 'valibot';

import { amount, carried, id, record, rows, shown, words, type Id } from '../../../api/answers';
import { signer } from '../../../api/signature';
import { namedAction } from '../../../api/transports';
import { deviceId } from '../../../platform/device';
import { request } from '../../../store/request';
import { purchased, type HealthTerms, type Insured } from '../order';
import { to } from '../routes';
import { inProgress, ownSlot } from '../types';
import { insurance, ip_address, question, signedPlainly } from './shared';

const detail = {
  product_code: carried,
  name: carried,
  id: carried,
  service: carried,
  highlights: words,
  coverage: words,
  includes: words,
  inpatient_coverage: words,
  excludes: words,
  additional_benefits: words,
  exclusions_and_limitations: words,
};

export const maxiCare = {
  FetchMaxiCareProducts: request({
    ...ownSlot(inProgress('FETCH_MAXICARE_PRODUCTS'), 'FetchMaxiCareProductsResponse'),
    startsFresh: true,
    fields: () => question('qrx_maxicare_api/get_products'),
    via: namedAction({ D: rows({ label: words, value: id }) }),
    keep: ({ data }) => data.D,
  }),

  FetchMaxiCareDetails: request({
    ...ownSlot(inProgress('FETCH_MAXICARE_DETAILS'), 'FetchMaxiCareDetailsResponse'),
    startsFresh: true,
    fields: (id: Id) => question('qrx_maxicare_api/product_details', { id }),
    via: namedAction({
      // The first one is bought.
      D: tupleWithRest([record({ ...detail, price: amount })], record(detail)),
    }),
    keep: ({ data }) => data.D,
  }),

  MaxiCareSubmit: request({
    ...ownSlot(inProgress('MAXICARE_SUBMIT'), 'MaxiCareSubmitResponse'),
    fields: (order: Insured & HealthTerms, trans_pass: string) => {
      const { firstname, lastname, date, occupation, mobileno, emailaddress, address, ...more } = order;
      const { service, product_name, product_code, plan_code, amount, ...unasked } = more;
      const { middlename: _, beneName: __, beneMiddle: ___, beneLast: ____, ...others } = unasked;
      return {
        actionId: 'qrx_maxicare_api/transac',
        dev_id: deviceId(),
        ip_address,
        regcode: signer().regcode,
        service,
        product_name,
        product_code,
        plan_code,
        first_name: firstname,
        last_name: lastname,
        birth_date: date,
        occupation,
        contact_number: mobileno,
        email: emailaddress,
        address,
        amount,
        // Whatever else is asked needs a name here.
        ...(others satisfies Record<string, never>),
        trans_pass,
        ...signedPlainly(trans_pass),
      };
    },
    via: namedAction({}),
    deed: (order) => insurance('MaxiCare', order, shown(order.product_name), order.plan_code),
    done: (_, [order]) => to('MaxiCarePending', purchased(order, order.amount)),
  }),
};
