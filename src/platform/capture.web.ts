import { domToPng } from 'modern-screenshot';
import type { RefObject } from 'react';
import type { View } from 'react-native';

import { drawn } from './drawn';

/** A phone's resolution, so that a picture from a desktop screen is as sharp. */
const scale = 3;

export async function capture({ current }: RefObject<View | null>): Promise<string> {
  await drawn();
  if (!(current instanceof HTMLElement)) throw new Error('There is nothing to draw.');
  return domToPng(current, { scale, onCloneEachNode: withoutMargin });
}

/** Firefox gives a heading in the picture its own margins, which would push what stands below out of its box. */
function withoutMargin(node: Node) {
  if (node instanceof HTMLHeadingElement) node.style.margin = '0';
}
