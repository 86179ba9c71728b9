import { picklist } from 'valibot';

import { carried, id, maybe, read, rows, shown, text, type Answered, type Carried } from '../../api/answers';
import { parseAnswer } from '../../api/http';

const fields = {
  reg_code: id,
  /** on which side of the member above */
  pos: maybe(picklist(['L', 'R'])),
  upline_reg_code: carried,
  fname: maybe(text),
  mname: maybe(text),
  lname: maybe(text),
};

export type Member = Answered<typeof fields>;

/** A member in the tree, or a place that is free. */
export interface GenealogyNode extends Omit<Member, 'reg_code'> {
  reg_code: string;
  /** on the left and on the right below; a free place has none */
  children?: GenealogyNode[];
}

export const VACANT = 'Vacant';

/** The server sends its list as a text. */
export const readGenealogy = (list: string): Member[] => read(rows(fields), parseAnswer(list));

/** Links each member to those below, and fills up with free places. */
export function FilterGenealogyList(members: readonly Member[]): GenealogyNode[] {
  const nodes = members.map((member): GenealogyNode => ({ ...member, reg_code: shown(member.reg_code) }));
  const asListed = new Map(members.map(({ reg_code }) => [shown(reg_code), reg_code]));
  // Where a code is listed twice, the first has those below.
  const byCode = new Map([...nodes].reverse().map((node) => [node.reg_code, node]));
  const uplineOf = ({ upline_reg_code }: GenealogyNode) => byCode.get(shown(upline_reg_code));

  for (const node of byCode.values()) node.children = [];
  const tops = ringTops(nodes, uplineOf);
  for (const node of nodes) if (!tops.has(node)) uplineOf(node)?.children?.push(node);
  for (const [code, node] of byCode) node.children = withFreePlaces(node, asListed.get(code));
  return nodes;
}

/**
 * A list may say that somebody stands below themselves, even by way of others. The tree would have no end: each such
 * ring is cut open above its first member.
 */
function ringTops<Node>(nodes: Node[], uplineOf: (node: Node) => Node | undefined): Set<Node> {
  const tops = new Set<Node>();
  const walks = new Map<Node, Node>();
  for (const start of nodes) {
    let node: Node | undefined = start;
    while (node && !walks.has(node)) {
      walks.set(node, start);
      node = uplineOf(node);
    }
    if (node && walks.get(node) === start) tops.add(node);
  }
  return tops;
}

/** Whoever takes a free place names the member above as the server does. */
function withFreePlaces({ children = [] }: GenealogyNode, upline_reg_code: Carried): GenealogyNode[] {
  const free = (pos: 'L' | 'R') => ({ reg_code: VACANT, pos, upline_reg_code });
  const [first, second] = children;
  if (!first) return [free('L'), free('R')];
  if (!second) return first.pos === 'R' ? [free('L'), first] : [first, free('R')];
  return first.pos === 'R' ? [second, first, ...children.slice(2)] : children;
}
