import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';

import { Colors } from '../components/Colors';
import { toldScreen } from '../components/stack/toldScreen';
import { TabBarComponent } from '../components/tabbar/TabBarComponent';
import { KYCNavigator } from '../modules/kyc/KYCNavigator';
import { ReportNavigator } from '../modules/report/ReportNavigator';
import { Inert } from '../platform/Inert';
import { useStore } from '../store/useStore';

const Tabs = createBottomTabNavigator();
const HomeScreen = toldScreen(() => import('../modules/home/components/HomeScreen'));

export function TabNavigator() {
  const isScrollDown = useStore(({ home }) => home.isScrollDown);
  return (
    <Tabs.Navigator
      initialRouteName="Home"
      tabBar={(tabs) => <TabBarComponent {...tabs} isAside={isScrollDown} />}
      screenLayout={({ children }) => <Page>{children}</Page>}
      screenOptions={{ headerShown: false, sceneStyle: { backgroundColor: Colors.transparent } }}
    >
      <Tabs.Screen name="Home" component={HomeScreen} />
      <Tabs.Screen name="Reports" component={ReportNavigator} />
      <Tabs.Screen name="Profile" component={KYCNavigator} />
    </Tabs.Navigator>
  );
}

/** In a browser the other pages lie behind the one in front, where the Tab key would find them. */
function Page({ children }: { children: ReactNode }) {
  return <Inert isOn={!useIsFocused()}>{children}</Inert>;
}
