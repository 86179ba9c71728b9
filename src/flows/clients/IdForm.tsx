import type { ReactNode } from 'react';

import type { ServerActionReply } from '../../api/Request';
import { AnimatedInput } from '../../components/inputs/AnimatedInput';
import { AnimatedInputDate } from '../../components/inputs/AnimatedInputDate';
import { PhotoField } from '../../components/inputs/PhotoField';
import { photoPasses } from '../../components/inputs/photoPasses';
import { SheetScreen } from '../../components/SheetScreen';
import { StepButtons } from '../../components/StepButtons';
import { useForm } from '../../forms/useForm';
import { notPast } from '../../manila';
import type { PickedPicture } from '../../platform/pickPicture';
import type { Answer } from '../../store/request';
import { useRequest } from '../../store/useRequest';
import { required, type Rule } from '../../validators';
import type { IdType, NewId } from './idRequests';
import { listed, RowDropdown } from './RowDropdown';
import { reloadMissing, useChoices } from '../useChoices';

export interface IdFormProps<Reply> {
  heading?: string;
  /** above the fields */
  top?: ReactNode;
  /** where the form lies, if not on a screen of its own */
  frame?: (fields: ReactNode, buttons: ReactNode) => ReactNode;
  fetchTypes: () => Answer<ServerActionReply<{ T_DATA?: IdType[] }>>;
  /** the kind of ID that the flow takes, if not any */
  only?: IdType['idtype'];
  typeLabel?: string;
  typePlaceholder?: string;
  /** why the flow doesn't take an ID of this type, if so */
  refuseType?: (type: IdType) => Rule;
  expiryLabel?: string;
  photoLabel?: string;
  /** fields of the flow's own, with its check of them: all messages show at one press */
  children?: ReactNode;
  passes?: () => boolean;
  /** empties them when the ID is registered, or may be */
  onDone?: () => void;
  buttonLabel: string;
  register: (id: NewId) => Answer<Reply>;
  /** The form is empty again by then. */
  onRegistered?: (reply: Reply) => void;
  /** in its place, where the request tells it */
  onTold?: () => void;
  onCancel: () => void;
}

/** Registers an identity document with its picture. */
export function IdForm<Reply>({
  heading,
  top,
  frame,
  fetchTypes,
  only,
  typeLabel = 'ID Type',
  typePlaceholder = 'Please select ID Type',
  refuseType,
  expiryLabel = 'Expire Date',
  photoLabel = 'Upload Image of Id',
  children,
  passes = () => true,
  onDone,
  buttonLabel,
  register,
  onRegistered,
  onTold,
  onCancel,
}: IdFormProps<Reply>) {
  const types = useChoices(fetchTypes, ({ data }) => data.T_DATA);
  const offered = types.options.filter(({ idtype }) => !only || idtype === only);

  const form = useForm(blank);
  const { number, expiry, photo } = form.values;
  const type = listed(offered, form.values.type);

  const registration = useRequest(register, {
    onDone: () => {
      form.empty();
      onDone?.();
    },
    onReply: onRegistered,
    onTold,
  });

  function submit() {
    reloadMissing(types);
    const isRight = form.passes({
      type: [required(type), type && refuseType?.(type)],
      number: required(number),
      expiry: [required(expiry), notPast(expiry)],
      photo: required(photo),
    });
    const rest = [passes(), photoPasses(photo)];
    if (isRight && rest.every(Boolean) && type && expiry && photo) {
      registration.ask({ type, number, expiry, picture: photo.uri });
    }
  }

  const sheet = (fields: ReactNode, buttons: ReactNode) => (
    <SheetScreen heading={heading} foot={buttons}>
      {fields}
    </SheetScreen>
  );
  return (frame ?? sheet)(
    <>
      {top}
      <RowDropdown
        {...form.field('type')}
        label={typeLabel}
        icon="ic_client"
        placeholder={typePlaceholder}
        {...types}
        options={offered}
      />
      <AnimatedInput {...form.field('number')} label="ID Number" icon="hashtag" />
      <AnimatedInputDate
        {...form.field('expiry')}
        label={expiryLabel}
        icon="date_icon"
        format="YYYY/MM/DD"
        minimumDate="today"
      />
      {children}
      <PhotoField {...form.field('photo')} label={photoLabel} />
    </>,
    <StepButtons label={buttonLabel} isBusy={registration.isBusy} onNext={submit} onCancel={onCancel} />,
  );
}

const blank = {
  type: undefined as IdType | undefined,
  number: '',
  expiry: undefined as Date | undefined,
  photo: undefined as PickedPicture | undefined,
};
