import { Asset } from 'expo-asset';
import { useState } from 'react';
import { Text } from 'react-native';

import { Button } from '../src/components/Button';
import { BasicInfo } from '../src/components/dialogs/BasicInfo';
import { CancelConfirmation } from '../src/components/dialogs/CancelConfirmation';
import { CodeDialog } from '../src/components/dialogs/CodeDialog';
import { DialogCard } from '../src/components/dialogs/DialogCard';
import { ImageViewer } from '../src/components/dialogs/ImageViewer';
import { transactionOTP as TransactionOTP } from '../src/flows/payment/transactionOTP';
import { InputField } from '../src/components/inputs/InputField';
import { useCountdown } from '../src/components/useCountdown';
import { showAlert } from '../src/platform/alert';
import { SpecimenPage } from './Specimen';

const picture = Asset.fromModule(require('../src/assets/images/registration/verify_email.png')).uri;

const names = [
  'Notice',
  'Question',
  'Notice with an icon',
  'Code',
  'Refused code',
  'Checked code',
  'Code with Cancel',
  'Step',
  'Picture',
  'Alert',
];

export function DialogsPage() {
  const [shown, setShown] = useState('');
  const [code, setCode] = useState('');
  const countdown = useCountdown();
  const close = () => setShown('');
  const otp = {
    value: code,
    onChangetext: setCode,
    counter: countdown.seconds,
    resend: countdown.start,
    onSubmit: close,
    onClose: close,
  };

  return (
    <SpecimenPage>
      {names.map((name) => (
        <Button key={name} label={name} onPress={() => (name === 'Alert' ? alert() : setShown(name))} />
      ))}
      <BasicInfo
        visible={shown === 'Notice'}
        message="Transaction password successfully changed!"
        onClose={close}
      />
      <CancelConfirmation
        visible={shown === 'Question'}
        message="Are you sure you want to cancel?"
        onClose={() => setShown('Notice')}
        onReturn={close}
      />
      <CancelConfirmation visible={shown === 'Notice with an icon'} onHide={close} onClose={close} />
      <TransactionOTP {...otp} visible={shown === 'Code'} />
      <TransactionOTP
        {...otp}
        visible={shown === 'Refused code'}
        validateOTPResponse={{ isLoad: false, error: { message: 'Invalid' } }}
        error="Please try again."
      />
      <TransactionOTP
        {...otp}
        visible={shown === 'Checked code'}
        validateOTPResponse={{ isLoad: true, error: {} }}
      />
      <CodeDialog
        {...otp}
        visible={shown === 'Code with Cancel'}
        title="OTP Verification"
        message={
          <>
            {"We'll send a verification code to your "}
            <Text style={{ fontFamily: 'Poppins-Bold' }}>email address</Text>
            {' to confirm changes.'}
          </>
        }
        submitLabel="Submit"
        isSent={countdown.seconds > 0}
        hasCancel
      />
      <DialogCard
        visible={shown === 'Step'}
        isStep
        title="Passwords"
        onBack={close}
        onStepBack={close}
        foot={<Button label="Next" onPress={close} />}
      >
        {['Login Password', 'Confirm Login Password', 'Transaction Password'].map((label) => (
          <InputField key={label} label={label} hasPassword style={{ width: '100%' }} />
        ))}
      </DialogCard>
      <ImageViewer visible={shown === 'Picture'} image={picture} onClose={close} />
    </SpecimenPage>
  );
}

function alert() {
  const buttons = [{ text: 'Cancel' }, { text: 'Okay' }];
  showAlert('Sign Out?', 'Do you want to sign out?', buttons, { cancelable: false });
}
