// No screen draws this tree yet. The one that members see is made in the feature `network`.

/** A member of a downline, as the network's list tells it. */
export interface GenealogyNode {
  reg_code: string;
  /** 1 at the top */
  lvl: number;
  pos: string;
  upline_reg_code: string;
  fname: string;
  mname: string;
  lname: string;
  profile: number | string;
  entry_date: string;
  sponsor: string;
  account_type_current: string;
  l_points: number;
  r_points: number;
  children?: GenealogyNode[];
}

export interface GenealogyReply {
  data?: { row?: GenealogyNode[] };
}

/** The list as a tree: whoever stands above the lowest level has two places under them, free or taken. */
export function restructured({ data }: GenealogyReply): GenealogyNode[] | undefined {
  const rows = data?.row ?? [];
  const depth = new Set(rows.map(({ lvl }) => lvl)).size;
  const withChildren = (node: GenealogyNode): GenealogyNode => {
    if (node.lvl === depth) return node;
    const below = rows.filter((row) => row.lvl === node.lvl + 1 && row.upline_reg_code === node.reg_code);
    const free = Array.from({ length: Math.max(0, 2 - below.length) }, () => freePlace(node));
    return { ...node, children: [...below.map(withChildren), ...free] };
  };
  return rows.length > 0 ? rows.filter(({ lvl }) => lvl === 1).map(withChildren) : undefined;
}

const freePlace = ({ reg_code, lvl }: GenealogyNode): GenealogyNode => ({
  reg_code: 'add regcode',
  lvl: lvl + 1,
  pos: 'R',
  upline_reg_code: reg_code,
  fname: 'New',
  mname: '',
  lname: 'Member',
  profile: 0,
  entry_date: '2022-01-01',
  sponsor: '',
  account_type_current: 'DEALER',
  l_points: 0,
  r_points: 0,
});
