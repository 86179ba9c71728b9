import { AppConfig } from '../../../AppConfig';
import { WebPage } from '../../../components/WebPage';

/** The network's announcements, as its reports server shows them. */
export default function Announcement() {
  return <WebPage title="Announcement" address={`${AppConfig.urlreports}/portal/announcements/QRX`} />;
}
