import { moneyText } from '../../../money';
import { productScreens } from '../components/purchase/productScreens';
import { planTabs, telcos, type Choice, type PlanTab, type RegularPlan } from '../plans';
import { navigate, to } from '../routes';
import { local } from './local';

/** Load of a plain amount. */
export const { Picker, Summary, Receipt } = productScreens({
  ...local,
  picker: to('Regular'),
  openSummary: (choice: Choice<PlanTab, RegularPlan>) => navigate('RegularSummary', choice),

  fetch: ({ fetchRegularPlancodes }) => fetchRegularPlancodes(),
  list: (plans) => ({ tabs: planTabs(plans, 'telcoName', telcos), plans }),
  isUnder: ({ telcoName }, { category }) => telcoName === category,
  row: ({ telcoName, amount }) => ({ badge: `PHP ${amount}`, title: `${telcoName} ${amount}` }),
  unchosen: 'Please select load',

  summary: ({ cardType, loadType: { amount } }) => [
    ['Telco', cardType.category],
    ['Load', `Regular ${amount}`],
  ],
  buy: ({ regular }, ...purchase) => regular(...purchase),

  badge: 'BUY LOAD REGULAR',
  receipt: ({ loadType: { telcoName, plancode, amount }, mobile }) => [
    ['Network', telcoName],
    ['Load Type', String(plancode)],
    ['Mobile Number', mobile],
    ['Total Amount', `Php ${moneyText(amount)}`],
  ],
});
