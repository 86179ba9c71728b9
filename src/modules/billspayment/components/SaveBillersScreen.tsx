import { SheetScreen } from '../../../components/SheetScreen';
import { useOwnRecords } from '../useOwnRecords';
import { SavedBillers } from './SavedBillers';

export default function SaveBillersScreen() {
  const { saved } = useOwnRecords();
  return (
    <SheetScreen heading="Save Billers">
      <SavedBillers billers={saved} />
    </SheetScreen>
  );
}
