import { FilterGenealogyList, type GenealogyNode, type Member } from './genealogy';

/** A member as "below A on the right: B". */
function listed(text: string): Member[] {
  return text.split(' ').map((entry) => {
    const [upline_reg_code = '', pos, reg_code = ''] = entry.split(/([LR])/);
    return { reg_code, pos: pos === 'L' ? 'L' : 'R', upline_reg_code };
  });
}

/** The tree below a member, with a dot for each free place. */
function drawn(node?: GenealogyNode): string {
  if (node?.reg_code === 'Vacant') return '.';
  return `${node?.reg_code}(${node?.children?.map(drawn).join(' ') ?? ''})`;
}

it.each([
  ['nobody below', 'xLa', 'a(. .)'],
  ['a lone right child', 'xLa aRb', 'a(. b(. .))'],
  ['a lone left child', 'xLa aLb', 'a(b(. .) .)'],
  ['the right child listed first', 'aRc aLb xLa', 'a(b(. .) c(. .))'],
  ['a code that is listed twice', 'xLa aLb aRb bLc', 'a(b(c(. .) .) b())'],
  ['a member below themselves', 'aLa aRb', 'a(. b(. .))'],
  ['a ring of uplines', 'cLa aLb bRc', 'a(b(. c(. .)) .)'],
])('draws %s', (_, list, tree) => {
  expect(drawn(FilterGenealogyList(listed(list)).find(({ reg_code }) => reg_code === 'a'))).toBe(tree);
});

it('says of a free place where it is', () => {
  const [top] = FilterGenealogyList(listed('xLa aRb'));
  expect(top?.children?.[0]).toEqual({ reg_code: 'Vacant', pos: 'L', upline_reg_code: 'a' });
});
