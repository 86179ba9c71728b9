import type { AccountSettingRoutes } from '../modules/accountsetting/routes';
import type { AirBnbRoutes } from '../modules/airbnb/routes';
import type { BillsPaymentRoutes } from '../modules/billspayment/routes';
import type { CashInRoutes } from '../modules/cashin/routes';
import type { DomesticRoutes } from '../modules/domestic/routes';
import type { HomeRoutes } from '../modules/home/routes';
import type { HomeRegistrationRoutes } from '../modules/homeregistration/routes';
import type { HotelRoutes } from '../modules/hotel/routes';
import type { InsuranceRoutes } from '../modules/insurance/routes';
import type { InternationalRoutes } from '../modules/international/routes';
import type { KYCRoutes } from '../modules/kyc/routes';
import type { BuyloadRoutes } from '../modules/loading/routes';
import type { LoginRoutes } from '../modules/login/routes';
import type { MembersRoutes } from '../modules/members/routes';
import type { NetworkRoutes } from '../modules/network/routes';
import type { SignupRoutes } from '../modules/register/routes';
import type { RemittanceRoutes } from '../modules/remittance/routes';
import type { ReportRoutes } from '../modules/report/routes';
import type { SendMoneyRoutes } from '../modules/sendmoney/routes';
import type { VelmoraShopRoutes } from '../modules/velmorashop/routes';

/** What the standard header takes of any route's parameters, and all that many a route is opened with. */
export interface Plain {
  title?: string;
  backgroundColor?: string;
  /** what a receipt tells of that came when the member was elsewhere: Back leads there again */
  late?: string;
}

/** The features' stacks by their root routes, each with its own routes and their parameters. */
export interface Stacks {
  HomeNavigator: HomeRoutes;
  KYCNavigator: KYCRoutes;
  SendMoneyNavigator: SendMoneyRoutes;
  BuyloadNavigator: BuyloadRoutes;
  CashInNavigator: CashInRoutes;
  RemittanceNavigator: RemittanceRoutes;
  BillsPaymentNavigator: BillsPaymentRoutes;
  VelmoraShopNavigator: VelmoraShopRoutes;
  NetworkNavigator: NetworkRoutes;
  MembersNavigator: MembersRoutes;
  InsuranceNavigator: InsuranceRoutes;
  DomesticNavigator: DomesticRoutes;
  InternationalNavigator: InternationalRoutes;
  HotelsNavigator: HotelRoutes;
  ReportNavigator: ReportRoutes;
  AccountSettingNavigator: AccountSettingRoutes;
  AirBnbNavigator: AirBnbRoutes;
  HomeRegistrationNavigator: HomeRegistrationRoutes;
  LoginScreen: LoginRoutes;
  RegistrationScreen: SignupRoutes;
}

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
