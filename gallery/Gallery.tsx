import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { useSyncExternalStore, type ComponentType } from 'react';
import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { Colors } from '../src/components/Colors';
import { AlertHost } from '../src/components/dialogs/AlertHost';
import { Medium } from '../src/components/letters';
import { SuccessPage } from '../src/components/SuccessPage';
import { loadFonts } from '../src/platform/fonts';
import { Pressable } from '../src/platform/Pressable';
import { AccountTypesPage } from './accountTypes';
import { ButtonsPage } from './buttons';
import { CameraSpecimen } from './camera';
import { ChatPage } from './chat';
import { ChoicesPage } from './choices';
import { DialogsPage } from './dialogs';
import { FieldsPage } from './fields';
import { FormPage } from './form';
import { MenuPage } from './menu';
import { PicturesPage } from './pictures';
import { PiecesPage } from './pieces';
import { ReceiptPage } from './receipt';
import { SheetPage } from './sheet';
import { StatusPages } from './status';
import { store } from './store';
import { SummaryPage } from './summary';
import { TabsPage } from './tabs';

/** The pages by their addresses: `#dialogs` shows the dialogs. */
const pages: Record<string, ComponentType> = {
  accountTypes: AccountTypesPage,
  buttons: ButtonsPage,
  chat: ChatPage,
  camera: CameraSpecimen,
  choices: ChoicesPage,
  dialogs: DialogsPage,
  fields: FieldsPage,
  form: FormPage,
  menu: MenuPage,
  pictures: PicturesPage,
  pieces: PiecesPage,
  receipt: ReceiptPage,
  sheet: SheetPage,
  status: StatusPages,
  success: () => (
    <SuccessPage
      logo="qrx"
      title="All set!"
      note="Your account is ready."
      action="Continue"
      onPress={() => {}}
    />
  ),
  summary: SummaryPage,
  tabs: TabsPage,
};

loadFonts();

const Stack = createStackNavigator();

/** Shows developers the whole interface kit at the size of a phone. */
export function Gallery() {
  const name = useSyncExternalStore(onAddressChange, () => window.location.hash.slice(1));
  const { width } = useWindowDimensions();
  if (width > 600) return <Desk page={name || 'buttons'} />;

  const Page = pages[name] ?? PageList;
  return (
    <Provider store={store}>
      <SafeAreaProvider>
        <NavigationContainer key={name}>
          <Stack.Navigator screenOptions={{ headerShown: false, cardStyle: { flex: 1 } }}>
            <Stack.Screen name="Page" component={Page} />
          </Stack.Navigator>
        </NavigationContainer>
      </SafeAreaProvider>
      <AlertHost />
    </Provider>
  );
}

/** On a large window: the pages' names, and beside them the chosen page in a window of a phone's size. */
function Desk({ page }: { page: string }) {
  return (
    <View style={styles.desk}>
      <View style={styles.names}>
        <PageList />
      </View>
      <iframe key={page} title="Phone" src={`/#${page}`} width={390} height={844} style={phone} />
    </View>
  );
}

function PageList() {
  return (
    <ScrollView contentContainerStyle={styles.list}>
      {Object.keys(pages).map((name) => (
        <Pressable key={name} role="link" style={styles.link} onPress={() => (window.location.hash = name)}>
          <Text style={styles.name}>{name}</Text>
        </Pressable>
      ))}
    </ScrollView>
  );
}

function onAddressChange(listener: () => void) {
  window.addEventListener('hashchange', listener);
  return () => window.removeEventListener('hashchange', listener);
}

const phone = {
  border: 'none',
  borderRadius: 32,
  background: 'white',
  boxShadow: '0 16px 64px rgba(0, 0, 0, 0.25)',
};

const styles = StyleSheet.create({
  desk: {
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 48,
    padding: 32,
    backgroundColor: Colors.bg6,
  },
  names: { width: 200 },
  list: { padding: 16, gap: 4 },
  link: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 12 },
  name: { ...Medium.title, color: Colors.colorPrimary },
});
