/** What the standard header takes of any route's parameters, and all that many a route is opened with. */
export interface Plain {
  title?: string;
  backgroundColor?: string;
  /** what a receipt tells of that came when the member was elsewhere: Back leads there again */
  late?: string;
}

/** The features' stacks by their root routes: the app's `stacks.ts` says them, which knows all features. */
export interface Stacks {}

/** The routes around the features. */
interface Frame {
  TabsWithDrawer: Plain;
  TabNavigator: Plain;
  Home: Plain;
  Reports: Plain;
  Profile: Plain;
  Validation: Plain & { isStatusAsked?: boolean };
}

/** A screen of a stack, as one opens it with the stack. */
type ScreenOf<Routes> = {
  [Name in keyof Routes]: Plain & { screen: Name; params?: Routes[Name] & Plain };
}[keyof Routes];

type ParamsOf<Name extends keyof Frame | keyof Stacks> = Name extends keyof Stacks
  ? ScreenOf<Stacks[Name]>
  : Name extends keyof Frame
    ? Frame[Name]
    : never;

/** A route with its parameters, as one opens it from anywhere. Features open their own `within` their stack. */
export type Route = {
  [Name in keyof Frame | keyof Stacks]: readonly [name: Name, params?: ParamsOf<Name>];
}[keyof Frame | keyof Stacks];
