import { Image, StyleSheet, Text } from 'react-native';

import { Button } from '../src/components/Button';
import { Colors } from '../src/components/Colors';
import { ImgResource } from '../src/components/ImgResource';
import { Regular } from '../src/components/letters';
import { SheetScreen } from '../src/components/SheetScreen';

export function SheetPage() {
  return (
    <SheetScreen
      top={<Image source={ImgResource.get('changeemail')} style={styles.picture} resizeMode="contain" />}
      heading="Change Email Address"
      foot={<Button label="Continue" />}
    >
      {Array.from({ length: 20 }, (_, index) => (
        <Text key={index} style={styles.line}>
          The panel scrolls beneath its heading.
        </Text>
      ))}
    </SheetScreen>
  );
}

const styles = StyleSheet.create({
  picture: { width: 180, height: 140, marginVertical: 16, alignSelf: 'center' },
  line: { paddingVertical: 10, ...Regular.text, color: Colors.text11 },
});
