import 'leaflet/dist/leaflet.css';

import {
  Browser,
  circleMarker,
  divIcon,
  map as createMap,
  marker as createMarker,
  tileLayer,
  type Map,
} from 'leaflet';
import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';

import { AppConfig } from '../AppConfig';
import { currentPosition } from '../platform/position';
import { Colors } from './Colors';
import type { StreetMapProps } from './StreetMap';

export function StreetMap({ centre, span, marker, onMove, hasOwnPosition, style }: StreetMapProps) {
  const box = useRef<HTMLDivElement>(null);
  const map = useRef<Map>(undefined);
  const { latitude, longitude } = centre;
  const isDraggable = Boolean(onMove);

  const open = useEffectEvent((element: HTMLElement) => {
    const [north, east] = [span[0] / 2, span[1] / 2];
    // One that only shows a place stands on a page that the thumb scrolls.
    const dragging = !Browser.mobile || !marker || isDraggable;
    const opened = createMap(element, { attributionControl: false, scrollWheelZoom: false, dragging })
      .addLayer(tileLayer(AppConfig.urltiles))
      .fitBounds([
        [latitude - north, longitude - east],
        [latitude + north, longitude + east],
      ]);
    map.current = opened;
    return () => {
      map.current = undefined;
      // A zoom needs it until its end, a quarter of a second after it began.
      setTimeout(() => opened.remove(), 300);
    };
  });
  useEffect(() => (box.current ? open(box.current) : undefined), []);

  useEffect(() => {
    map.current?.panTo([latitude, longitude]);
  }, [latitude, longitude]);

  const onDragEnd = useEffectEvent(({ lat, lng }: { lat: number; lng: number }) =>
    onMove?.({ latitude: lat, longitude: lng }),
  );
  useEffect(() => {
    if (!marker || !map.current) return;
    const options = { icon: pin, title: marker, draggable: isDraggable };
    const placed = createMarker([latitude, longitude], options).addTo(map.current);
    placed.on('dragend', () => onDragEnd(placed.getLatLng()));
    return () => {
      placed.remove();
    };
  }, [marker, isDraggable, latitude, longitude]);

  useEffect(() => {
    if (!hasOwnPosition) return;
    currentPosition().then(
      (place) =>
        place &&
        map.current?.addLayer(
          circleMarker([place.latitude, place.longitude], { color: Colors.white, fillColor: Colors.blue1 }),
        ),
    );
  }, [hasOwnPosition]);

  return (
    <View style={style}>
      {/* Its layers stay below the dialogs. */}
      <div ref={box} style={{ height: '100%', isolation: 'isolate' }} />
    </View>
  );
}

/** The library's own marker is a picture that it looks for beside its script. */
const pin = divIcon({
  className: '',
  iconSize: [36, 36],
  iconAnchor: [18, 34],
  html:
    `<svg viewBox="0 0 24 24" fill="${Colors.colorPrimary}" stroke="${Colors.white}">` +
    '<path d="M12 1.5c-4 0-7.2 3.2-7.2 7.2 0 5.4 7.2 13.8 7.2 13.8s7.2-8.4 7.2-13.8c0-4-3.2-7.2-7.2-7.2z"/>' +
    `<circle cx="12" cy="8.7" r="2.6" fill="${Colors.white}"/></svg>`,
});
