let held = '';

/**
 * The transaction password, between the screen that asks for it and the one whose request needs it. It stays
 * in memory, since route parameters and the store are written down.
 */
export const heldPassword = {
  hold(password: string) {
    held = password;
  },
  read: () => held,
  forget() {
    held = '';
  },
};
