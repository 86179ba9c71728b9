import { shown, type Id } from '../../../api/answers';
import type { PictureKey } from '../../../components/ImgResource';
import { insurerScreens } from '../components/insurerScreens';
import { nameOf } from '../order';
import { navigate } from '../routes';

export const { Offers, Summary, Pending } = insurerScreens({
  heading: 'Maxicare Insurance Product',
  ask: ({ FetchMaxiCareProducts }) => FetchMaxiCareProducts(),
  offers: (products = []) =>
    products.map(({ value, label }) => ({ id: value, label, picture: pictureOf(value) })),
  unchosen: 'Please select Maxicare Insurance Product.',
  link: 'View details',
  openDetails: (details) => navigate('MaxiCareDetails', { details }),
  askTerms: ({ FetchMaxiCareDetails }, id) => FetchMaxiCareDetails(id),
  terms(_choice, _products, details) {
    const product = details?.[0];
    return (
      product && {
        product_code: product.product_code,
        product_name: product.name,
        plan_code: product.id,
        amount: product.price,
        service: product.service,
      }
    );
  },
  openSummary: (params) => navigate('MaxiCareSummary', { params }),

  name: 'MaxiCare',
  kind: 'Prepaid Health Insurance',
  summary: (order) => [
    [
      'Details Summary',
      [
        ['Maxicare Product', shown(order.product_name)],
        ['Full Name', nameOf(order)],
        ['Email Address', order.emailaddress],
        ['Contact Number', order.mobileno],
        ['Address', order.address],
      ],
    ],
  ],
  amount: ({ amount }) => `PHP ${amount}`,
  buy: ({ MaxiCareSubmit }, ...purchase) => MaxiCareSubmit(...purchase),
  service: 'Prepaid Health - MaxiCare',
});

/** A product's own picture; new products may have none. */
export const pictureOf = (product: Id): PictureKey | undefined => pictures[Number(product)];

const pictures: Record<number, PictureKey> = {
  1: 'maxi_titanium',
  4: 'maxi_platinum',
  5: 'prima_silver',
  6: 'prima_gold',
  7: 'e_ready_platinum',
  8: 'e_ready_titanium',
};
