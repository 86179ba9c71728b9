export interface Start {
  /** the title of the tab that is shown, if not the first */
  tab?: string;
}
