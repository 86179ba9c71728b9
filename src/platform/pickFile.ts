import { getDocumentAsync } from 'expo-document-picker';

/** Lets the member choose a file; a picker that fails is like one that was closed. */
export async function pickFile(): Promise<{ name: string; uri: string } | undefined> {
  const picked = await getDocumentAsync().catch(() => undefined);
  return picked?.assets?.[0];
}
