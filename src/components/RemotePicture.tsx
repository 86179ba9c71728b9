import { useState } from 'react';
import { Image, type ImageProps, type ImageSourcePropType } from 'react-native';

interface RemotePictureProps extends Omit<ImageProps, 'source' | 'onError'> {
  picture?: ImageSourcePropType;
  /** the app's own, shown where the first doesn't load */
  standIn?: ImageSourcePropType;
}

/** A picture whose address may lead nowhere, such as a company's logo. */
export function RemotePicture({ picture, standIn, ...image }: RemotePictureProps) {
  const address = JSON.stringify(picture);
  // By address, since a list shows other rows with the same pieces.
  const [failed, setFailed] = useState<string>();
  const source = picture && failed !== address ? picture : standIn;
  return <Image resizeMode="contain" {...image} source={source} onError={() => setFailed(address)} />;
}
