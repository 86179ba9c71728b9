import { ScrollView, StyleSheet } from 'react-native';

import { useSession } from '../../../../store/useSession';
import type { GenealogyNode } from '../../genealogy';
import { ListNode } from './ListNode';

/** All generations below the member, opened one by one. */
export function ListView({ nodes }: { nodes: readonly GenealogyNode[] }) {
  const { regcode } = useSession();
  const root = nodes.find(({ reg_code }) => reg_code === regcode);
  return (
    <ScrollView>
      <ScrollView horizontal contentContainerStyle={styles.rows}>
        {root && <ListNode node={root} />}
      </ScrollView>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ rows: { paddingHorizontal: 20, paddingBottom: 20 } });
