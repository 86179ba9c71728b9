import { createDrawerNavigator, useDrawerStatus } from '@react-navigation/drawer';
import type { ReactNode } from 'react';

import { Colors } from '../components/Colors';
import { useNews } from '../navigation/headings';
import { Inert } from '../platform/Inert';
import { Drawer } from './drawer/Drawer';
import { TabNavigator } from './TabNavigator';

const DrawerStack = createDrawerNavigator();

/** The home frame: the tabs slide aside to show the menu that lies behind them. */
export function DrawerNavigator() {
  return (
    <DrawerStack.Navigator
      initialRouteName="TabNavigator"
      screenLayout={({ children }) => <BesideDrawer>{children}</BesideDrawer>}
      drawerContent={({ navigation }) => <Drawer navigation={navigation} />}
      screenOptions={{
        headerShown: false,
        drawerType: 'back',
        overlayColor: 'transparent',
        drawerStatusBarAnimation: 'slide',
        drawerStyle: { width: '94%', backgroundColor: Colors.colorPrimary2 },
        sceneStyle: { backgroundColor: Colors.colorPrimary2 },
      }}
    >
      <DrawerStack.Screen name="TabNavigator" component={TabNavigator} />
    </DrawerStack.Navigator>
  );
}

/** What the open drawer has moved aside can't be used. */
function BesideDrawer({ children }: { children: ReactNode }) {
  const status = useDrawerStatus();
  useNews(status);
  return <Inert isOn={status === 'open'}>{children}</Inert>;
}
