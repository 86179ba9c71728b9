import { StyleSheet, Text, View } from 'react-native';

import Animated from '../../../../components/animation/animated';
import { Colors } from '../../../../components/Colors';
import { ImgResource, type PictureKey } from '../../../../components/ImgResource';
import { Medium } from '../../../../components/letters';
import { MoreLink } from '../../../../components/MoreLink';
import { shadow } from '../../../../components/shadow';
import { Pressable } from '../../../../platform/Pressable';
import type { AccountType } from '../../visitor';

const accounts: Record<AccountType, { picture: PictureKey; features: string[]; more: string[] }> = {
  Retailer: {
    picture: 'retailer',
    features: ['Free e-loading', 'Bills Payment', 'Insurance'],
    more: ['Remittance', 'Ticketing (Personal Use)'],
  },
  Dealer: {
    picture: 'dealer',
    features: ['E-loading', 'Bills Payment', 'Insurance', 'Remittance'],
    more: ['Ticketing', 'Hotels and more'],
  },
};

interface AccountCardProps {
  type: AccountType;
  /** the chosen one */
  active: boolean;
  /** It shows all its features. */
  isOpen: boolean;
  onPress: () => void;
  onShowMore: () => void;
}

export function AccountCard({ type, active, isOpen, onPress, onShowMore }: AccountCardProps) {
  const { picture, features, more } = accounts[type];
  const size = [changesSize, styles.grown, !active && !isOpen && styles.small];
  return (
    <View style={[styles.card, active && styles.active]}>
      <Pressable
        role="radio"
        aria-checked={active || isOpen}
        aria-label={`${type} Account`}
        onPress={onPress}
      >
        <Animated.Image
          source={ImgResource.get(picture)}
          style={[styles.picture, size]}
          resizeMode="contain"
        />
        <Animated.Text style={[styles.title, size]}>{`${type} Account`}</Animated.Text>
        {[...features, ...(isOpen ? more : [])].map((feature) => (
          <Text key={feature} style={styles.feature}>{`• ${feature}`}</Text>
        ))}
      </Pressable>
      {!isOpen && <MoreLink label="View more details" style={styles.more} onPress={onShowMore} />}
      {active && <Text style={styles.badge}>SELECTED</Text>}
    </View>
  );
}

const changesSize = { transitionProperty: 'transform', transitionDuration: '400ms' } as const;

const styles = StyleSheet.create({
  card: {
    padding: 16,
    borderWidth: 2,
    borderColor: Colors.transparent,
    borderRadius: 10,
    backgroundColor: Colors.white,
    ...shadow('0 4px 16px rgba(17, 19, 22, 0.14)'),
  },
  active: { borderColor: Colors.colorPrimary },
  grown: { transform: [{ scale: 1 }] },
  small: { transform: [{ scale: 0.85 }] },
  picture: { position: 'absolute', top: -38, right: 0, width: 84, height: 84 },
  title: { marginBottom: 14, ...Medium.page, lineHeight: 33, transformOrigin: 'left', color: Colors.black },
  feature: { ...Medium.text, lineHeight: 24, color: Colors.text11 },
  more: { alignSelf: 'flex-start', paddingLeft: 0 },
  badge: {
    position: 'absolute',
    top: -17,
    left: 16,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 6,
    ...Medium.text,
    color: Colors.white,
    backgroundColor: Colors.colorPrimary,
  },
});
