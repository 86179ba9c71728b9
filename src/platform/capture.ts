import type { RefObject } from 'react';
import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';

import { keepForNow } from './cache';
import { drawn } from './drawn';

/** Draws a view as a picture, just as it is on the screen, and gives the picture's address. */
export async function capture(view: RefObject<View | null>, name: string): Promise<string> {
  await drawn();
  return keepForNow(await captureRef(view, { fileName: name }), 'Receipts');
}
