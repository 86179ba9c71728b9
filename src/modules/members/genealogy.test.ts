import { restructured, type GenealogyNode } from './genealogy';

const node = (reg_code: string, lvl: number, upline_reg_code = '') =>
  ({ reg_code, lvl, upline_reg_code }) as GenealogyNode;

const codesOf = (nodes: GenealogyNode[] = []): unknown[] =>
  nodes.map(({ reg_code, children }) => (children ? [reg_code, ...codesOf(children)] : reg_code));

it('shows two places under everyone but the lowest', () => {
  const row = [node('A', 1), node('B', 2, 'A'), node('C', 2, 'A'), node('D', 3, 'B')];
  const free = 'add regcode';
  expect(codesOf(restructured({ data: { row } }))).toEqual([['A', ['B', 'D', free], ['C', free, free]]]);
  expect(restructured({})).toBeUndefined();
});
