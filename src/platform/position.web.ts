import type { Position } from './position';

/** Where the browser says it is. */
export const currentPosition = () =>
  new Promise<Position | undefined>((resolve) =>
    navigator.geolocation.getCurrentPosition(
      ({ coords: { latitude, longitude } }) => resolve({ latitude, longitude }),
      () => resolve(undefined),
      { timeout: 30_000 },
    ),
  );
