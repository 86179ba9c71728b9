import { AppConfig } from '../../api/AppConfig';
import { path } from '../../api/path';
import { signedWithPair, type Signer } from '../../api/signature';
import { uncheckedNamedAction } from '../../api/transports';
import { deviceId } from '../../platform/device';
import { request, whole } from '../../store/request';
import { makeUseActions } from '../../store/useActions';
import * as types from './types';

export interface ShopProduct {
  product_code: string;
  product_name: string;
  /** shown as it comes */
  price: number | string;
  trackingno?: number | string;
}

export const requests = {
  FetchProductList: request({
    types: types.FETCH_PRODUCT_LIST,
    slot: 'FetchProductListResponse',
    resets: [types.RESET_ERROR],
    fields: (signer: Signer) => ({
      actionId: 'qrx_mlm_test/fetch_product_list',
      regcode: signer.regcode,
      ip_address: AppConfig.shopIp,
      dev_id: deviceId(),
      product_code: '',
      product_type: '',
      product_category: '',
      ...signedWithPair(signer),
    }),
    via: uncheckedNamedAction<ShopProduct[]>(),
    keep: whole,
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
