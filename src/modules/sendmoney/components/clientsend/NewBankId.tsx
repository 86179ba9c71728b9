import { StyleSheet, View } from 'react-native';

import { DialogCard } from '../../../../components/dialogs/DialogCard';
import { IdForm } from '../../../../flows/clients/IdForm';
import { ownerOf } from '../../../../flows/clients/ownerOf';
import type { RemittanceClient } from '../../../../flows/clients/RemittanceClient';
import { NavigationService } from '../../../../navigation/NavigationService';
import { showAlert } from '../../../../platform/alert';
import { Inert } from '../../../../platform/Inert';
import { useIsSending } from '../../../../store/deeds';
import { useActions } from '../../requests';

interface NewBankIdProps {
  sender: RemittanceClient;
  /** Hidden, it keeps what was entered. */
  visible: boolean;
  onClose: () => void;
}

/** Registers another ID of the sender's, without leaving the bank's details. */
export function NewBankId({ sender, visible, onClose }: NewBankIdProps) {
  const isSending = useIsSending();
  const { getIdTypes, addNewId } = useActions();
  return (
    <IdForm
      fetchTypes={getIdTypes}
      only="PRIMARY"
      typePlaceholder="ID Type"
      expiryLabel="Expiry Date"
      photoLabel="Attach ID Picture"
      buttonLabel="Submit"
      register={(id) => addNewId(ownerOf(sender), id)}
      onRegistered={({ data }) => {
        if (data.M) showAlert('Congratulations', data.M);
        onClose();
      }}
      onCancel={onClose}
      frame={(fields, buttons) => (
        <DialogCard
          visible={visible}
          title="Add New ID"
          onBack={isSending ? NavigationService.goBack : onClose}
          foot={buttons}
        >
          <View style={styles.form}>
            <Inert isOn={isSending}>{fields}</Inert>
          </View>
        </DialogCard>
      )}
    />
  );
}

const styles = StyleSheet.create({ form: { alignSelf: 'stretch' } });
