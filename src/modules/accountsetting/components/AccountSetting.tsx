import { StyleSheet } from 'react-native';

import { SheetScreen } from '../../../components/SheetScreen';
import { to } from '../routes';
import { AccountTop } from './AccountTop';
import { ServiceItem } from './ServiceItem';

/** Offers what a member can change of the account. */
export default function AccountSetting() {
  return (
    <SheetScreen
      top={<AccountTop picture="accset1" text="Configure or update your account." />}
      contentStyle={styles.rows}
    >
      <ServiceItem name="Email Address" route={to('ChangeEmail')} />
      <ServiceItem name="Mobile Number" route={to('ChangeMobile')} />
      <ServiceItem name="Transaction Password" route={to('ChangeTranspass')} />
      <ServiceItem name="Login Password" route={to('ChangeLoginpass')} />
    </SheetScreen>
  );
}

const styles = StyleSheet.create({ rows: { gap: 12 } });
