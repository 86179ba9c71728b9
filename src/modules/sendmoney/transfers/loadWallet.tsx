import { ImgResource } from '../../../components/ImgResource';
import { ServiceNotice } from '../../../components/ServiceNotice';
import { pesos } from '../../../money';
import { required } from '../../../validators';
import { transferScreens } from '../components/transfer/transferScreens';
import type { LoadWalletOrder } from '../records/transfers';
import { navigate, to } from '../routes';
import { amountField } from './amountField';

/** E-cash to the member's own load wallet, from which airtime is bought. There is no way back. */
export const { Entry, Confirmation, Receipt } = transferScreens({
  entry: to('ConvertToLoadWallet'),
  openConfirmation: (quote: LoadWalletOrder) => navigate('ConvertToLoadWalletSummary', { quote }),

  notice: (
    <ServiceNotice title="Convert to Load Fund" picture={ImgResource.get('wallet')}>
      <>• FREE OF CHARGE</>
      <>• Please Double check Amount, Load Wallet is non-convertible to E-Cash.</>
    </ServiceNotice>
  ),
  blank: { amount: '' },
  fields: { amount: amountField },
  rules: ({ amount }) => ({
    amount: [required(amount), !(Number(amount) >= 1) && 'Invalid. Please input a valid amount.'],
  }),

  // There is nothing to ask for: it is free.
  quote: async (_, { amount }) => ({ reply: { amount } }),

  summary: ({ amount }) => ({
    rows: [
      ['Service', 'Convert to Load Fund'],
      ['Amount', pesos(amount)],
    ],
    total: amount,
  }),
  missingPassword: 'This field is required.',
  buttonLabel: 'Confirm and Convert',
  send: ({ converttoloadwallet }) => converttoloadwallet,

  receipt: ({ amount, trackingno }) => ({
    headline: 'Sucessfully converted!!',
    rows: [
      ['Convert from', 'VUdev Wallet'],
      ['Destination', 'Load Wallet'],
      ['Total Amount', pesos(amount)],
    ],
    number: trackingno,
  }),
});
