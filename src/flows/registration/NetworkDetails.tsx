import type { ReactNode } from 'react';

import { memberCodeField } from '../../components/inputs/codeField';
import { useForm } from '../../forms/useForm';
import { required } from '../../validators';
import { FormPage } from './FormPage';
import { PlacementRadios } from './PlacementRadios';
import { registration } from './registration';
import type { Leading } from './usePart';

interface NetworkDetailsProps extends Leading {
  /** helps to find a place */
  children?: ReactNode;
}

/** Asks where in the network the new member will stand. */
export function NetworkDetails({ children, ...leading }: NetworkDetailsProps) {
  const { field } = useForm(registration);
  return (
    <FormPage
      {...leading}
      title={['Input your\n', 'network', ' details']}
      fields={{
        directReferral: { ...memberCodeField, label: 'Direct Referral RC' },
        placement: { ...memberCodeField, label: 'Placement' },
      }}
      rules={({ position }) => ({ position: required(position) })}
    >
      <PlacementRadios {...field('position')} />
      {children}
    </FormPage>
  );
}
