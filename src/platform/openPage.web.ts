/** The new page gets no hold of the app's. */
export async function openPage(address: string): Promise<boolean> {
  const page = window.open(address, '_blank');
  if (page) page.opener = null;
  return page !== null;
}
