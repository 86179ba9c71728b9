import { tabStorage } from './tabStorage';

/** The new page gets no hold of the app's, nor its tab the copy of the session with which browsers open it. */
export async function openPage(address: string): Promise<boolean> {
  const page = window.open('', '_blank');
  if (!page) return false;
  if (tabStorage) page.sessionStorage.clear();
  page.opener = null;
  page.location.replace(address);
  return true;
}
