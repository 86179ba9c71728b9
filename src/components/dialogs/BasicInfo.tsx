import { CancelConfirmation, type CancelConfirmationProps } from './CancelConfirmation';

type BasicInfoProps = Pick<
  CancelConfirmationProps,
  'visible' | 'onClose' | 'title' | 'message' | 'children' | 'centerStyle'
>;

/** Reports a success or a notice; every way out is the same. */
export function BasicInfo(props: BasicInfoProps) {
  return <CancelConfirmation {...props} onHide={props.onClose} />;
}
