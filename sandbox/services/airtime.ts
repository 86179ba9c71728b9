import { type Body, type MemberCall, checkFlag, checkTransactionPassword } from '../calls';
import { type Action, signed, signedWithPair, signedWithPassword, unsigned } from '../gateway';
import { toCentavos } from '../money';
import { iconPicture } from '../pictures';
import { Refusal } from '../Refusal';
import { open } from '../rest';
import type { Service } from '../Service';
import * as plans from './airtimePlans';

interface Product {
  /** as Reports name it */
  transType: string;
  /** the member's flag; without one everybody may buy */
  flag?: string;
  /** which pays */
  wallet: string;
}

const load = 'Load Wallet';
const regular: Product = { transType: 'REGULAR LOAD', flag: 'regular_load', wallet: load };
const special: Product = { transType: 'SPECIAL LOAD', flag: 'special_load', wallet: load };
const prepaid: Product = { transType: 'PREPAID CARD', flag: 'prepaid_card', wallet: load };
const etisalat: Product = { transType: 'ETISALAT LOAD', flag: 'etisalat_load', wallet: 'AED' };
const uae: Product = { transType: 'UAE LOAD', flag: 'uae_load', wallet: 'AED' };
const qatar: Product = { transType: 'QATAR LOAD', flag: 'qar_load', wallet: 'QAR' };
const singapore: Product = { transType: 'SGD LOAD', flag: 'sgd_load', wallet: 'Wallet' };
const hongKong: Product = { transType: 'HKD LOAD', flag: 'hkd_load', wallet: 'HKD' };

export const airtime: Service = {
  actions: {
    'qrx_tarvo_api/availablePlancode/RegularLoad': planList(regular, { D: plans.regularLoads }),
    'qrx_tarvo_api/availablePlancode/SpecialLoad': planList(special, { D: plans.specialLoads }),
    'qrx_tarvo_api/availablePlancode/PrepaidCards': planList(prepaid, { D: plans.prepaidCards }),
    'qrx_tarvo_api/availablePlancode/etisalat': planList(etisalat, { P: plans.etisalatVouchers }),
    'qrx_tarvo_api/availablePlancode/uaeLoad': planList(uae, plans.uaeVouchers),
    'qrx_tarvo_api/availablePlancode/qarLoad': planList(qatar, plans.qatarVouchers),
    'qrx_tarvo_api/availablePlancode/sgdLoad': planList(singapore, plans.singaporeVouchers),
    'qrx_tarvo_api/availablePlancode/hkdLoad': planList(hongKong, {
      D: [...plans.hongKongVouchers, ...plans.unpricedVouchers],
    }),

    'qrx_airtime_loading/rsloading': signedWithPassword(['mobile', 'plancode', 'telco'], (call) => {
      const { plancode, telco } = call.fields;
      const isChosen = (plan: { plancode: string | number; telcoCode: string | number }) =>
        String(plan.plancode) === plancode && String(plan.telcoCode) === telco;
      const regularPlan = plans.regularLoads.find(isChosen);
      const price = regularPlan?.amount ?? plans.specialLoads.find(isChosen)?.amount;
      return { TI: buy(call, regularPlan ? regular : special, price) };
    }),
    'qrx_airtime_loading/lccard_loading_v2': signedWithPassword(['syscode', 'mobile'], (call) => {
      const card = plans.prepaidCards.find(({ plancode }) => plancode === call.fields.syscode);
      return { TI: buy(call, prepaid, card?.amount) };
    }),

    'qrx_airtime_loading_nes/newEtisalat_loading_confirmation': voucher(
      etisalat,
      plans.etisalatVouchers,
      isWhole,
    ),
    'qrx_airtime_loading_nes/sgd_loading_confirmation': voucher(singapore, plans.singaporeVouchers.P),
    'qrx_airtime_loading/hkd_loading_validation': unnumbered(voucher(hongKong, plans.hongKongVouchers)),
    'qrx_paythem/getVouchers': brandVoucher(uae, plans.uaeVouchers.P),
    'qrx_paythem/getVouchers_qatar': brandVoucher(qatar, plans.qatarVouchers.P),

    'qrx_buyload_api/ding_get_countries': unsigned(['regcode'], () => items(plans.topUpCountries)),
    'qrx_buyload_api/ding_get_providers': unsigned(
      ['countryiso', 'phone_number', 'regcode'],
      ({ fields, address }) => {
        const operators = plans.topUpOperators.filter(({ CountryIso }) => CountryIso === fields.countryiso);
        const logo = (code: string) => `${address}/operators/${code}.png`;
        return items(
          operators.map(({ color: _, ...operator }) => ({
            ...operator,
            LogoUrl: logo(operator.ProviderCode),
          })),
        );
      },
    ),
    'qrx_buyload_api/ding_get_plan_codes': unsigned(['provider_code', 'regcode'], ({ fields }) =>
      items(plans.topUpPlans.filter(({ ProviderCode }) => ProviderCode === fields.provider_code)),
    ),
    'qrx_buyload_api/ding_send': signedWithPassword(
      ['operator', 'skucode', 'wallet_currency', 'debited_amount', 'mobile_no', 'ip_address'],
      (call) => {
        const { skucode, wallet_currency: wallet, debited_amount } = call.fields;
        const price = plans.topUpPlans.find(({ SkuCode }) => SkuCode === skucode)?.Maximum;
        const isQuoted = price?.SendCurrencyIso === wallet && String(price.SendValue) === debited_amount;
        return { TN: buy(call, { transType: 'TOP-UP', wallet }, isQuoted ? price.SendValue : undefined) };
      },
    ),
  },
  routes: {
    'GET /operators/:file': open(['file'], ({ fields }) => {
      const operator = plans.topUpOperators.find(({ ProviderCode }) => `${ProviderCode}.png` === fields.file);
      if (!operator) throw new Refusal('Not found', 404);
      return iconPicture('ph', 'cell-signal-full-fill', operator.color);
    }),
  },
};

