/// <reference types="expo/types/metro-require" />
import type { ImageSourcePropType } from 'react-native';

const pictures = require.context('../../assets/images/international/airlines');

/** The logos of the airlines that fly abroad, by their designators. */
export const AirlineLogos = new Map(
  pictures.keys().map((file) => [file.slice(2, 4), pictures<ImageSourcePropType>(file)]),
);
