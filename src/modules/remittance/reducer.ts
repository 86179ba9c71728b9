import { combineReducers } from '@reduxjs/toolkit';

import { keptAnswer } from '../../api/transports';
import { countryRows } from '../../flows/clients/countries';
import { keeping, slotsOf } from '../../store/reducers';
import { requests } from './requests';

export const remittance = keeping(combineReducers(slotsOf(requests)), {
  saved: { FetchWesternCountryResponse: { data: keptAnswer(countryRows) } },
});
