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

declare module '../navigation/routes' {
  /** Each with its own routes and their parameters. */
  interface Stacks {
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
}
