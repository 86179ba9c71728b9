import { useEffect, useRef } from 'react';
import { Platform, type StyleProp, type ViewStyle } from 'react-native';
import MapView, { Marker, PROVIDER_GOOGLE } from 'react-native-maps';

import { AppConfig } from '../AppConfig';
import type { Position } from '../platform/position';
import { Colors } from './Colors';

export interface StreetMapProps {
  centre: Position;
  /** how many degrees are in sight: from north to south, and from west to east */
  span: readonly [latitude: number, longitude: number];
  /** names the marker that stands in the middle; without it there is none */
  marker?: string;
  /** Lets the member drag the marker, and tells where it was put. */
  onMove?: (place: Position) => void;
  /** Shows where the member is. */
  hasOwnPosition?: boolean;
  style?: StyleProp<ViewStyle>;
}

const { android, ios } = AppConfig.mapsKeys;
const hasGoogle = Boolean(Platform.OS === 'android' ? android : ios);

export function StreetMap({ centre, span, marker, onMove, hasOwnPosition, style }: StreetMapProps) {
  const map = useRef<MapView>(null);
  const { latitude, longitude } = centre;
  useEffect(() => {
    map.current?.animateCamera({ center: { latitude, longitude } });
  }, [latitude, longitude]);

  // Android has no other maps than Google's, and ends an app that opens one without a key.
  if (Platform.OS === 'android' && !hasGoogle) return null;
  const [latitudeDelta, longitudeDelta] = span;
  return (
    <MapView
      ref={map}
      provider={hasGoogle ? PROVIDER_GOOGLE : undefined}
      initialRegion={{ latitude, longitude, latitudeDelta, longitudeDelta }}
      showsUserLocation={hasOwnPosition}
      // One that only shows a place stands on a page that the thumb scrolls.
      scrollEnabled={!marker || Boolean(onMove)}
      style={style}
    >
      {marker && (
        <Marker
          coordinate={centre}
          title={marker}
          pinColor={Colors.colorPrimary}
          draggable={Boolean(onMove)}
          onDragEnd={({ nativeEvent }) => onMove?.(nativeEvent.coordinate)}
        />
      )}
    </MapView>
  );
}
