import { useErrorHandler } from '../../../../store/reportError';
import { isOutcomeUnknown, type Answer } from '../../../../store/request';
import { useRequest } from '../../../../store/useRequest';

interface Saving<Reply> {
  /** the name of what is saved */
  about: string;
  onReply: (reply: Reply) => void;
  /** Shows what is stored: nobody knows whether that is what was typed, or what was there before. */
  onUnclear: () => void;
}

/** Saves a property or a room. */
export function useSaving<Args extends unknown[], Reply>(
  request: (...args: Args) => Answer<Reply>,
  { about, onReply, onUnclear }: Saving<Reply>,
) {
  const handleError = useErrorHandler();
  return useRequest(request, {
    about,
    onReply,
    onFailure(error) {
      handleError(error);
      if (isOutcomeUnknown(error)) onUnclear();
    },
  });
}
