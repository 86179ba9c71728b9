/** Phones send nothing again by themselves: on Android, `plugins/SentOnce.kt` sees to it. */
export const send = (address: string, request: RequestInit, _isForGood?: boolean) => fetch(address, request);
