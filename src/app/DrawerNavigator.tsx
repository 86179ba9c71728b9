import { createDrawerNavigator } from '@react-navigation/drawer';

import { Colors } from '../components/Colors';
import { Drawer } from './drawer/Drawer';
import { TabNavigator } from './TabNavigator';

const DrawerStack = createDrawerNavigator();

/** The home frame: the tabs slide aside to show the menu that lies behind them. */
export function DrawerNavigator() {
  return (
    <DrawerStack.Navigator
      initialRouteName="TabNavigator"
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
