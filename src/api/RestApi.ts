import { AppConfig } from '../AppConfig';
import { RestRequest } from './RestRequest';

/** The one client of the product's REST server. The store keeps its session pair up to date. */
export const CurrentApi = new RestRequest(AppConfig.urlv2);

export const RestApi = {
  callGet<Reply>(path: string) {
    return CurrentApi.get<Reply>(path);
  },
  callPost<Reply>(path: string, body: object) {
    return CurrentApi.post<Reply>(path, body);
  },
  callPatch<Reply>(path: string, body: object) {
    return CurrentApi.patch<Reply>(path, body);
  },
  callPut<Reply>(path: string, body: object) {
    return CurrentApi.put<Reply>(path, body);
  },
  callPostWithFormData<Reply>(path: string, form: FormData) {
    return CurrentApi._requestFormData<Reply>(path, 'POST', form);
  },
  /** Gets a full address, without the member's headers. */
  get<Reply>(address: string) {
    return CurrentApi._sendHttpRequest<Reply>(address, {});
  },
};
