import type { Body } from '../calls';
import { sendCode, takeCode } from '../codes';
import { Refusal } from '../Refusal';
import { forMember, ok } from '../rest';
import type { Service } from '../Service';
import { type World, perWorld } from '../World';
import { checkUploaded } from './uploads';

/** What a member must tell; a picture or a place's code may be missing. */
const application = [
  ...['fname', 'mname', 'lname', 'mobile', 'emailAdd', 'regcode'],
  ...['idNumber', 'nationality', 'civilStatus', 'bdate'],
  ...['idName', 'kycLevel', 'idType', 'id_attachment', 'selfie_attachment'],
  ...['bprovince', 'bcity', 'bbrgy'],
  ...['addressProvince', 'addressCity', 'addressBrgy', 'addressZip', 'address'],
  ...['employmentType', 'role', 'employer', 'natureOfWork'],
] as const;

/** The retailer's, which waits for its review. */
export const earlierApplication = {
  idName: 'Passport',
  idNumber: 'N04-12-345678',
  nationality: 'Philippines',
  civilStatus: 'Married',
  bdate: '1988-03-02',
  bprovince: 'Davao de Oro',
  bcity: 'COMPOSTELA',
  bbrgy: '',
  addressProvince: 'BASILAN',
  addressCity: 'CITY OF ISABELA',
  addressBrgy: 'Aguada',
  addressZip: '7300',
  address: '12 Strong Boulevard',
  employmentType: 'Regular',
  role: 'Owner',
  employer: 'Peña Trading',
  natureOfWork: 'Sales and Services',
};

interface Review extends Body {
  remarks?: string;
}

/** The members' last applications, and what was said of them. */
const applications = perWorld(() => new Map<string, Review>([['VLM2051938', earlierApplication]]));

export const identity: Service = {
  routes: {
    'GET /users/kyc/:regcode': forMember(['regcode'], ({ world, member, fields }) => {
      if (fields.regcode !== member.regcode) throw new Refusal('Not allowed', 403);
      const { status, level } = member.kyc;
      if (!status) return { code: 404, message: 'Not found' };
      return ok({ ...applications(world).get(member.regcode), status, kycLevel: level });
    }),
    'POST /users/kyc-create': forMember(application, ({ world, member, fields, body }) => {
      if (fields.regcode !== member.regcode) throw new Refusal('Not allowed', 403);
      checkUploaded(world, fields.id_attachment);
      if (fields.selfie_attachment) checkUploaded(world, fields.selfie_attachment);
      applications(world).set(member.regcode, body);
      member.kyc = { status: 'PENDING', level: fields.kycLevel };
      return { code: 201, message: 'Created' };
    }),
    'GET /identifications/get': forMember([], () =>
      ok({
        identifications: ['Passport', 'National ID', 'UMID'].map((name, index) => ({ id: index + 1, name })),
      }),
    ),

    'POST /otp-number/request': forMember(['requestType'], ({ world, member }) => {
      sendCode(world, 'account change', member, member.mobile);
      return ok({});
    }),
    'POST /account/update': forMember(['otpNumber'], ({ world, member, fields, body }) => {
      takeCode(world, 'account change', member, fields.otpNumber);
      if (typeof body.email === 'string') member.email = body.email;
      return ok({});
    }),
    'POST /password/update': forMember(['otpNumber', 'password'], ({ world, member, fields }) => {
      takeCode(world, 'account change', member, fields.otpNumber);
      member.password = fields.password;
      return ok({ user: { accounts: [{ regcode: member.regcode, username: member.username }] } });
    }),
  },
};

/** Decides about a member's application, as the network's staff would. */
export function review(world: World, { username, status, remarks }: Body) {
  const member = world.members.find((each) => each.username === username);
  if (!member) throw new Refusal('Member not found');
  member.kyc = { status: String(status), level: status === 'APPROVED' ? 'FULLY' : member.kyc.level };
  applications(world).set(member.regcode, {
    ...applications(world).get(member.regcode),
    remarks: String(remarks ?? ''),
  });
}
