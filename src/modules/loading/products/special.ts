import { productScreens } from '../components/purchase/productScreens';
import { planTabs, type Choice, type PlanTab, type SpecialPlan } from '../plans';
import { navigate, to } from '../routes';
import { local } from './local';

/** The telcos' promos. */
export const { Picker, Summary, Receipt } = productScreens({
  ...local,
  picker: to('Special'),
  openSummary: (choice: Choice<PlanTab, SpecialPlan>) => navigate('SpecialSummary', choice),

  fetch: ({ fetchSpecialPlancodes }) => fetchSpecialPlancodes(),
  list: (plans) => ({ tabs: planTabs(plans, 'TELCO'), plans }),
  isUnder: ({ TELCO }, { category }) => TELCO === category,
  row: ({ amount, description, inclusion }) => ({
    badge: `PHP ${amount}`,
    title: description,
    text: inclusion.replace(/<\/?[^>]+(>|$)/g, ''),
  }),

  summary: ({ cardType, loadType: { description } }) => [
    ['Telco', cardType.category],
    ['Load', description],
  ],
  buy: ({ special }, ...purchase) => special(...purchase),

  badge: 'BUY LOAD SPECIAL',
  receipt: ({ cardType, loadType: { description }, mobile }, total) => [
    ['Network', cardType.category],
    ['Load Type', description],
    ['Mobile Number', mobile],
    ['Total Amount', total],
  ],
});
