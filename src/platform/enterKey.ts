import { useRef } from 'react';
import type { TextInput, View } from 'react-native';

/** The key of a phone's keyboard only makes way for the page. */
export const leaveField = (input: TextInput | null, _isAnswered: boolean) => input?.blur();

export const enterList = (_hasChoice: boolean) => {};

export const leadingOn = (_isPale = false) => ({});

/** For the answers to a dialog. */
export const useOnlyAnswer = (_readingTime: number) => useRef<View>(null);
