import { Image, type ImageStyle } from 'react-native';

import { ImgResource, type PictureKey } from '../../../../components/ImgResource';

const logos = new Map<string, PictureKey>([
  ['Philippine Airlines', 'phairlines'],
  ['Airasia Zest', 'airasia'],
  ['Cebu Pacific', 'cebupacific'],
  ['Cebgo', 'cebgo'],
  ['Skyjet', 'skyjet'],
]);

/** An airline's logo, if it is one that the app knows. */
export function CarrierLogo({ carrier, style }: { carrier: string; style: ImageStyle }) {
  const logo = logos.get(carrier);
  return logo && <Image source={ImgResource.get(logo)} style={style} resizeMode="contain" />;
}
