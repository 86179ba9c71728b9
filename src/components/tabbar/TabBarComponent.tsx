import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { CommonActions } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { interpolate, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { useDrawerProgress } from '../../platform/drawerProgress';
import { useStore } from '../../store/store';
import { Colors } from '../Colors';
import { ITEM_WIDTH, TabItem } from './TabItem';

/** A floating card of tabs, which makes way for the drawer and for a member who scrolls down. */
export function TabBarComponent({
  state,
  descriptors,
  navigation,
}: Pick<BottomTabBarProps, 'state' | 'descriptors' | 'navigation'>) {
  const isScrollDown = useStore(({ home }) => home.isScrollDown);
  const progress = useDrawerProgress();
  const hidden = useSharedValue(0);
  useEffect(() => {
    hidden.value = withTiming(isScrollDown ? 100 : 0, { duration: 500 });
  }, [hidden, isScrollDown]);
  const offset = useAnimatedStyle(() => {
    const byDrawer = interpolate(progress.value, [0, 1], [0, 100], 'clamp');
    return { transform: [{ translateY: Math.max(hidden.value, byDrawer) }] };
  });

  return (
    <Animated.View role="tablist" style={[styles.bar, { width: state.routes.length * ITEM_WIDTH }, offset]}>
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
          navigation.dispatch({ ...CommonActions.navigate(route.name, undefined, { merge: true }), target: state.key });
        };
        return (
          <TabItem
            key={route.key}
            index={index}
            isFocused={isFocused}
            label={typeof tabBarLabel === 'string' ? tabBarLabel : (title ?? route.name)}
            onPress={onPress}
          />
        );
      })}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    bottom: 20,
    height: 64,
    flexDirection: 'row',
    justifyContent: 'center',
    alignSelf: 'center',
    borderRadius: 20,
    backgroundColor: Colors.white,
    boxShadow: '1px 1px 8px rgba(0, 0, 0, 0.3)',
  },
});