function planList(product: Product, lists: object): Action {
  return signedWithPair([], ({ member }) => {
    checkProduct(member, product);
    return lists;
  });
}

/** The signature proves only the session, so that the password has to be looked at. */
function voucher(
  product: Product,
  list: { productcode: string; amount: number }[],
  isKnown = (_plan: object, _sent: Body) => true,
): Action {
  return signedWithPair(['plancode', 'email', 'mobile', 'transpass'], (call) => {
    const { plancode, transpass } = call.fields;
    checkTransactionPassword(call.member, transpass);
    const plan = list.find((each) => each.productcode === plancode && isKnown(each, call.body));
    return { TN: buy(call, product, plan?.amount) };
  });
}

/** One service knows a plan only by all that was listed of it. */
function isWhole(plan: object, { syscode }: Body) {
  return Object.entries(plan).every(([name, value]) => Object(syscode)[name] === String(value ?? ''));
}

/** Some sell first and give a number later. */
function unnumbered(action: Action): Action {
  return (request) => ({ ...action(request), S: 2, TN: 0 });
}

/** The signature holds the password itself, which need not travel beside it. */
function brandVoucher(product: Product, list: { id: number; unit_price: string }[]): Action {
  return signed(
    ({ member, session }) => [member.regcode, session.token, member.transactionPassword],
    ['product_id', 'mobile', 'email', 'quantity'],
    (call) => {
      const plan = list.find(({ id }) => String(id) === call.fields.product_id);
      return { TN: buy(call, product, plan?.unit_price) };
    },
    'INVALID TRANSACTION PASSWORD',
  );
}

const items = (Items: object[]) => ({ D: { Items } });

/** A repeated request buys again, so that nothing here hides an app that repeats itself. */
function buy({ world, member }: MemberCall, product: Product, price?: string | number): string {
  checkProduct(member, product);
  if (price === undefined) throw new Refusal('Plan not found');
  const { transType, wallet } = product;
  return world.pay(member, { transType, wallet, amount: toCentavos(String(price)) }).trackingNumber;
}

function checkProduct(member: MemberCall['member'], { flag }: Product) {
  if (flag) checkFlag(member, flag);
}
