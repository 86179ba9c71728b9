import type { Signer } from '../../../api/signature';
import { namedAction } from '../../../api/transports';
import { deviceId } from '../../../platform/device';
import { request } from '../../../store/request';
import { purchased, type Insured, type MalayanTerms } from '../order';
import { to } from '../routes';
import { inProgress, RESET_ERROR } from '../types';
import { ip_address, person, signedPlainly } from './shared';

export const malayan = {
  MalayanSubmit: request({
    types: inProgress('MALAYAN_SUBMIT'),
    slot: 'MalayanSubmitResponse',
    resets: [RESET_ERROR],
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
    via: namedAction({}),
    deed: (order) => [order.optionId, person(order)],
    done: (_, [order]) => to('MalayanPending', purchased(order)),
  }),
};
