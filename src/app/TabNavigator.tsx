import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';

import { Colors } from '../components/Colors';
import { TabBarComponent } from '../components/tabbar/TabBarComponent';
import { KYCNavigator } from '../modules/kyc/KYCNavigator';
import { ReportNavigator } from '../modules/report/ReportNavigator';
import { lazyScreen } from '../navigation/lazyScreen';
import { useStore } from '../store/store';

const Tabs = createBottomTabNavigator();
const HomeScreen = lazyScreen(() => import('../modules/home/components/HomeScreen'));

export function TabNavigator() {
  const isScrollDown = useStore(({ home }) => home.isScrollDown);
  return (
    <Tabs.Navigator
      initialRouteName="Home"
      tabBar={({ state, descriptors, navigation }) => (
        <TabBarComponent
          state={state}
          descriptors={descriptors}
          navigation={navigation}
          isAside={isScrollDown}
        />
      )}
      screenOptions={{ headerShown: false, sceneStyle: { backgroundColor: Colors.transparent } }}
    >
      <Tabs.Screen name="Home" component={HomeScreen} />
      <Tabs.Screen name="Reports" component={ReportNavigator} />
      <Tabs.Screen name="Profile" component={KYCNavigator} />
    </Tabs.Navigator>
  );
}
