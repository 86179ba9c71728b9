import { checkTransactionPassword, type Call } from '../calls';
import { signed, unsigned } from '../gateway';
import { toCentavos, toPesos } from '../money';
import { federalPolicies, federalRates, healthProducts, malayanPolicies } from '../policies';
import { Refusal } from '../Refusal';
import type { Service } from '../Service';
import type { Member, World } from '../World';

/** The insurer's key, which the app has as a setting. */
const federalKey = 'a1b2c3d4e5f60718293a4b5c6d7e8f90';

/** The wallet pays at once; most policies are issued later. */
export const insurance: Service = {
  actions: {
    'coc_mobile/get_federal_options': unsigned(['regcode', 'ip_address'], (call) => {
      memberOf(call);
      return {
        T_DATA: federalPolicies.map(({ id, coverages }) => ({
          option_id: id,
          coverage_details: coverages.map(({ name, code, price }) => ({
            coverage_name: name,
            coverage: code,
            amount: toPesos(price).toFixed(2),
          })),
        })),
      };
    }),
    'coc_mobile/get_federal_ratev2': unsigned(['regcode', 'ip_address', 'optionid'], (call) => {
      memberOf(call);
      return { T_DATA: federalRates(found(federalPolicies, ({ id }) => id === call.fields.optionid)) };
    }),
    'coc_mobile/createCOC': unsigned(
      [
        ...['ip_address', 'key', 'regcode', 'coverage', 'optionId', 'customerFirstname', 'customerMI'],
        ...['customerLastname', 'Beneficiary', 'customerDOB', 'customerOccupation', 'customerEmail'],
        ...['customerNumber', 'customerAddress', 'paymentType', 'transpass'],
      ],
      (call) => {
        const { world, fields } = call;
        const member = memberOf(call);
        if (fields.key !== federalKey) throw new Refusal('Invalid key');
        checkTransactionPassword(member, fields.transpass ?? '');
        const policy = found(federalPolicies, ({ id }) => id === fields.optionId);
        const { price } = found(policy.coverages, ({ code }) => String(code) === fields.coverage);
        pay(world, member, 'FPG INSURANCE', price);
        if (policy.id !== '12') throw new Refusal('Transaction Pending, Please call Technical Support.');
        return { M: 'Your certificate of cover was sent to your e-mail address.' };
      },
    ),
    'qrx_test_service/malayan_insurance': signed(
      ({ member, session, fields }) => [member.regcode, session.token, fields.transpass],
      [
        ...([
          'ip',
          'policy',
          'assured_fname',
          'assured_mi',
          'assured_lname',
          'bene_fname',
          'bene_mi',
        ] as const),
        ...(['bene_lname', 'assured_dob', 'assured_occu', 'email', 'transpass'] as const),
      ],
      ({ world, member, fields }) => {
        checkTransactionPassword(member, fields.transpass);
        const { price } = found(malayanPolicies, ({ id }) => id === fields.policy);
        pay(world, member, 'MALAYAN INSURANCE', price);
        return { S: 2 };
      },
    ),
    'qrx_maxicare_api/get_products': unsigned(['regcode', 'ip_address'], (call) => {
      memberOf(call);
      return { D: healthProducts.map(({ name, value }) => ({ label: name, value })) };
    }),
    'qrx_maxicare_api/product_details': unsigned(['regcode', 'ip_address', 'id'], (call) => {
      memberOf(call);
      return { D: [found(healthProducts, ({ value }) => String(value) === call.fields.id).details] };
    }),
    'qrx_maxicare_api/transac': signed(
      ({ member, session, fields }) => [member.regcode, session.token, fields.trans_pass],
      [
        ...(['ip_address', 'service', 'product_name', 'product_code', 'plan_code', 'first_name'] as const),
        ...(['last_name', 'birth_date', 'occupation', 'contact_number', 'email', 'address'] as const),
        ...(['amount', 'trans_pass'] as const),
      ],
      ({ world, member, fields }) => {
        checkTransactionPassword(member, fields.trans_pass);
        const { price } = found(healthProducts, ({ value }) => String(value) === fields.plan_code);
        if (toCentavos(fields.amount) !== price) throw new Refusal('Invalid amount');
        pay(world, member, 'MAXICARE', price);
        return {};
      },
    ),
  },
};

/** These actions carry no signature, only a member's code. */
const memberOf = ({ world, fields }: Call<string>) => world.member(fields.regcode ?? '');

const pay = (world: World, member: Member, transType: string, amount: number) =>
  world.pay(member, { transType, amount });

function found<Item>(items: readonly Item[], isWanted: (item: Item) => unknown): Item {
  const item = items.find(isWanted);
  if (item === undefined) throw new Refusal('Product not found');
  return item;
}
