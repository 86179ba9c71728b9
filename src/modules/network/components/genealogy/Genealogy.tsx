import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { EmptyList } from '../../../../components/EmptyList';
import { ImgResource } from '../../../../components/ImgResource';
import { Loading } from '../../../../components/Loading';
import { PageHeading } from '../../../../components/PageHeading';
import { Sheet } from '../../../../components/Sheet';
import { TabStrip } from '../../../../components/TabStrip';
import { useRequest } from '../../../../store/useRequest';
import { useSession } from '../../../../store/useSession';
import { FilterGenealogyList, type Member } from '../../genealogy';
import { useActions } from '../../requests';
import { ListView } from './ListView';
import { TreeView } from './TreeView';

/** The members below the signed-in one, as a tree or as a list. */
export default function Genealogy() {
  const { regcode } = useSession();
  const [tab, setTab] = useState<(typeof tabs)[number]>(tabs[0]);
  // The last list stays while a new one is on its way, or doesn't come.
  const [members, setMembers] = useState<readonly Member[]>();
  const fetching = useRequest(useActions().GenealogyList, { onReply: setMembers });
  const refresh = () => fetching.ask();
  const nodes = FilterGenealogyList(members ?? []);
  const isMissing = !nodes.some(({ reg_code }) => reg_code === regcode);

  // Also when somebody was added meanwhile.
  const isFocused = useIsFocused();
  const open = useEffectEvent(refresh);
  useEffect(() => {
    if (isFocused) open();
  }, [isFocused, tab]);

  return (
    <Sheet>
      <View style={styles.head}>
        <PageHeading title="My Genealogy">
          <TabStrip tabs={tabs} active={tab} onChange={setTab} hasPicturesOnly />
        </PageHeading>
      </View>
      {isMissing ? (
        <>
          {!fetching.isBusy && <EmptyList text={members ? undefined : notLoaded} />}
          <Loading isLoading={fetching.isBusy} />
        </>
      ) : tab.id === 0 ? (
        <TreeView nodes={nodes} isBusy={fetching.isBusy} onRefresh={refresh} />
      ) : (
        <ListView nodes={nodes} />
      )}
    </Sheet>
  );
}

const notLoaded = 'Your genealogy could not be loaded. Please open it again.';

const tabs = [
  { id: 0, title: 'Family tree', picture: ImgResource.get('family_tree') },
  { id: 1, title: 'List', picture: ImgResource.get('tree_list') },
] as const;

const styles = StyleSheet.create({ head: { paddingTop: 16, paddingHorizontal: 20 } });
