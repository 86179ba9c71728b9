import { Colors } from '../../../../components/Colors';
import { SuccessPage } from '../../../../components/SuccessPage';
import { useParams } from '../../../../navigation/useParams';
import { useScreenBack } from '../../../../navigation/useScreenBack';
import { useWayOn } from '../../../../navigation/useWayOn';
import { navigate, type KYCRoutes } from '../../routes';

/** Says where the verification stands. */
export default function Processing() {
  const { status, remarks } = useParams<KYCRoutes['Processing']>();
  const [word, note] = outcome(status, remarks);
  const isRejected = status === 'REJECTED';

  const { leave } = useWayOn('TabsWithDrawer');
  const applyAgain = () => navigate('Activation', { rejected: true });
  useScreenBack(leave);

  return (
    <SuccessPage
      logo="velmora"
      color={Colors.colorPrimary}
      title={`Your application has been ${word}.`}
      note={note}
      picture={isRejected ? 'rejected' : 'processing'}
      isSober={isRejected}
      action="Tap the screen to continue"
      onPress={isRejected ? applyAgain : leave}
    />
  );
}

function outcome(status?: string, remarks?: string) {
  if (status === 'REJECTED') return ['rejected', remarks];
  if (status === 'APPROVED') return ['approved', 'We thank you!'];
  return ['submitted', "We're now in the process of reviewing your provided details."];
}
