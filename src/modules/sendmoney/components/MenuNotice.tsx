import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { BasicInfo } from '../../../components/dialogs/BasicInfo';
import { useActions } from '../requests';
import type { Notice, SendMoneyRoutes } from '../routes';

/** Tells over the menu how a flow without a receipt has ended. */
export function MenuNotice({ notice }: { notice?: Notice }) {
  const { setParams } = useNavigation<NavigationProp<SendMoneyRoutes, 'SendMoney'>>();
  const refresh = useEffectEvent(useActions().fetchfund);
  useEffect(() => {
    if (notice) refresh();
  }, [notice]);
  return (
    <BasicInfo
      visible={notice !== undefined}
      message={notice?.message}
      // Else it would come back with the page.
      onClose={() => setParams({ notice: undefined })}
    />
  );
}
