import { AppConfig } from '../../api/AppConfig';
import { path } from '../../api/path';
import { signedWithPair, type Signer } from '../../api/signature';
import { namedAction } from '../../api/transports';
import { deviceId } from '../../platform/device';
import { request, steps, whole } from '../../store/request';
import { makeUseActions } from '../../store/useActions';

export interface ShopProduct {
  product_code: string;
  product_name: string;
  /** shown as it comes */
  price: number | string;
  trackingno?: number | string;
}

const type = (name: string) => `velmorashop/types/${name}`;

export const requests = {
  FetchProductList: request({
    types: steps(type('FETCH_PRODUCT_LIST'), '_INPROGRESS'),
    slot: 'FetchProductListResponse',
    resets: [type('RESET_ERROR')],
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
    via: namedAction<ShopProduct[]>(),
    keep: whole,
  }),
};

export const useActions = makeUseActions({
  ...requests,
  resetError: () => ({ type: type('RESET_ERROR') }),
});

/** The reports server keeps the products' pictures. */
export const productPicture = (code: string) => ({
  uri: AppConfig.urlreports + path`/assets/images/MLMProducts/${code}.jpg`,
});
