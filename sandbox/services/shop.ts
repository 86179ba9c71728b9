import { signedWithPair } from '../gateway';
import { iconPicture } from '../pictures';
import { Refusal } from '../Refusal';
import { open } from '../rest';
import type { Service } from '../Service';

const filters = ['ip_address', 'product_code', 'product_type', 'product_category'] as const;

export const shop: Service = {
  actions: {
    'qrx_mlm_test/fetch_product_list': signedWithPair(filters, () =>
      products.map(({ icon: _, ...product }, index) => ({ ...product, trackingno: String(50_001 + index) })),
    ),
  },
  routes: {
    'GET /assets/images/MLMProducts/:file': open(['file'], ({ fields }) => {
      const product = products.find(({ product_code }) => `${product_code}.jpg` === fields.file);
      if (!product) throw new Refusal('Not found', 404);
      return iconPicture('fluent-emoji-flat', product.icon);
    }),
  },
};

const products = [
  { product_code: 'VS-COF01', product_name: 'Barako Coffee Mix', price: 150, icon: 'hot-beverage' },
  { product_code: 'VS-TEA02', product_name: 'Ginger Tea', price: 185, icon: 'teacup-without-handle' },
  { product_code: 'VS-SOP03', product_name: 'Papaya Soap', price: 95, icon: 'soap' },
  { product_code: 'VS-LOT04', product_name: 'Sampaguita Lotion', price: 240, icon: 'lotion-bottle' },
  { product_code: 'VS-CAP05', product_name: 'Malunggay Capsules', price: 420, icon: 'pill' },
  { product_code: 'VS-HNY06', product_name: 'Wild Honey', price: 310, icon: 'honey-pot' },
  { product_code: 'VS-RIC07', product_name: 'Red Rice, 5 kg', price: 385, icon: 'sheaf-of-rice' },
  { product_code: 'VS-CAN08', product_name: 'Citronella Candle', price: 130, icon: 'candle' },
  { product_code: 'VS-GFT09', product_name: 'Starter Package', price: 4020.02, icon: 'wrapped-gift' },
];
