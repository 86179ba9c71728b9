import { maybe, read, record, rows, text, type Answered } from '../../api/answers';
import { path } from '../../api/path';
import { unreadableAnswer } from '../../api/RequestError';
import { ServerActionApi } from '../../api/ServerActionApi';
import { signedWithPair, signer } from '../../api/signature';
import { AppConfig } from '../../AppConfig';
import { deviceId } from '../../platform/device';
import { request } from '../../store/request';
import { makeUseActions } from '../../store/useActions';
import * as types from './types';

const product = {
  product_code: text,
  product_name: maybe(text),
  /** shown as it comes */
  price: maybe(text),
};
export type ShopProduct = Answered<typeof product>;
export const productRows = { data: rows(product) };

export const requests = {
  FetchProductList: request({
    types: types.FETCH_PRODUCT_LIST,
    slot: 'FetchProductListResponse',
    resets: [types.RESET_ERROR],
    fields: () => ({
      actionId: 'qrx_mlm_test/fetch_product_list',
      regcode: signer().regcode,
      ip_address: AppConfig.shopIp,
      dev_id: deviceId(),
      product_code: '',
      product_type: '',
      product_category: '',
      ...signedWithPair(),
    }),
    async via(sent) {
      const { data } = await ServerActionApi.apicallback(sent);
      // This action answers with the bare list.
      if (!Array.isArray(data)) throw unreadableAnswer;
      return read(record(productRows), { data });
    },
  }),
};

export const useActions = makeUseActions({
  ...requests,
  resetError: () => ({ type: types.RESET_ERROR }),
});

/** The reports server keeps the products' pictures. */
export const productPicture = (code: string) => ({
  uri: AppConfig.urlreports + path`/assets/images/MLMProducts/${code}.jpg`,
});
