import { Image, type ImageProps } from 'react-native';

import { ImgResource, type PictureKey } from './ImgResource';

interface PictureProps extends Omit<ImageProps, 'source'> {
  /** its key among the app's pictures */
  name: PictureKey;
}

/** One of the pictures that ship inside the app, whole. */
export function Picture({ name, ...props }: PictureProps) {
  return <Image source={ImgResource.get(name)} resizeMode="contain" {...props} />;
}
