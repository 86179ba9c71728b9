/** What lives outside the screens that draw it. */
export abstract class Watched {
  private readonly watchers = new Set<() => void>();

  watch = (onChange: () => void) => {
    this.watchers.add(onChange);
    return () => {
      this.watchers.delete(onChange);
    };
  };

  protected changed() {
    this.watchers.forEach((onChange) => onChange());
  }
}
