import type MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ComponentProps } from 'react';
import type { ImageSourcePropType } from 'react-native';

import { pictures } from './ImgResource';

type Sign = ComponentProps<typeof MaterialIcons>['name'];

/** Where the money or the load goes. */
const flags = {
  ae: require('../assets/images/flags/ae.png'),
  hk: require('../assets/images/flags/hk.png'),
  my: require('../assets/images/flags/my.png'),
  ph: pictures.philippines(),
  qa: require('../assets/images/flags/qa.png'),
  sg: require('../assets/images/flags/sg.png'),
} satisfies Record<string, ImageSourcePropType>;

const countries = new Map<string, ImageSourcePropType>(
  Object.entries({
    'SGD Fund': flags.sg,
    'Qatar Fund': flags.qa,
    'HKD Fund': flags.hk,
    'MYR Fund': flags.my,
    SGD: flags.sg,
    QATAR: flags.qa,
    HKD: flags.hk,
    UAE: flags.ae,
    Domestic: flags.ph,
  }),
);

const signs = new Map<string, Sign>(
  Object.entries({
    International: 'public',
    'Search Flight': 'search',
    'Book Flight': 'search',
    Markup: 'percent',
    'Issue Ticket': 'confirmation-number',

    'Convert to Load Fund': 'smartphone',
    'Send to VelmoraPay': 'send',
    'VelmoraPay Padala': 'people',
    'VelmoraPay to Maya': 'arrow-forward',
    'Forex Velmora Transfer': 'currency-exchange',
    'Cebuana Send': 'send',
    'Check Reference': 'search',
    Amendment: 'edit',
    Cancellation: 'close',
    'Cebuana Refund': 'undo',
    Special: 'star',
    Prepaid: 'sim-card',
    Etisalat: 'sim-card',

    Banks: 'account-balance',
    'Payment gateway': 'public',
    'Financial services': 'trending-up',

    Genealogy: 'account-tree',
    'Network Income': 'hub',
    'Weekly Income': 'date-range',
    'Payout History': 'history',
    'Left Downlines': 'arrow-back',
    'Right Downlines': 'arrow-forward',
    'Transaction Reports': 'receipt-long',
    'Inventory Reports': 'inventory-2',
  } satisfies Record<string, Sign>),
);

/** Their picture has a mark of its own, which the one that tells them apart would only half cover. */
const onBareCoins = new Set(['Convert to Load Fund', 'Financial services']);

export const bareOf = (service: string) => (onBareCoins.has(service) ? pictures.coins() : undefined);

/** A small mark for a service whose picture another one bears, too. */
export const flagOf = (service: string) => countries.get(service);
export const signOf = (service: string) => signs.get(service);
