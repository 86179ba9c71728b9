import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { fullName } from '../../api/fullName';
import { Colors } from '../../components/Colors';
import { DashedLine } from '../../components/DashedLine';
import { ReadOnlyField } from '../../components/ReadOnlyField';
import { SectionHeading } from '../../components/SectionHeading';
import { useForm } from '../../forms/useForm';
import type { Answer } from '../../store/request';
import { useRequest } from '../../store/useRequest';
import { dealerRegistration, registration, type Known } from './registration';
import { StepPage } from './StepPage';

/** Where a wizard goes when it has ended. */
export interface Ends {
  onCreated: (username: string) => void;
  /** Nobody knows whether the account was created. Its PIN and passwords have to be typed again. */
  onUnclear: () => void;
}

interface ReviewDetailsProps extends Ends {
  packageType: string;
  known: Known;
  /** as it is shown */
  mobile: string;
  submit: (form: ReturnType<typeof dealerRegistration>) => Answer<{ username: string }>;
  /** what only members are shown */
  children?: ReactNode;
}

/** Shows what was entered, and registers the account. */
export function ReviewDetails({
  packageType,
  known,
  mobile,
  submit,
  onCreated,
  onUnclear,
  children,
}: ReviewDetailsProps) {
  const { values } = useForm(registration);
  const submitting = useRequest(submit, {
    onReply: ({ username }) => onCreated(username),
    onUnclear,
  });
  const form = dealerRegistration(values, known);
  const { firstname, middlename, lastname, birthdate, address, email } = form;
  return (
    <StepPage
      isLast
      title={['Review ', 'details']}
      isBusy={submitting.isBusy}
      onNext={() => submitting.ask(form)}
    >
      <ReadOnlyField label="Package Type" value={packageType} />
      <SectionHeading title="User Information" />
      <ReadOnlyField label="Username" value={values.username} />
      <ReadOnlyField label="Full Name" value={fullName(firstname, middlename, lastname)} />
      {birthdate !== '' && <ReadOnlyField label="Birthdate" value={birthdate} />}
      {address !== '' && <ReadOnlyField label="Address" value={address} />}
      <ReadOnlyField label="Email Address" value={email} />
      <ReadOnlyField label="Mobile Number" value={mobile} />
      {children}
      <DashedLine dashColor={Colors.border4} dashLength={6} style={styles.line} />
    </StepPage>
  );
}

const styles = StyleSheet.create({ line: { marginTop: 30 } });
