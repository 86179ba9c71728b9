import { useRoute } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Carried } from '../../api/answers';
import type { ServerActionReply } from '../../api/Request';
import { EmptyList } from '../../components/EmptyList';
import { Refreshing } from '../../components/Refreshing';
import { SheetList } from '../../components/SheetList';
import { SheetScreen } from '../../components/SheetScreen';
import { StepButtons } from '../../components/StepButtons';
import { useRefilledList } from '../../components/useRefilledList';
import { showAlert } from '../../platform/alert';
import { useErrorHandler } from '../../store/reportError';
import type { Answer } from '../../store/request';
import { useRequest } from '../../store/useRequest';
import { useWalletActions } from '../../store/wallets';
import { FiledCard } from './FiledCard';
import type { FiledRequest } from './filedRequests';

type FetchFiled = (type: 9 | 10) => Answer<ServerActionReply<{ T_DATA?: FiledRequest[] }>>;

export interface FiledListRequests {
  fetchPending: FetchFiled;
  fetchCompleted: FetchFiled;
  /** Asks whether a request was approved meanwhile. Transfers come to their end by themselves. */
  checkStatus?: (trackingNumber: Carried) => Answer<ServerActionReply<{ M?: string }>>;
}

interface FiledListProps {
  requests: FiledListRequests;
  /** the active tab: the list that is shown, if it is one */
  tab: string;
  /** the screen's heading and tabs */
  children: ReactNode;
}

/** Lists what the member has filed, anew whenever its tab is chosen. */
export function FiledList({ requests, tab, children }: FiledListProps) {
  const { fetchPending, fetchCompleted, checkStatus } = requests;
  const isPending = tab === 'Pending';
  const isCompleted = tab === 'Completed';
  const handleError = useErrorHandler();
  const fetching = useRequest(isPending ? fetchPending : fetchCompleted, {
    onFailure: (error) => error.kind !== 'nothing' && handleError(error),
  });
  const { fetchfund } = useWalletActions();
  const checking = useRequest(checkStatus ?? nothing, {
    onReply: (reply) => {
      // An approval credits the wallet.
      fetchfund();
      showAlert('Notice', reply?.data.M ?? 'The server told no status.');
    },
  });
  const rows = useRefilledList(fetching.reply?.data.T_DATA);

  const open = useEffectEvent(() => {
    if (isPending || isCompleted) fetching.ask(9);
    else fetching.cancel();
  });
  // Also when somebody is led to the list that is open already, to look for what was just filed. It happens before
  // the drawing, so that no list is seen under the other one's tab.
  const { params } = useRoute();
  useLayoutEffect(() => {
    open();
  }, [tab, params]);

  const hasFailed = fetching.error && fetching.error.kind !== 'nothing';
  const none = isPending ? 'No Pending Transaction' : 'No record yet';
  const emptyText = hasFailed ? 'The list could not be loaded. Please refresh.' : none;
  return (
    <SheetScreen
      list={
        <SheetList
          data={rows}
          renderItem={({ item }) => (
            <FiledCard
              request={item}
              isPending={isPending}
              onCheck={isPending && checkStatus ? () => checking.ask(item.trackingNumber) : undefined}
            />
          )}
          ListEmptyComponent={fetching.isBusy || !rows ? <Refreshing /> : <EmptyList text={emptyText} />}
          ListHeaderComponent={<View style={styles.head}>{children}</View>}
        />
      }
      foot={<StepButtons label="Refresh" onNext={() => fetching.ask(isPending ? 9 : 10)} />}
    />
  );
}

const nothing = async () => undefined;

const styles = StyleSheet.create({
  head: { paddingTop: 12, paddingBottom: 12 },
});
