import { configureStore } from '@reduxjs/toolkit';

/** The little of the app's state that the kit reads: a signed-in member. */
const state = {
  login: {
    session: {
      MOBILE: '09171234567',
      USER_ACCESS_LEVEL: { vudev_to_vudev: 1, gcash_send: 1, forex_rate: 1, vudev_padala_send: 1 },
    },
  },
  home: { fund: { data: [{ name: 'Wallet', balance: 15320.75 }] } },
};

export const store = configureStore({ reducer: () => state });
