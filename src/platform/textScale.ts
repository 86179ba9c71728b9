import { PixelRatio } from 'react-native';

/** How much larger than drawn the member reads texts. What holds text grows with it. */
export const textScale = Math.max(1, PixelRatio.getFontScale());

/** The same for texts of one size: browsers enlarge small ones alone. */
export const textScaleOf = (_size: number) => textScale;
