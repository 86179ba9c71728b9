import type { ReactNode } from 'react';

import type { PictureKey } from '../../components/ImgResource';
import { useForm } from '../../components/inputs/useForm';
import { SheetScreen } from '../../components/SheetScreen';
import { required, validators } from '../../validators';
import { PartnerHeading } from './PartnerHeading';
import { SearchRow } from './SearchRow';

interface ReferenceSearchProps {
  heading: string;
  logo: PictureKey;
  label?: string;
  onSearch: (reference: string) => void;
  isSearching: boolean;
  /** the server's refusal, told under the field */
  refusal?: string;
  /** what was found */
  children?: ReactNode;
  foot?: ReactNode;
}

/** Looks up by its number what somebody brings to the counter. */
export function ReferenceSearch({
  heading,
  logo,
  label = 'Reference Number',
  onSearch,
  isSearching,
  refusal,
  children,
  foot,
}: ReferenceSearchProps) {
  const { values, field, passes } = useForm({ refNo: '' });
  return (
    <SheetScreen foot={foot}>
      <PartnerHeading title={heading} logo={logo} />
      <SearchRow
        {...field('refNo')}
        label={label}
        icon="hashtag"
        filter={validators.numberWithLetters}
        onSearch={() => passes({ refNo: required(values.refNo) }) && onSearch(values.refNo)}
        isSearching={isSearching}
        answer={refusal}
      />
      {children}
    </SheetScreen>
  );
}
