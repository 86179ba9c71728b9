import { isReleasedUp } from './release';

test('a released sheet goes where the finger sent it', () => {
  const low = 500;
  const releases = [
    { wasUp: false, travel: -20, velocity: 0, isUp: true },
    { wasUp: false, travel: 20, velocity: 0, isUp: false },
    { wasUp: false, travel: 20, velocity: -3000, isUp: false },
    { wasUp: false, travel: -200, velocity: 3000, isUp: false },
    { wasUp: true, travel: 200, velocity: 0, isUp: true },
    { wasUp: true, travel: 300, velocity: 0, isUp: false },
    { wasUp: true, travel: 60, velocity: 3000, isUp: false },
  ];
  for (const { isUp, ...release } of releases) {
    expect({ ...release, isUp: isReleasedUp({ ...release, low }) }).toEqual({ ...release, isUp });
  }
});
