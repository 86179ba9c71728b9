/** What has moved out of sight is nothing for a screen reader or the Tab key either. `shown` says how much is seen. */
export function presence(shown: number) {
  'worklet';
  return { display: shown > 0 ? 'flex' : 'none' } as const;
}
