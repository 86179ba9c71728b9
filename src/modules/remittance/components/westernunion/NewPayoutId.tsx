import { useState, type ReactNode } from 'react';

import { shown } from '../../../../api/answers';
import { BasicInfo } from '../../../../components/dialogs/BasicInfo';
import { FloatingDropdown } from '../../../../components/inputs/FloatingDropdown';
import { SheetScreen } from '../../../../components/SheetScreen';
import type { IdType, RegisteredId } from '../../../../flows/clients/idRequests';
import type { RemittanceClient } from '../../../../flows/clients/RemittanceClient';
import { ownerOf } from '../../../../flows/clients/ownerOf';
import { useKept } from '../../../../forms/useKept';
import { UploadId } from '../../../../flows/westernUnion/UploadId';
import { useActions } from '../../requests';
import { idNotice } from '../../requests/westernUnion';
import { usePayoutCountries } from '../../usePayoutCountries';

interface NewPayoutIdProps {
  heading: string;
  tabs: ReactNode;
  sender: RemittanceClient;
  /** the documents that the sender has already */
  valid: readonly RegisteredId[];
  onCancel: () => void;
}

/** Files a document for approval. Until then, no payout can name it. */
export function NewPayoutId({ heading, tabs, sender, valid, onCancel }: NewPayoutIdProps) {
  const { FetchIdType, WesternUnionSubmitId } = useActions();
  const { countries } = usePayoutCountries();
  const [group, setGroup] = useKept<IdType['idtype'] | undefined>('group', undefined);
  const [notice, setNotice] = useState<string>();
  const isHeld = (type: IdType) => valid.some(({ description }) => shown(description) === type.description);

  return (
    <>
      <UploadId
        countries={countries}
        fetchTypes={FetchIdType}
        only={group}
        typeLabel={`${group} ID`}
        typePlaceholder={`Please select ${group} ID`}
        refuseType={(type) => isHeld(type) && 'Already registered.'}
        register={(id) => WesternUnionSubmitId(ownerOf(sender), id)}
        onRegistered={(_reply, id) => {
          setNotice(idNotice(id));
          setGroup(undefined);
        }}
        onCancel={onCancel}
        frame={(fields, buttons) => (
          <SheetScreen heading={heading} foot={group && buttons}>
            {tabs}
            <FloatingDropdown
              label="ID Type"
              icon="ic_client"
              placeholder="Please select ID Type"
              value={group}
              options={groups}
              onChangeText={setGroup}
            />
            {group && fields}
          </SheetScreen>
        )}
      />
      <BasicInfo visible={notice !== undefined} message={notice} onClose={() => setNotice(undefined)} />
    </>
  );
}

const groups = ['PRIMARY', 'SECONDARY'] as const;
