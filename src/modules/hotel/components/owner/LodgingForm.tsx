import type { ComponentProps, ReactNode } from 'react';

import { PhotoField } from '../../../../components/inputs/PhotoField';
import { SheetScreen } from '../../../../components/SheetScreen';
import { StepButtons } from '../../../../components/StepButtons';
import { NavigationService } from '../../../../navigation/NavigationService';

interface LodgingFormProps {
  picture: Omit<ComponentProps<typeof PhotoField>, 'label'>;
  onSave: () => void;
  isSaving: boolean;
  /** Something of what it saves is still on its way. */
  isWaiting?: boolean;
  children: ReactNode;
}

/** What an owner tells of a property or a room, with its picture. "Cancel" leaves the hotels. */
export function LodgingForm({ picture, onSave, isSaving, isWaiting, children }: LodgingFormProps) {
  return (
    <SheetScreen
      isLocked={isSaving}
      foot={
        <StepButtons
          label="Save"
          isBusy={isSaving || isWaiting}
          onNext={onSave}
          onCancel={NavigationService.goBack}
        />
      }
    >
      <PhotoField {...picture} isFilled label="Upload Image" />
      {children}
    </SheetScreen>
  );
}
