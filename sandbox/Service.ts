import type { Action } from './gateway';
import type { Route } from './rest';

/** One feature's part of the servers. */
export interface Service {
  /** server actions by name */
  actions?: Record<string, Action>;
  /** REST requests and files by method and path */
  routes?: Record<string, Route>;
}
