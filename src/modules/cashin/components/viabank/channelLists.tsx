import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Image, StyleSheet, Text } from 'react-native';

import { inRow } from '../../../../components/boxes';
import { Colors } from '../../../../components/Colors';
import { BankIcon } from '../../../../components/icons';
import { Medium, Regular } from '../../../../components/letters';
import { SheetScreen } from '../../../../components/SheetScreen';
import { showAlert } from '../../../../platform/alert';
import { Pressable } from '../../../../platform/Pressable';
import { banks, cards, wallets, type DepositChannel } from '../../channels';
import { navigate } from '../../routes';

export const BankTransfer = listOf('Online Banking', banks);
export const Wallets = listOf('Wallets', wallets);
export const Cards = listOf('Credit/Debit Cards', cards);

/** A screen on which the member picks where to pay in. */
function listOf(heading: string, channels: readonly DepositChannel[]) {
  return function ChannelList() {
    return (
      <SheetScreen heading={heading}>
        {channels.map((channel) => (
          <ChannelRow key={channel.name} channel={channel} />
        ))}
        <Text style={styles.more}>More options here very soon</Text>
      </SheetScreen>
    );
  };
}

function ChannelRow({ channel }: { channel: DepositChannel }) {
  const { name } = channel;
  // The banks that take deposits are those whose pictures the app has.
  const icon = BankIcon(name);
  const open = () =>
    icon ? navigate('CashinViaBank', channel) : showAlert('Notice', 'This service will be available soon.');
  return (
    <Pressable role="button" aria-label={name} dim={0.8} style={styles.row} onPress={open}>
      <Image source={icon} style={styles.icon} resizeMode="contain" />
      <Text style={styles.name}>{name}</Text>
      <MaterialIcons name="chevron-right" size={22} color={Colors.text13} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 50,
    ...inRow,
    gap: 14,
    paddingHorizontal: 14,
    marginTop: 8,
    marginBottom: 2,
    borderRadius: 12,
    backgroundColor: Colors.bg9,
  },
  icon: { width: 30, height: 30 },
  name: { flex: 1, ...Medium.text, color: Colors.text11 },
  more: { marginTop: 10, ...Regular.note, textAlign: 'center', color: Colors.text13 },
});
