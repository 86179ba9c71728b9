import { signer } from '../../../api/signature';
import { maybe, read, record, rows, text, words, type Answered } from '../../../api/answers';
import { path } from '../../../api/path';
import type { RequestError } from '../../../api/RequestError';
import { RestApi } from '../../../api/RestApi';
import { accepted, get, post } from '../../../api/transports';
import { uploadPicture } from '../../../api/upload';
import { serverAddress } from '../../../AppConfig';
import type { DeedName } from '../../../store/deedName';
import { request } from '../../../store/request';
import type { SessionRecord } from '../../../store/session';
import type { Capture, Details, PlaceCodes } from '../application';
import { to } from '../routes';
import * as types from '../types';

/** How far the verification is, and what the last application said, with which the next one begins. */
const kycStatus = {
  /** PENDING, APPROVED or REJECTED; none before the first application */
  status: maybe(text),
  remarks: maybe(text),
  kycLevel: maybe(text),
  idName: words,
  idNumber: words,
  nationality: words,
  civilStatus: words,
  bdate: words,
  bprovince: words,
  bcity: words,
  bbrgy: words,
  addressProvince: words,
  addressCity: words,
  addressBrgy: words,
  addressZip: words,
  address: words,
  employmentType: words,
  role: words,
  employer: words,
  natureOfWork: words,
};

type KycStatus = Partial<Answered<typeof kycStatus>>;

const application: DeedName = { service: 'Identity Verification' };

/** Proving who the member is. */
export const verification = {
  kycdetails: request({
    types: types.GET_USER_DETAILS,
    slot: 'kycdetails',
    errorResets: [types.RESET_ERROR],
    fields: () => ({ regcode: signer().regcode }),
    via: ({ regcode }) =>
      statusOf(regcode).catch((error: RequestError): KycStatus => {
        // Who has never applied isn't known there.
        if (Number(error.code) === 404) return {};
        throw error;
      }),
    tellsOf: () => [{ deed: application, is: 'off' }],
  }),

  upload: request({
    types: types.UPLOADING,
    slot: 'upload',
    startsFresh: true,
    resets: [types.RESET_ERROR],
    fields: (photo: string) => ({ photo }),
    via: ({ photo }: { photo: string }) => uploadPicture('/src/upload/v2-kyc', photo, ['url'], 'image.png'),
    keep: (stored) => stored.url,
  }),

  uploadSelfie: request({
    types: types.UPLOADING_SELFIE,
    fields: (photo: string) => ({ photo }),
    via: ({ photo }: { photo: string }) => uploadPicture('/src/upload', photo, ['filename'], 'selfieId.png'),
    keep: (stored) => `${serverAddress()}/src/files/${stored.filename}`,
  }),

  apply: request({
    types: types.APPLY,
    fields: (details: Details, places: PlaceCodes, capture: Capture, member: SessionRecord) => {
      const { fname, mname, lname, idNumber, nationality, civilStatus, bdate, ...more } = details;
      const { idName: __, bprovince, bcity, bbrgy, birthCityCode: _, ...address } = more;
      const { addressProvince, addressCity, addressBrgy, addressZip, address: street, ...others } = address;
      return {
        fname,
        mname,
        lname,
        mobile: member.MOBILE ?? '',
        emailAdd: member.EMAIL ?? '',
        regcode: member.REGCODE ?? '',
        idNumber,
        nationality,
        civilStatus,
        bdate,
        ...capture,
        id_attachment: capture.idType ?? '',
        selfie_attachment: capture.selfieId ?? '',
        bprovince,
        bcity,
        bbrgy,
        birthProvinceCode: places.birthProvinceCode,
        birthCityCode: places.birthCityCode,
        addressProvince,
        addressCity,
        addressBrgy,
        addressZip,
        address: street,
        addressProvinceCode: places.addressProvinceCode,
        addressCityCode: places.addressCityCode,
        // the work, and whatever else is asked
        ...others,
      };
    },
    via: post('/users/kyc-create', {}),
    keep: (_, application) => ({ status: 'PENDING', ...application }),
    // The page may lie open beneath, with what became of the last application.
    done: () => to('Processing', { status: 'PENDING' }),
    deed: () => application,
    unclear: {
      message:
        'We could not confirm whether your application arrived. ' +
        'Please look at your verification status before you apply again.',
      look: { label: 'View Status', route: ['Validation', { isStatusAsked: true }] },
    },
  }),

  getIDs: request({
    types: types.GET_IDS,
    slot: 'identification',
    resets: [types.RESET_ERROR],
    fields: () => ({}),
    via: get('/identifications/get', { data: maybe(record({ identifications: rows({ name: text }) })) }),
    keep: (reply) => reply.data?.identifications ?? [],
  }),
};

/** An answer that says nothing is one, too: it is that of who has never applied. */
async function statusOf(regcode: string): Promise<KycStatus> {
  const reply = accepted(await RestApi.callGet(path`/users/kyc/${regcode}`));
  return read(record({ data: maybe(record(kycStatus)) }), reply ?? {}).data ?? {};
}
