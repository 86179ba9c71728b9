import { useEffect, useEffectEvent } from 'react';

import { CancelConfirmation } from '../../../../components/dialogs/CancelConfirmation';
import { useActions } from '../../requests';
import type { CebuanaAnswer } from '../../requests/cebuana';

interface AnswerDialogProps {
  /** Without it, nothing is shown. */
  answer: CebuanaAnswer | undefined;
  onClose: () => void;
  /** the icon in the corner, where it leads elsewhere */
  onHide?: () => void;
}

/** Tells what the server has done with a send. */
export function AnswerDialog({ answer, onClose, onHide = onClose }: AnswerDialogProps) {
  const { fetchfund } = useActions();
  const onAnswer = useEffectEvent(fetchfund);
  useEffect(() => {
    if (answer) onAnswer();
  }, [answer]);
  return (
    <CancelConfirmation
      visible={answer !== undefined}
      title={answer?.about}
      message={answer?.message}
      onClose={onClose}
      onHide={onHide}
    />
  );
}
