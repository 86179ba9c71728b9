import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import Animated, { interpolate, useAnimatedStyle } from '../../../../components/animation/animated';
import { useDrawerProgress } from '../../../../components/animation/drawerProgress';
import { useAnimatedNumber } from '../../../../components/animation/useAnimatedNumber';
import { Colors } from '../../../../components/Colors';
import { shadow } from '../../../../components/shadow';
import { TabStrip } from '../../../../components/TabStrip';
import { Inert } from '../../../../platform/Inert';
import { textScale } from '../../../../platform/textScale';
import { useStore } from '../../../../store/useStore';
import { HeaderHome } from './HeaderHome';
import { WalletItem } from './WalletItem';

const tabsHeight = 20 + 52 * textScale;

/** Home's top, with the wallets on a panel that opens and closes. */
export function Wallet() {
  const wallets = useStore(({ home }) => home.fund.data);
  const [isOpen, setIsOpen] = useState(false);
  const [page, setPage] = useState(0);
  const { height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const progress = useDrawerProgress();
  const opening = useAnimatedNumber(isOpen ? 1 : 0, 400);

  const balanceHeight = Math.max(height > 700 ? height * 0.1 : height * 0.15, 72 * textScale);
  const card = useAnimatedStyle(() => {
    const radius = interpolate(progress.get(), [0, 1], [0, 80], 'clamp');
    const bottomRadius = Math.max(radius, opening.get() * 40);
    return {
      borderTopLeftRadius: radius,
      borderTopRightRadius: radius,
      borderBottomLeftRadius: bottomRadius,
      borderBottomRightRadius: bottomRadius,
    };
  });
  const panel = useAnimatedStyle(() => ({ height: opening.get() * (balanceHeight + tabsHeight) }));

  // A wallet without a name only keeps the places of the others.
  const tabs = wallets.map(({ name }, id) => ({ title: name, id })).filter(({ title }) => title);

  return (
    <Animated.View style={[styles.card, { paddingTop: top }, card]}>
      <HeaderHome isOpen={isOpen} onToggle={() => setIsOpen(!isOpen)} />
      <Animated.View style={[styles.panel, panel]} aria-hidden={!isOpen}>
        <Inert isOn={!isOpen}>
          <View style={{ height: balanceHeight }}>
            <WalletItem item={wallets[page]} />
          </View>
          <View style={styles.tabs}>
            {tabs.length > 0 && (
              <TabStrip
                tabs={tabs}
                active={tabs.find(({ id }) => id === page)}
                onChange={({ id }) => setPage(id)}
              />
            )}
          </View>
        </Inert>
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: { zIndex: 10, backgroundColor: Colors.white, ...shadow('0 6px 20px rgba(0, 40, 90, 0.10)') },
  panel: { overflow: 'hidden' },
  tabs: { height: tabsHeight, paddingHorizontal: 24 },
});
