import { StyleSheet, View } from 'react-native';

import { shown } from '../../../../api/answers';
import { Colors } from '../../../../components/Colors';
import { beneficiaryName } from '../../../../flows/clients/cebuana';
import { ClientLines } from '../../../../flows/clients/ClientLines';
import { PartnerHeading } from '../../../../flows/clients/PartnerHeading';
import type { CebuanaClients as Clients } from '../../records/cebuana';
import { navigate } from '../../routes';
import { SenderLines } from './SenderLines';

/** Reminds the member of who sends to whom. */
export function CebuanaClients({ sender, beneficiary }: Clients) {
  return (
    <>
      <PartnerHeading title="Velmora to Cebuana" logo="cebuana" />
      <SenderLines sender={sender} />
      <ClientLines
        hasTitle
        person="Beneficiary"
        id={shown(beneficiary.B_ID)}
        name={beneficiaryName(beneficiary)}
        onMore={() => navigate('CebuanaBeneficiarySummary', { beneficiary })}
      />
      <View style={styles.divider} />
    </>
  );
}

const styles = StyleSheet.create({
  divider: { height: 1, marginVertical: 8, backgroundColor: Colors.border2 },
});
