import { AppConfig } from '../AppConfig';
import { RestRequest } from './RestRequest';

/** The one client of the product's REST server. The store keeps its session pair up to date. */
export const CurrentApi = new RestRequest(AppConfig.urlv2);

export const RestApi = {
  callGet: CurrentApi.get,
  callPost: CurrentApi.post,
  callPatch: CurrentApi.patch,
  callPut: CurrentApi.put,
  callPostWithFormData<Reply>(path: string, form: FormData) {
    return CurrentApi._requestFormData<Reply>(path, 'POST', form);
  },
  /** Gets a full address, without the member's headers. */
  get<Reply>(address: string) {
    return CurrentApi._sendHttpRequest<Reply>(address, {});
  },
};
