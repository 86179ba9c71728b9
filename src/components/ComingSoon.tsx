import { PictureNotice } from './PictureNotice';
import { SheetScreen } from './SheetScreen';

/** Stands in for the screens of a service that is not offered yet. */
export default function ComingSoon() {
  return (
    <SheetScreen>
      <PictureNotice picture="update" text="This service will be available soon." />
    </SheetScreen>
  );
}
