import { text } from '../../api/answers';
import { namedAction } from '../../api/transports';
import { request } from '../../store/request';
import { makeUseActions } from '../../store/useActions';
import { readGenealogy } from './genealogy';
import { codes } from './requests/codes';
import { income } from './requests/income';
import { referred, reports } from './requests/reports';
import { inProgress, RESET_ERROR, RESET_ERROR_TRANS } from './types';

export const requests = {
  ...reports,
  ...income,
  ...codes,

  GenealogyList: request({
    types: inProgress('FETCH_GENEALOGY'),
    slot: 'FetchGenealogyResponse',
    startsFresh: true,
    resets: [RESET_ERROR_TRANS],
    fields: () => referred('qrx_registration_service/generate_geneology'),
    via: namedAction({ M: text }),
    keep: ({ data }) => readGenealogy(data.M),
  }),
};

export const useActions = makeUseActions({
  ...requests,
  resetError: () => ({ type: RESET_ERROR }),
  RESET_ERROR_TRANS: () => ({ type: RESET_ERROR_TRANS }),
});
