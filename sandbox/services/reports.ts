import { toPesos } from '../money';
import { Refusal } from '../Refusal';
import { forMember, ok } from '../rest';
import type { Service } from '../Service';

export const reports: Service = {
  routes: {
    'POST /v2-report/getReport/:regcode': forMember(['regcode', 'skip', 'limit'], ({ member, fields }) => {
      if (fields.regcode !== member.regcode) throw new Refusal('Member not found', 403);
      const skip = Number(fields.skip);
      const rows = member.transactions.slice(skip, skip + Number(fields.limit)).map((transaction) => ({
        ...transaction,
        amount: toPesos(transaction.amount),
        charge: toPesos(transaction.charge),
        income: toPesos(transaction.income),
        balanceBefore: toPesos(transaction.balanceBefore),
        balanceAfter: toPesos(transaction.balanceAfter),
      }));
      return { ...ok(rows), maxCount: member.transactions.length };
    }),
  },
};
