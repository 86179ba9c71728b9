import { useContext, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { memberCodeField } from '../../../../components/inputs/codeField';
import { Loading } from '../../../../components/Loading';
import { SearchRow } from '../../../../flows/clients/SearchRow';
import { registration } from '../../../../flows/registration/registration';
import { FlowContext } from '../../../../forms/Draft';
import { useIsSending } from '../../../../store/deeds';
import { useForm } from '../../../../forms/useForm';
import { NavigationService } from '../../../../navigation/NavigationService';
import { useParams } from '../../../../navigation/useParams';
import { showAlert } from '../../../../platform/alert';
import { textScaleOf } from '../../../../platform/textScale';
import { useDraftEnd } from '../../../../store/draft';
import { useSession } from '../../../../store/useSession';
import { required } from '../../../../validators';
import { VACANT, type GenealogyNode } from '../../genealogy';
import type { NetworkRoutes } from '../../routes';
import { AddMember } from './AddMember';
import { TreeNode } from './TreeNode';

interface TreeViewProps {
  nodes: readonly GenealogyNode[];
  isBusy: boolean;
  /** asks for the list anew */
  onRefresh: () => void;
}

/** Four generations below any member. A free place in it can be given to a new one. */
export function TreeView({ nodes, isBusy, onRefresh }: TreeViewProps) {
  const { regcode } = useSession();
  const { values, field, passes } = useForm({ searchRegcode: '' });
  const [top, setTop] = useState(regcode);
  const [place, setPlace] = useState<GenealogyNode>();
  const isSending = useIsSending();
  const here = useContext(FlowContext);
  const { placeFor } = useParams<NetworkRoutes['Genealogy']>();
  const wizard = registration.in(placeFor ?? here);
  useDraftEnd(...(placeFor === undefined ? [wizard] : []));
  const root = nodes.find(({ reg_code }) => reg_code === top);

  const tree = useRef<ScrollView>(null);
  const [width, setWidth] = useState(0);
  const { width: windowWidth } = useWindowDimensions();
  // All four generations fit, unless that leaves no room for the codes of the last.
  const treeWidth = Math.max(windowWidth - 16, 352 * textScaleOf(10));
  useEffect(() => {
    tree.current?.scrollTo({ x: (width - windowWidth) / 2, animated: false });
  }, [top, width, windowWidth]);

  function onNodePress(node: GenealogyNode) {
    // The wizard would show what is being sent, as if it could still be changed.
    if (node.reg_code === VACANT && isSending) showAlert('A member is being added', toldSoon);
    else if (node.reg_code === VACANT && placeFor !== undefined) take(node);
    else if (node.reg_code === VACANT) setPlace(node);
    else if (node.reg_code === regcode) showAlert('This is your regcode', '');
    else setTop(node.reg_code === top ? regcode : node.reg_code);
  }

  function take({ upline_reg_code, pos }: GenealogyNode) {
    wizard.set({ placement: String(upline_reg_code), position: pos });
    NavigationService.goBack();
  }

  function onSearch() {
    const { searchRegcode } = values;
    if (!passes({ searchRegcode: required(searchRegcode) })) return;
    if (nodes.some(({ reg_code }) => reg_code === searchRegcode)) setTop(searchRegcode);
    else showAlert('Error!', 'Not a member');
  }

  return (
    <>
      <View style={styles.search}>
        <SearchRow
          {...field('searchRegcode')}
          label="Search downlines via Regcode"
          {...memberCodeField}
          onSearch={onSearch}
        />
      </View>
      <View style={styles.view}>
        <ScrollView ref={tree} horizontal onContentSizeChange={setWidth} contentContainerStyle={styles.wide}>
          <ScrollView contentContainerStyle={styles.tree}>
            {root && <TreeNode node={root} generations={4} width={treeWidth} isTop onPress={onNodePress} />}
          </ScrollView>
        </ScrollView>
        <Loading isLoading={isBusy} />
      </View>
      {place && <AddMember place={place} onEnd={() => setPlace(undefined)} onChanged={onRefresh} />}
    </>
  );
}

const toldSoon = 'You will be told as soon as this has ended. Then you can add another one.';

const styles = StyleSheet.create({
  search: { paddingHorizontal: 20, paddingBottom: 8 },
  view: { flex: 1 },
  wide: { minWidth: '100%' },
  tree: { flexGrow: 1, alignItems: 'center', paddingVertical: 20, paddingHorizontal: 8 },
});
