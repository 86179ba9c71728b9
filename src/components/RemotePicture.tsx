import { useState } from 'react';
import { Image, StyleSheet, type ImageProps, type ImageSourcePropType } from 'react-native';

interface RemotePictureProps extends Omit<ImageProps, 'source' | 'onError' | 'onLoad'> {
  picture?: ImageSourcePropType;
  /** the app's own, shown where the first doesn't load */
  standIn?: ImageSourcePropType;
}

/** A picture whose address may lead nowhere, such as a company's logo. */
export function RemotePicture({ picture, standIn, ...image }: RemotePictureProps) {
  const address = JSON.stringify(picture);
  // By address, since a list shows other rows with the same pieces.
  const [failed, setFailed] = useState<string>();
  const isShown = picture && failed !== address;
  return (
    <>
      {picture && (
        <Image
          resizeMode="contain"
          {...image}
          source={picture}
          // A browser asks for a lost one again, as long as it is there.
          style={isShown ? image.style : styles.lost}
          onError={() => setFailed(address)}
          onLoad={() => setFailed(undefined)}
        />
      )}
      {!isShown && <Image resizeMode="contain" {...image} source={standIn} />}
    </>
  );
}

const styles = StyleSheet.create({ lost: { display: 'none' } });
