import { useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { centred } from '../../components/boxes';
import { Button } from '../../components/Button';
import { FOOT_ROOM } from '../../components/CancelButton';
import { Colors } from '../../components/Colors';
import { FocusAwareStatusBar } from '../../components/FocusAwareStatusBar';
import { heldText } from '../../components/heldText';
import { ImgResource } from '../../components/ImgResource';
import { Medium, Size } from '../../components/letters';
import { useMoreBelow } from '../../components/useMoreBelow';
import { NavigationService } from '../../navigation/NavigationService';
import type { Route } from '../../navigation/routes';
import { SettledTaps } from '../../navigation/SettledTaps';
import { useIsSettled } from '../../navigation/useIsSettled';
import { useOnOpen } from '../../navigation/useOnOpen';
import { useScreenBack } from '../../navigation/useScreenBack';
import { useWayOn } from '../../navigation/useWayOn';
import { showAlert } from '../../platform/alert';
import { capture } from '../../platform/capture';
import { saveToGallery } from '../../platform/gallery';
import { Pressable } from '../../platform/Pressable';
import { sharePicture } from '../../platform/share';
import { useWalletActions } from '../../store/wallets';
import { ReceiptCard, type ReceiptCardProps } from './ReceiptCard';

interface ReceiptProps extends ReceiptCardProps {
  frame?: keyof typeof frames;
  /** the route on which another transaction of this kind starts */
  newTransaction: Route;
}

const standard = { home: 'TabsWithDrawer', backGoesHome: true, save: 'Download', canShare: false } as const;

const frames = {
  standard,
  shareable: { ...standard, canShare: true },
  compact: { home: 'TabNavigator', backGoesHome: false, save: 'Save', canShare: true },
} as const;

/** The whole screen that ends a transaction. The member can keep it as a picture. */
export function Receipt({ frame = 'standard', newTransaction, ...card }: ReceiptProps) {
  const { home, backGoesHome, save, canShare } = frames[frame];
  const insets = useSafeAreaInsets();
  const paper = useRef<View>(null);
  const [isCapturing, setIsCapturing] = useState(false);

  const { fetchfund } = useWalletActions();
  // An old balance would look as if nothing was paid, and invite to pay again.
  useOnOpen(fetchfund);

  const { late, leave } = useWayOn(home);
  const { hasMore, scrolling } = useMoreBelow();
  const footHeight = 12 + BUTTON_HEIGHT + FOOT_ROOM + insets.bottom;
  const isSettled = useIsSettled();
  useScreenBack(() => {
    if (isSettled) leave();
  }, backGoesHome || !isSettled);

  // Many signs can't stand in the name of a file.
  const name = `receipt ${card.number ?? ''}`.trim().replace(/\W+/g, '-');
  const takePicture = () => {
    setIsCapturing(true);
    return capture(paper, name).finally(() => setIsCapturing(false));
  };
  const onSave = () =>
    reportingFailure('Receipt not saved', async () => {
      await saveToGallery(await takePicture(), name);
      showAlert('Success', 'You can now view your receipt in your gallery');
    });
  const onShare = () =>
    reportingFailure('Receipt not shared', async () => {
      await sharePicture(await takePicture(), {
        name,
        title: 'VELMORA',
        message: 'A copy of receipt',
      });
    });

  return (
    <View style={styles.screen}>
      <FocusAwareStatusBar barStyle="light-content" />
      <ScrollView {...scrolling} contentContainerStyle={styles.scrolled}>
        <View ref={paper} collapsable={false} style={[styles.paper, { paddingBottom: footHeight }]}>
          {!card.isPending && (
            <Image source={ImgResource.get('bgsuccess')} resizeMode="cover" style={styles.background} />
          )}
          <SettledTaps
            style={[styles.top, { minHeight: Math.max(88, insets.top + 60), paddingTop: insets.top }]}
          >
            {!isCapturing && (
              <View style={styles.buttons}>
                <TopButton
                  label="New Transaction"
                  onPress={() => NavigationService.startAgain(...newTransaction)}
                />
                <TopButton label={save} onPress={onSave} />
                {canShare && <TopButton label="Share" onPress={onShare} />}
              </View>
            )}
          </SettledTaps>
          <ReceiptCard {...card} />
        </View>
      </ScrollView>
      <View style={[styles.foot, hasMore && styles.overReceipt, { height: footHeight }]}>
        <SettledTaps>
          {!isCapturing && (
            <Pressable role="link" style={styles.link} onPress={leave}>
              <Text style={styles.home}>{late ? 'Tap here to go back' : 'Tap here to return home'}</Text>
            </Pressable>
          )}
        </SettledTaps>
      </View>
    </View>
  );
}

function TopButton(props: { label: string; onPress: () => void }) {
  return <Button {...props} style={styles.button} labelStyle={styles.buttonLabel} />;
}

async function reportingFailure(title: string, task: () => Promise<void>) {
  try {
    await task();
  } catch (error) {
    showAlert(title, error instanceof Error ? error.message : String(error));
  }
}

const BUTTON_HEIGHT = 56;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.colorPrimary },
  scrolled: { flexGrow: 1 },
  // What the picture shows: all of the receipt, however long it is.
  paper: { flexGrow: 1, alignItems: 'center', backgroundColor: Colors.colorPrimary },
  background: { position: 'absolute', width: '100%', height: '100%' },
  // The paper starts at the same height, however long it is.
  top: { justifyContent: 'center' },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8 },
  button: { height: 44, borderRadius: 8, paddingHorizontal: 12, backgroundColor: Colors.white2 },
  buttonLabel: { fontSize: 13, color: Colors.colorPrimary },
  // Where other screens have their button. The picture keeps its place free.
  foot: { position: 'absolute', left: 0, right: 0, bottom: 0, paddingTop: 12, paddingHorizontal: 20 },
  overReceipt: { backgroundColor: Colors.colorPrimary },
  link: { height: BUTTON_HEIGHT, ...centred, borderWidth: 1.5, borderColor: Colors.white, borderRadius: 12 },
  // Its button keeps its height, for which the picture has room.
  home: { ...Medium.title, ...heldText(Size.title, 24, 1.4), color: Colors.white },
});
