import { StyleSheet, Text } from 'react-native';

import { shown } from '../../api/answers';
import { fullName } from '../../api/fullName';
import { Colors } from '../../components/Colors';
import { Medium } from '../../components/letters';
import { RecordCard } from '../../components/RecordCard';
import { TextLink } from '../../components/TextLink';
import type { FiledRequest } from './filedRequests';

interface FiledCardProps {
  request: FiledRequest;
  isPending: boolean;
  /** for requests that wait for an approval */
  onCheck?: () => void;
}

/** A transfer or a request as the server tells it: nothing is written in another way. */
export function FiledCard({ request, isPending, onCheck }: FiledCardProps) {
  const { trackingNumber, status, currency, amount, createdDate } = request;
  const isOver = isPending && status !== 'ONGOING';
  const names = onCheck
    ? [request.sender, request.beneficiary].map((one) => fullName(one?.fname, one?.lname))
    : [request.sender_name, request.beneficiary_name];
  return (
    <RecordCard
      title={shown(trackingNumber)}
      badge={<Text style={[styles.badge, isOver && styles.overBadge]}>{onCheck ? 'PENDING' : status}</Text>}
      rows={[
        ['Sender ', names[0]],
        ['Beneficiary ', names[1]],
        ['Currency ', currency],
        ['Amount ', amount],
        ...(onCheck ? [] : [['Transaction Date ', createdDate] as const]),
      ]}
    >
      {onCheck && <TextLink onPress={onCheck}>Check Status</TextLink>}
    </RecordCard>
  );
}

const styles = StyleSheet.create({
  badge: {
    paddingVertical: 2,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderStyle: 'dotted',
    borderColor: Colors.colorPrimary,
    borderRadius: 6,
    ...Medium.note,
    color: Colors.colorPrimary,
    backgroundColor: Colors.colorPrimary2,
  },
  overBadge: { borderColor: Colors.green02, color: Colors.green02, backgroundColor: '#E3F6F1' },
});
