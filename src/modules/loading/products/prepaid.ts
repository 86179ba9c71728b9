import { productScreens } from '../components/purchase/productScreens';
import { planTabs, type Choice, type PlanTab, type PrepaidCard } from '../plans';
import { navigate, to } from '../routes';
import { local } from './local';

/** Cards for games, calls and others. */
export const { Picker, Summary, Receipt } = productScreens({
  ...local,
  picker: to('Prepaid'),
  openSummary: (choice: Choice<PlanTab, PrepaidCard>) => navigate('PrepaidSummary', choice),

  fetch: ({ fetchPrepaidCard }) => fetchPrepaidCard(),
  list: (plans) => ({ tabs: planTabs(plans, 'CATEGORY DESC', ['GAME CARD', 'CALL CARD', 'OTHERS']), plans }),
  isUnder: (card, { category }) => card['CATEGORY DESC'] === category,
  row: ({ amount, productname, description }) => ({
    badge: `PHP ${amount}`,
    title: productname,
    text: description,
  }),

  amount: ({ amount }) => String(amount),
  summary: ({ cardType, loadType: { productname } }) => [
    ['Card', cardType.category],
    ['Load', productname],
  ],
  buy: ({ prepaid }, ...purchase) => prepaid(...purchase),

  badge: 'BUY LOAD PREPAID',
  receipt: ({ cardType, loadType: { productname }, mobile }, total) => [
    ['Card', cardType.category],
    ['Load Type', productname],
    ['Mobile Number', mobile],
    ['Total Amount', total],
  ],
});
