import { signer } from '../../../api/signature';
import { namedAction } from '../../../api/transports';
import { deviceId } from '../../../platform/device';
import { request } from '../../../store/request';
import { purchased, type Insured, type MalayanTerms } from '../order';
import { to } from '../routes';
import { inProgress, ownSlot } from '../types';
import { insurance, ip_address, signedPlainly } from './shared';

export const malayan = {
  MalayanSubmit: request({
    ...ownSlot(inProgress('MALAYAN_SUBMIT'), 'MalayanSubmitResponse'),
    fields: (order: Insured & MalayanTerms, transpass: string) => {
      const { optionId, firstname, middlename, lastname, date, occupation, emailaddress, ...more } = order;
      const { beneName, beneMiddle, beneLast, mobileno: _, address: __, ...others } = more;
      return {
        actionId: 'qrx_test_service/malayan_insurance',
        dev_id: deviceId(),
        ip: ip_address,
        regcode: signer().regcode,
        policy: optionId,
        assured_fname: firstname,
        assured_mi: middlename,
        assured_lname: lastname,
        bene_fname: beneName,
        bene_mi: beneMiddle,
        bene_lname: beneLast,
        assured_dob: date,
        assured_occu: occupation,
        email: emailaddress,
        // Whatever else is asked needs a name here.
        ...(others satisfies Record<string, never>),
        transpass,
        ...signedPlainly(transpass),
      };
    },
    via: namedAction({}),
    deed: (order) => insurance('Malayan', order, `Policy Number ${order.optionId}`, order.optionId),
    done: (_, [order]) => to('MalayanPending', purchased(order)),
  }),
};
