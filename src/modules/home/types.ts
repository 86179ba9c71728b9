const type = (name: string) => `home/types/${name}`;

export const RESET_ERROR = type('RESET_ERROR');
export const SET_ACTIVE_DRAWER = type('SET_ACTIVE_DRAWER');
export const IS_UPLOAD_IMAGE = type('IS_UPLOAD_IMAGE');
export const RESET_UPLOAD_IMAGE = type('RESET_UPLOAD_IMAGE');
export const UPLOAD_IMAGE = type('UPLOAD_IMAGE');
export const UPLOAD_IMAGE_FAILED = type('UPLOAD_IMAGE_FAILED');
export const QR_CUSTOMIZE = type('QR_CUSTOMIZE');
export const SCROLL_DOWN_ENABLED = 'tabs/types/SCROLL_DOWN_ENABLED';

export const FUND_REQUEST = {
  start: type('IS_FUND_REQUEST'),
  success: type('FUND_REQUEST'),
  failed: type('FUND_REQUEST_FAILED'),
};
