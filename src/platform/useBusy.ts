/** What a button needs that does nothing for now. */
export const useBusy = (isBusy: boolean) => ({ 'aria-disabled': isBusy || undefined });
