import { useEffect, useEffectEvent, useState } from 'react';

import { BasicInfo } from '../../../components/dialogs/BasicInfo';
import { useActions } from '../requests';
import type { Notice } from '../routes';

/** Tells over the menu how a flow without a receipt has ended. */
export function MenuNotice({ notice }: { notice?: Notice }) {
  const [closed, setClosed] = useState<Notice>();
  const refresh = useEffectEvent(useActions().fetchfund);
  useEffect(() => {
    if (notice) refresh();
  }, [notice]);
  return (
    <BasicInfo
      visible={notice !== undefined && notice !== closed}
      message={notice?.message}
      onClose={() => setClosed(notice)}
    />
  );
}
