import '@react-navigation/bottom-tabs';
import '@react-navigation/drawer';
import '@reduxjs/toolkit';
import 'dayjs';
import 'react-redux';
import 'valibot';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { registerRootComponent } from 'expo';
import { Text } from 'react-native';

const Stack = createStackNavigator();
const Screen = () => <Text>Sign in</Text>;

/** An app of one screen, in a navigator as in the real one: what start-up is measured by. */
function Empty() {
  return (
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Empty" component={Screen} />
      </Stack.Navigator>
    </NavigationContainer>
  );
}

registerRootComponent(Empty);
