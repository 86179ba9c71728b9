import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppConfig } from '../../../AppConfig';
import { Button } from '../../../components/Button';
import { StreetMap } from '../../../components/StreetMap';
import { PlaceField } from '../../../flows/places/PlaceField';
import { navigate } from '../routes';
import { styles as shared } from '../styles';
import { LastSearch } from './LastSearch';
import { ParallaxPage } from './ParallaxPage';

const centre = { latitude: 37.78825, longitude: -122.4324 };

export default function PlaceSearch() {
  const [place, setPlace] = useState('');
  const bringBack = () => navigate('AirBnb', { note: 'test' });
  return (
    <ParallaxPage
      top={<StreetMap hasOwnPosition centre={centre} span={[0.0922, 0.0421]} style={styles.map} />}
    >
      <PlaceField
        label="Type the Place or Location"
        value={place}
        onChangeText={setPlace}
        searchKey={AppConfig.samplekey}
      />
      <View style={shared.row}>
        <Button label="SUBMIT" style={shared.halfbtn1} onPress={bringBack} />
        <Button label="CLEAR" style={shared.halfbtn2} onPress={bringBack} />
      </View>
      <LastSearch />
    </ParallaxPage>
  );
}

const styles = StyleSheet.create({ map: { flex: 1 } });
