import { combineReducers } from '@reduxjs/toolkit';

import { record } from '../../api/answers';
import { keeping, slotsOf } from '../../store/reducers';
import { productRows, requests } from './requests';

export const velmorashop = keeping(combineReducers(slotsOf(requests)), {
  saved: { FetchProductListResponse: { data: record(productRows) } },
});
