import { useState } from 'react';

import { AnimatedInputAccSetting } from '../../../../components/inputs/AnimatedInputAccSetting';
import { useOtp } from '../../../../components/useOtp';
import { useForm } from '../../../../forms/useForm';
import { useKept } from '../../../../forms/useKept';
import { NavigationService } from '../../../../navigation/NavigationService';
import { useParams } from '../../../../navigation/useParams';
import { isRefusal, useErrorHandler } from '../../../../store/reportError';
import { useRequest } from '../../../../store/useRequest';
import { required, validators } from '../../../../validators';
import { useActions } from '../../requests';
import type { CebuanaAnswer } from '../../requests/cebuana';
import type { SendMoneyRoutes } from '../../routes';
import { AnswerDialog } from './AnswerDialog';
import { ReleasePage } from './ReleasePage';

/** Releases a send that was left while it was held. */
export function CheckReference() {
  const { trackno = '' } = useParams<SendMoneyRoutes['CebuanaCheckReference']>();
  const { CheckReferenceResend, CheckReferenceVerify } = useActions();
  const handleError = useErrorHandler();
  const [hasSent, setHasSent] = useState(false);
  const form = useForm({ transactionNo: trackno, password: '' });
  const { transactionNo } = form.values;
  const rules = { transactionNo: required(transactionNo) };

  // Its number alone collects the money, and stands nowhere else: it comes back with the page.
  const [answer, setAnswer] = useKept<CebuanaAnswer | undefined>('answer', undefined);
  const release = useRequest(CheckReferenceVerify, {
    onReply: setAnswer,
    onDone: () => otp.clear(),
  });
  const sending = useRequest(CheckReferenceResend, {
    onReply: () => {
      setHasSent(true);
      otp.onSent();
    },
    onFailure: (error) => {
      handleError(error);
      // Without an answer, nothing is known to be wrong with the number.
      if (isRefusal(error)) form.empty();
    },
  });
  const otp = useOtp({
    startsOnReply: true,
    forget: release.clear,
    resend: () => form.passes(rules) && sending.ask(transactionNo),
    validate: (code) => release.ask(transactionNo, code),
  });

  return (
    <>
      <ReleasePage
        otp={otp}
        hasSent={hasSent || trackno !== ''}
        resendLabel={hasSent ? 'Resend OTP' : 'Send OTP'}
        isResending={sending.isBusy}
        trackno={transactionNo}
        form={form}
        rules={[rules]}
        request={release}
        onCancel={NavigationService.goBack}
      >
        <AnimatedInputAccSetting
          {...form.field('transactionNo')}
          label="Transaction Number"
          icon="hashtag"
          filter={validators.numberWithLetters}
        />
      </ReleasePage>
      <AnswerDialog
        answer={answer}
        onClose={() => NavigationService.navigate('TabNavigator')}
        onHide={() => {
          setAnswer(undefined);
          release.cancel();
          form.empty();
        }}
      />
    </>
  );
}
