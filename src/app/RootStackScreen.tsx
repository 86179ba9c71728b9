import { createStackNavigator } from '@react-navigation/stack';
import type { ComponentType } from 'react';

import { DefaultScreenOptions, TransitionModal, useTransition } from '../components/stack/screenOptions';
import { AccountSettingNavigator } from '../modules/accountsetting/AccountSettingNavigator';
import { AirBnbNavigator } from '../modules/airbnb/AirBnbNavigator';
import { BillsPaymentNavigator } from '../modules/billspayment/BillsPaymentNavigator';
import { CashInNavigator } from '../modules/cashin/CashInNavigator';
import { DomesticNavigator } from '../modules/domestic/DomesticNavigator';
import { HomeNavigator } from '../modules/home/HomeNavigator';
import { HomeRegistrationNavigator } from '../modules/homeregistration/HomeRegistrationNavigator';
import { HotelNavigator } from '../modules/hotel/HotelNavigator';
import { InsuranceNavigator } from '../modules/insurance/InsuranceNavigator';
import { InternationalNavigator } from '../modules/international/InternationalNavigator';
import { KYCNavigator, Validation } from '../modules/kyc/KYCNavigator';
import { BuyloadNavigator } from '../modules/loading/BuyloadNavigator';
import { LoginNavigator } from '../modules/login/LoginNavigator';
import { MembersNavigator } from '../modules/members/MembersNavigator';
import { NetworkNavigator } from '../modules/network/NetworkNavigator';
import { placeholderNavigators } from '../modules/placeholders/placeholderNavigators';
import { SignupNavigation } from '../modules/register/SignupNavigation';
import { RemittanceNavigator } from '../modules/remittance/RemittanceNavigator';
import { ReportNavigator } from '../modules/report/ReportNavigator';
import { SendMoneyNavigator } from '../modules/sendmoney/SendMoneyNavigator';
import { VelmoraShopNavigator } from '../modules/velmorashop/VelmoraShopNavigator';
import type { Stacks } from '../navigation/routes';
import { useStore } from '../store/useStore';
import { DrawerNavigator } from './DrawerNavigator';

/** One route per feature, by which others open its screens. */
const featureRoutes = {
  HomeNavigator,
  KYCNavigator,
  SendMoneyNavigator,
  BuyloadNavigator,
  CashInNavigator,
  RemittanceNavigator,
  BillsPaymentNavigator,
  VelmoraShopNavigator,
  NetworkNavigator,
  MembersNavigator,
  InsuranceNavigator,
  DomesticNavigator,
  InternationalNavigator,
  HotelsNavigator: HotelNavigator,
  ReportNavigator,
  AccountSettingNavigator,
  AirBnbNavigator,
  HomeRegistrationNavigator,
  ...placeholderNavigators,
} satisfies Record<Exclude<keyof Stacks, 'LoginScreen' | 'RegistrationScreen'>, ComponentType>;

const Stack = createStackNavigator();

export function RootStackScreen() {
  const isLoggedOut = useStore(({ login }) => login.isLoggedIn === false);
  const slide = useTransition(DefaultScreenOptions);
  const modal = useTransition(TransitionModal);
  return (
    <Stack.Navigator
      screenOptions={{
        headerShown: false,
        headerBackTitle: '',
        cardStyle: { backgroundColor: 'transparent' },
      }}
    >
      {isLoggedOut ? (
        <>
          <Stack.Screen name="LoginScreen" component={LoginNavigator} />
          <Stack.Screen name="RegistrationScreen" component={SignupNavigation} options={slide} />
        </>
      ) : (
        <>
          <Stack.Screen name="TabsWithDrawer" component={DrawerNavigator} options={slide} />
          <Stack.Screen name="Validation" component={Validation} options={modal} />
          {Object.entries(featureRoutes).map(([name, feature]) => (
            <Stack.Screen key={name} name={name} component={feature} options={slide} />
          ))}
        </>
      )}
    </Stack.Navigator>
  );
}
