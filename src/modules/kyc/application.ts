import { shown } from '../../api/answers';
import type { Form } from '../../forms/Form';
import type { Moment } from '../../manila';
import { draft } from '../../store/draft';
import type { SessionRecord } from '../../store/session';

/** What an application tells of the member, beside the pictures. */
export const details = draft({
  fname: '',
  mname: '',
  lname: '',
  /** the kind of ID that has the number */
  idName: '',
  idNumber: '',
  nationality: '',
  civilStatus: '',
  /** A stored date stays the text that it is until another one is picked. */
  bdate: undefined as Moment | undefined,
  bprovince: '',
  bcity: '',
  /** only of one that was picked for this application */
  birthCityCode: '',
  bbrgy: '',
  addressProvince: '',
  addressCity: '',
  addressBrgy: '',
  addressZip: '',
  address: '',
  employmentType: '',
  role: '',
  employer: '',
  natureOfWork: '',
});

export type Details = typeof details.initial;

/** Begins an application with what the last one said, unless one is begun already. */
export function begin(
  application: Form<Details>,
  last: object,
  { FIRSTNAME, MIDDLENAME, LASTNAME }: SessionRecord,
) {
  const { values, set } = application;
  if (Object.values(values).some(Boolean)) return;
  const told = Object.entries(last).filter(([name, value]) => name in values && value);
  set({
    ...Object.fromEntries(told),
    fname: shown(FIRSTNAME),
    mname: shown(MIDDLENAME),
    lname: shown(LASTNAME),
  });
}

/** What the cameras have gathered. */
export interface Capture {
  idName?: string;
  /** "SEMI" if the member's names stand on the ID, else "BASIC" */
  kycLevel?: string;
  /** the addresses of the pictures */
  idType?: string;
  selfieId?: string;
}

/** The places' codes, where they are known. */
export interface PlaceCodes {
  birthProvinceCode: string | false;
  birthCityCode?: string;
  addressProvinceCode: string | false;
  addressCityCode: string | false;
}
