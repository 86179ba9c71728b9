import { showAlert } from '../../platform/alert';
import { openPage } from '../../platform/openPage';

/** Opens the page on which a member pays. Browsers may keep back one that no tap asked for. */
export async function openPaymentPage(title: string, page: string) {
  if (!(await openPage(page))) offerPaymentPage(title, page);
}

/** For whoever is at something else by then. */
export const offerPaymentPage = (title: string, page: string) =>
  showAlert(title, 'Your payment page is ready.', [
    { text: 'Open', onPress: () => openPage(page) },
    { text: 'Close' },
  ]);
