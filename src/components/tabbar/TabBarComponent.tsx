import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { CommonActions } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { presence } from '../../platform/presence';
import Animated, { useAnimatedStyle } from '../animation/animated';
import { useDrawerProgress } from '../animation/drawerProgress';
import { useAnimatedNumber } from '../animation/useAnimatedNumber';
import { Colors } from '../Colors';
import { shadow } from '../shadow';
import { ITEM_WIDTH, TabItem } from './TabItem';
import { useTabBarRoom } from './useTabBarRoom';

interface TabBarComponentProps extends Pick<BottomTabBarProps, 'state' | 'descriptors' | 'navigation'> {
  /** It leaves its room to the screen. */
  isAside: boolean;
}

/** A floating card of tabs, which makes way for the drawer and for a member who scrolls down. */
export function TabBarComponent({ state, descriptors, navigation, isAside }: TabBarComponentProps) {
  const room = useTabBarRoom();
  const progress = useDrawerProgress();
  const hidden = useAnimatedNumber(isAside ? 1 : 0, 500);
  const slide = useAnimatedStyle(() => ({
    ...presence(1 - hidden.get()),
    transform: [{ translateY: room * Math.max(hidden.get(), progress.get()) }],
  }));

  return (
    <Animated.View style={[styles.foot, { height: room }, slide]}>
      <View style={styles.fade} />
      <View role="tablist" style={[styles.bar, { width: state.routes.length * ITEM_WIDTH }]}>
        {state.routes.map((route, index) => {
          const { tabBarLabel, title } = descriptors[route.key]?.options ?? {};
          const isFocused = state.index === index;
          const onPress = () => {
            const { defaultPrevented } = navigation.emit({
              type: 'tabPress',
              target: route.key,
              canPreventDefault: true,
            });
            if (isFocused || defaultPrevented) return;
            navigation.dispatch({
              ...CommonActions.navigate(route.name, undefined, { merge: true }),
              target: state.key,
            });
          };
          return (
            <TabItem
              key={route.key}
              isFocused={isFocused}
              label={typeof tabBarLabel === 'string' ? tabBarLabel : (title ?? route.name)}
              onPress={onPress}
            />
          );
        })}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  foot: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    paddingTop: 16,
    overflow: 'hidden',
    pointerEvents: 'box-none',
  },
  // What scrolls under the bar fades away, instead of showing in pieces around it.
  fade: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: 1,
    backgroundColor: Colors.white,
    boxShadow: `0 0 40px 60px ${Colors.white}`,
    pointerEvents: 'none',
  },
  bar: {
    maxWidth: '100%',
    height: 64,
    flexDirection: 'row',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: Colors.white,
    ...shadow('1px 1px 8px rgba(0, 0, 0, 0.3)'),
  },
});
