import { required, type Rule } from '../../validators';
import type { FieldTable } from './FormFields';

/** The rules of a form, or of a part of it, where whatever is asked must be answered. */
export function answerAll<Values extends object>(
  fields: Partial<FieldTable<NoInfer<Values>>>,
  values: Values,
): { [Name in keyof Values & string]?: Rule };
export function answerAll(fields: object, values: Record<string, unknown>) {
  const rules = Object.entries(fields).map(([name, look]) => [name, look && required(values[name])]);
  return Object.fromEntries(rules);
}
