import { useRef, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { TabStrip } from '../../../components/TabStrip';
import { ChangeSheet } from './ChangeSheet';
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
    <ChangeSheet picture="changetranspass">
      <TabStrip tabs={pages} active={pages[active]} onChange={onChange} />
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        style={styles.pager}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setActive(Math.round(nativeEvent.contentOffset.x / width))}
      >
        {pages.map(({ title, Page }, index) => (
          <View key={title} style={[styles.page, { width }]} aria-hidden={index !== active}>
            <Page />
          </View>
        ))}
      </ScrollView>
    </ChangeSheet>
  );
}

const styles = StyleSheet.create({
  // The pages are as wide as the window, past the panel's own margins.
  pager: { marginTop: 20, marginHorizontal: -20 },
  page: { paddingHorizontal: 20 },
});
