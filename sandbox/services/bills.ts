import { billers, categories, fieldsOf } from '../billers';
import { checkFlag, checkTransactionPassword, readFields } from '../calls';
import { toCentavos, toPesos } from '../money';
import { iconPicture } from '../pictures';
import { Refusal } from '../Refusal';
import { forMember, ok, open } from '../rest';
import type { Service } from '../Service';
import type { World } from '../World';

export const bills: Service = {
  routes: {
    'GET /v2-billspayment/billers': forMember([], ({ world }) => ({
      ...ok(billers(world)),
      maxCount: String(billers(world).length),
    })),
    'GET /v2-billspayment/billers/fields/:billerCode': forMember(['billerCode'], ({ world, fields }) =>
      ok(fieldsOf(findBiller(world, fields.billerCode))),
    ),
    'POST /v2-billspayment/billers/process': forMember(
      ['regcode', 'billerCode', 'provider', 'billerName', 'transpass', 'amount'],
      ({ world, member, body, fields }) => {
        checkFlag(member, 'bills_payment');
        checkTransactionPassword(member, fields.transpass);
        const biller = findBiller(world, fields.billerCode);
        const names = fieldsOf(biller).map(({ fieldName, fieldType }) =>
          fieldType === 'DropDown' ? [fieldName, `${fieldName}_ddname`] : [fieldName],
        );
        readFields(body, names.flat());
        const { trackingNumber, balanceAfter } = world.pay(member, {
          transType: 'BILLS PAYMENT',
          amount: toCentavos(fields.amount),
          charge: toCentavos(String(biller.transFee ?? 0)),
        });
        // A biller without a fee has a service of its own, which says no more than yes.
        return biller.transFee ? ok({ EC: toPesos(balanceAfter), TN: trackingNumber }) : { code: 201 };
      },
    ),
    'GET /src/files/bills/:file': open(['file'], ({ world, fields }) => {
      const biller = billers(world).find(({ billerName }) => `${billerName}.png` === fields.file);
      if (!biller) throw new Refusal('Not found', 404);
      const { icon, color } = categories[biller.billerCategory];
      return iconPicture('ph', icon, color);
    }),
  },
};

function findBiller(world: World, code: string) {
  const biller = billers(world).find(({ billerCode }) => String(billerCode) === code);
  if (!biller) throw new Refusal('Biller not found');
  return biller;
}
