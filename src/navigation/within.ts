import { NavigationService } from './NavigationService';
import type { Plain, Route, Stacks } from './routes';

export type OwnRoute<Routes> = {
  [Name in keyof Routes & string]: [name: Name, params?: Routes[Name] & Plain];
}[keyof Routes & string];

/**
 * A feature's own way to its screens, by their bare names. Others open them with their stack, since two stacks may
 * have a route of one name.
 */
export function within<Stack extends keyof Stacks>(stack: Stack) {
  type Own = OwnRoute<Stacks[Stack]>;
  /** One of them, for whoever opens it later. */
  function to(...route: Own): Route;
  function to(screen: string, params?: object): readonly [string, object?] {
    return [stack, { screen, params }];
  }
  return {
    to,
    navigate: (...route: Own) => NavigationService.navigate(...to(...route)),
    startAgain: (...route: Own) => NavigationService.startAgain(...to(...route)),
  };
}
