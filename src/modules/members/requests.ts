import { post } from '../../api/transports';
import { deviceId } from '../../platform/device';
import { request } from '../../store/request';
import { makeUseActions } from '../../store/useActions';
import { restructured, type GenealogyReply } from './genealogy';
import * as types from './types';

interface Account {
  id: number;
  user: string;
  pass: string;
  name: string;
}

const sampleAccounts = ['ana', 'jose', 'maria'].map((name, index): Account => {
  return { id: index + 1, user: name, pass: '', name };
});

const resets = [types.RESET_ERROR];

export const requests = {
  // These ask no server, and no screen asks for them yet.
  AccountDetails: request({
    types: types.ACCOUNTS,
    slot: 'AccountDetailsResponse',
    fields: () => ({}),
    via: async () => sampleAccounts,
  }),
  LoginAccount: request({
    types: types.LOGIN_ACCOUNT,
    slot: 'LoginAccountReponse',
    resets,
    fields: (account: object) => account,
    via: async (account) => account,
  }),
  TreeRestructure: request({
    types: types.TREE_RESTRUCTURE,
    slot: 'TreeRestructureResponse',
    resets,
    fields: (reply: GenealogyReply) => reply,
    via: async (reply) => ({ ...reply, data_tree: restructured(reply) }),
  }),

  /** Whether the member may write to the owner of a code. */
  RegcodeValidation: request({
    types: types.REGCODE_VALIDATION,
    slot: 'RegcodeValidation',
    startsFresh: true,
    resets,
    fields: (session: string, regcode: string) => ({ dev_id: deviceId(), session, regcode }),
    via: post('/user/check_regcode', {}),
  }),
};

export const useActions = makeUseActions({
  ...requests,
  resetError: () => ({ type: types.RESET_ERROR }),
});
