import { useEffect, useEffectEvent } from 'react';

import { CancelConfirmation } from '../../../../components/dialogs/CancelConfirmation';
import { NavigationService } from '../../../../navigation/NavigationService';
import { useParams } from '../../../../navigation/useParams';
import { useActions } from '../../requests';
import type { SendMoneyRoutes } from '../../routes';

interface AnswerDialogProps {
  onClose: () => void;
  /** the icon in the corner, where it leads elsewhere */
  onHide?: () => void;
}

/** Tells what the server has done with a send, when the screen was opened with its answer. */
export function AnswerDialog({ onClose, onHide = onClose }: AnswerDialogProps) {
  const { answer } = useParams<SendMoneyRoutes['CebuanaCheckReference']>();

  const { fetchfund } = useActions();
  const onAnswer = useEffectEvent(fetchfund);
  useEffect(() => {
    if (answer) onAnswer();
  }, [answer]);

  const forgetting = (leave: () => void) => () => {
    NavigationService.setParams({ answer: undefined });
    leave();
  };
  return (
    <CancelConfirmation
      visible={answer !== undefined}
      message={answer}
      onClose={forgetting(onClose)}
      onHide={forgetting(onHide)}
    />
  );
}
