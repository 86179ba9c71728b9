import type { ReactNode } from 'react';

import { SheetScreen } from '../../components/SheetScreen';
import { ReferenceRow, type ReferenceRowProps } from './ReferenceRow';

interface ReferenceSearchProps extends ReferenceRowProps {
  /** what was found */
  children?: ReactNode;
  foot?: ReactNode;
}

/** Looks up by its number what somebody brings to the counter. */
export function ReferenceSearch({ children, foot, ...row }: ReferenceSearchProps) {
  return (
    <SheetScreen foot={foot}>
      <ReferenceRow {...row} />
      {children}
    </SheetScreen>
  );
}
