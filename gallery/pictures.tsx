import { FlatList, Image, StyleSheet, Text, View } from 'react-native';

import { Colors } from '../src/components/Colors';
import { pictures } from '../src/components/ImgResource';

/** Every picture of the registry by its key, as small as on a tile. */
export function PicturesPage() {
  return (
    <FlatList
      data={Object.entries(pictures)}
      numColumns={5}
      contentContainerStyle={styles.page}
      renderItem={({ item: [key, picture] }) => (
        <View style={styles.cell}>
          <Image source={picture()} style={styles.picture} resizeMode="contain" />
          <Text numberOfLines={1} style={styles.key}>
            {key}
          </Text>
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  page: { paddingVertical: 12, backgroundColor: Colors.bg6 },
  cell: { width: '20%', alignItems: 'center', paddingVertical: 10, paddingHorizontal: 2 },
  picture: { width: 30, height: 30 },
  key: { marginTop: 4, fontFamily: 'Poppins', fontSize: 9, color: Colors.text9 },
});
