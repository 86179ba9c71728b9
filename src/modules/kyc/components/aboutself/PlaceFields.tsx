import { FloatingDropdown } from '../../../../components/inputs/FloatingDropdown';
import { useForm } from '../../../../forms/useForm';
import { details, type Details } from '../../application';
import { addressData } from '../../places/addressData';
import { townCode, townsOf } from '../../places/placeCodes';

type PlaceName = 'bprovince' | 'bcity' | 'bbrgy' | 'addressProvince' | 'addressCity' | 'addressBrgy';

interface PlaceFieldsProps {
  names: readonly [province: PlaceName, town: PlaceName, barangay: PlaceName];
  /** A place without a label isn't asked for. */
  labels: readonly string[];
  /** what follows from a town */
  withTown?: (town: string) => Partial<Details>;
}

/** Leads from a province to its towns, and on to their barangays. */
export function PlaceFields({ names, labels, withTown }: PlaceFieldsProps) {
  const { values, field, set } = useForm(details);
  const [province, town, barangay] = names;
  const levels = [
    {
      name: province,
      places: addressData.provinces,
      pick: (name: string) => ({ [province]: name, [town]: '', [barangay]: '' }),
    },
    {
      name: town,
      places: townsOf(values[province]),
      disabled: !values[province],
      pick: (name: string) => ({ [town]: name, [barangay]: '', ...withTown?.(name) }),
    },
    {
      name: barangay,
      places: addressData.getBarangayByMun(townCode(values[province], values[town]) || ''),
      disabled: !values[town],
      pick: (name: string) => ({ [barangay]: name }),
    },
  ];
  return levels.map(
    ({ name, places, disabled, pick }, index) =>
      labels[index] && (
        <FloatingDropdown
          key={name}
          {...field(name)}
          label={labels[index]}
          options={places.map((place) => place.name)}
          hasSearch
          disabled={disabled}
          onChangeText={(picked) => set(pick(picked))}
        />
      ),
  );
}
