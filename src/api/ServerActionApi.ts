import { AppConfig } from '../AppConfig';
import { Request } from './Request';

/** One server action: `actionId` names it, everything in the record is sent as a form field. */
export interface ServerActionRequest {
  actionId: string;
  dev_id?: string;
}

const service = (place: string) =>
  new Request(`${AppConfig.urlgateway}/webportal${place}`, 'QRX Mobile App', AppConfig.gatewayCredential);

const AuthApiService = service('?op=pa');
const ApiResendService = service('/resend_email_code');

export const ServerActionApi = {
  apicallback<Payload>(request: ServerActionRequest, isForGood?: boolean) {
    // The action's path belongs inside the query part of the gateway's address.
    const action = request.actionId.split('/').map(encodeURIComponent).join('/');
    return AuthApiService.post<Payload>(`/${action}`, request, isForGood);
  },
  login<Payload>(request: ServerActionRequest) {
    return ServerActionApi.apicallback<Payload>(request);
  },
  resend<Payload>(request: object) {
    return ApiResendService.post<Payload>('/qrx_login', request);
  },
  resendcode<Payload>(request: object) {
    return ApiResendService.post<Payload>('/', request);
  },
  mobilePUT<Payload>(request: object) {
    return AuthApiService.put<Payload>('/mobile', request);
  },
};
