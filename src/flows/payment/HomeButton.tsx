import { Button } from '../../components/Button';
import { useWayOn } from '../../navigation/useWayOn';

/** Leaves the page that tells of a filed or paid transaction. */
export function HomeButton({ label }: { label: string }) {
  const { late, leave } = useWayOn('TabsWithDrawer');
  return <Button label={late ? 'Go back' : label} onPress={leave} />;
}
