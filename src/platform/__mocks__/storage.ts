/** A phone that keeps nothing. */
export const storage = {
  room: Infinity,
  isShared: false,
  read: jest.fn(async () => undefined),
  write: jest.fn(async () => {}),
  setAside: jest.fn(async () => {}),
};
