/** A browser keeps the page open behind another. */
export const useReopening = () => undefined;
export const recallPlace = async () => false;
