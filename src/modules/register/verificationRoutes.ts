/** Proving an address and a number, which both logged-out stacks offer. */
export const verificationRoutes = {
  EmailVerification: { headerShown: false, screen: () => import('./components/EmailVerification') },
  MobileVerification: { headerShown: false, screen: () => import('./components/MobileVerification') },
  SuccessScreen: { headerShown: false, screen: () => import('./components/Success') },
};
