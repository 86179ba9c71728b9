import { AccessibilityInfo, TextInput, type HostInstance } from 'react-native';

/** A phone tells no text that appears by itself, unless it is asked to. What is being read is not cut short. */
export const announce = (text: string) =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });

/** A reader finds nothing on a screen that still slides into its place. */
export const readableAfter = 500;

/** Has a screen reader go on from the heading of what has come, unless something is being typed there already. */
export function readFrom(_name: string, heading: HostInstance | null) {
  if (heading && !TextInput.State.currentlyFocusedInput()) {
    AccessibilityInfo.sendAccessibilityEvent(heading, 'focus');
  }
}
