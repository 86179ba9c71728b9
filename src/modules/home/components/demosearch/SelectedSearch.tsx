import { Colors } from '../../../../components/Colors';
import { FloatingBackButton } from '../../../../components/FloatingBackButton';
import { FocusAwareStatusBar } from '../../../../components/FocusAwareStatusBar';
import { SheetScreen } from '../../../../components/SheetScreen';
import { useParams } from '../../../../navigation/useParams';
import { isLodging, type DemoRow } from './demoData';
import { SelectedHotel } from './SelectedHotel';
import { SelectedTravel } from './SelectedTravel';

/** All about a picked search result. */
export default function SelectedSearch() {
  const { selected } = useParams<{ selected: DemoRow }>();
  return (
    <SheetScreen color={Colors.white} contentStyle={{ paddingTop: 0, paddingHorizontal: 0 }}>
      <FocusAwareStatusBar barStyle="dark-content" backgroundColor={Colors.white} />
      <FloatingBackButton />
      {selected &&
        (isLodging(selected) ? (
          <SelectedHotel selected={selected} />
        ) : (
          <SelectedTravel selected={selected} />
        ))}
    </SheetScreen>
  );
}
