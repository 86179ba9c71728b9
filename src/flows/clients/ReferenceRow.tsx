import type { PictureKey } from '../../components/ImgResource';
import { useForm } from '../../forms/useForm';
import type { Question } from '../../store/useRequest';
import { required, validators } from '../../validators';
import { PartnerHeading } from './PartnerHeading';
import { SearchRow } from './SearchRow';

export interface ReferenceRowProps {
  heading: string;
  logo: PictureKey;
  label?: string;
  onSearch: (reference: string) => void;
  /** `useRequest(…, { showsRefusal: true })`: the row tells it */
  search: Pick<Question, 'isBusy' | 'refusal' | 'cancel'>;
}

/** The head of a screen that begins with a look-up by number. */
export function ReferenceRow({
  heading,
  logo,
  label = 'Reference Number',
  onSearch,
  search,
}: ReferenceRowProps) {
  const { values, field, passes } = useForm({ refNo: '' });
  return (
    <>
      <PartnerHeading title={heading} logo={logo} />
      <SearchRow
        {...field('refNo')}
        label={label}
        icon="hashtag"
        filter={validators.numberWithLetters}
        onSearch={() => passes({ refNo: required(values.refNo) }) && onSearch(values.refNo)}
        search={search}
        answer={search.refusal?.message}
      />
    </>
  );
}
