import type { Route } from '../../navigation/routes';

/** The sign-in, on whichever step the sign-up around it was left. */
export const signInStep: Route = ['LoginScreen', { screen: 'Login', params: { step: 'signIn' } }];
