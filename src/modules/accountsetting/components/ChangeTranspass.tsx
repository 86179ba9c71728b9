import { useRef, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { Sheet } from '../../../components/Sheet';
import { TabStrip } from '../../../components/TabStrip';
import { AccountTop } from './AccountTop';
import { ChangeTrans } from './ChangeTrans';
import { ForgotTrans } from './ForgotTrans';

const pages = [
  { title: 'Change Password', Page: ChangeTrans },
  { title: 'Forgot Password', Page: ForgotTrans },
];

/** Two pages side by side: a tap on a tab or a swipe goes from one to the other. */
export default function ChangeTranspass() {
  const { width } = useWindowDimensions();
  const pager = useRef<ScrollView>(null);
  const [active, setActive] = useState(0);

  function onChange(tab: (typeof pages)[number]) {
    Keyboard.dismiss();
    pager.current?.scrollTo({ x: pages.indexOf(tab) * width });
  }

  return (
    <Sheet top={<AccountTop picture="changetranspass" />}>
      <View style={styles.tabs}>
        <TabStrip tabs={pages} active={pages[active]} onChange={onChange} />
      </View>
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setActive(Math.round(nativeEvent.contentOffset.x / width))}
      >
        {pages.map(({ title, Page }, index) => (
          <View key={title} style={[styles.page, { width }]} aria-hidden={index !== active}>
            <Page />
          </View>
        ))}
      </ScrollView>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  tabs: { paddingTop: 20, paddingHorizontal: 20 },
  // No higher than the panel, so that its foot stays in sight.
  page: { flexGrow: 1, flexShrink: 1 },
});
