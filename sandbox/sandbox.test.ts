import { sandboxDocuments } from '../src/api/documents.sandbox';
import { formEncode } from '../src/api/formEncode';
import { setSigner, signature, signedWithPair, signedWithPassword, signer } from '../src/api/signature';
import { digestOf, paymentPage } from '../src/modules/cashin/dragonpay';
import { startSandbox } from './server';

let sandbox: Awaited<ReturnType<typeof startSandbox>>;
beforeAll(async () => {
  sandbox = await startSandbox({ port: 0 });
});
afterAll(() => sandbox.close());
beforeEach(() => control('reset', {}));

async function ask(path: string, body?: object, type = 'application/json') {
  const response = await fetch(sandbox.url + path, {
    method: body ? 'POST' : 'GET',
    headers: {
      Authorization: 'Basic x',
      'Content-Type': type,
      regcode: signer().regcode,
      skt: signer().session,
    },
    body: body && (type === 'application/json' ? JSON.stringify(body) : formEncode(body)),
  });
  return { status: response.status, body: await response.json() };
}

const control = async (path: string, body?: object) => (await ask(`/sandbox/${path}`, body)).body;
const lastCode = async () => (await control('messages')).at(-1).code;

async function act(actionId: string, fields: object) {
  const request = {
    actionId,
    dev_id: 'phone',
    ip_address: '127.0.0.1',
    regcode: signer().regcode,
    ...fields,
  };
  return (await ask(`/webportal?op=pa/${actionId}`, request, 'application/x-www-form-urlencoded')).body;
}

async function openAs(username: string) {
  const { REGCODE, SYSTEM_KEY_TOKEN } = await control('session', { username });
  setSigner({ regcode: REGCODE, session: SYSTEM_KEY_TOKEN.token, mobile: '' });
}

const balance = async () => (await ask('/user/details')).body.wallets[0].balance;

it('signs in with password and code, and knows no session before', async () => {
  const credentials = { username: 'retailer', password: 'Velmora#2026', platform: 'key', device_id: 'phone' };
  expect(await ask('/user/login', { ...credentials, password: 'wrong' })).toMatchObject({ status: 400 });
  const { data } = (await ask('/user/login', credentials)).body;
  const regcode = data.REGCODE;
  setSigner({ regcode, session: data.SYSTEM_KEY_TOKEN.token, mobile: '' });
  const device = { regcode, ip: '' };
  expect(await ask('/user-2fa/validate_login_otp', device)).toMatchObject({ body: { code: 401 } });
  expect(await ask('/user/details')).toMatchObject({ status: 410, body: { code: 410 } });

  const phone = { regcode, mobileNumber: data.MOBILE };
  const { id } = (await ask('/user-2fa/login_sendOTP', phone)).body.data;
  const inputCode = await lastCode();
  await ask('/user-2fa/login_resendOTP', { ...phone, id });
  const typed = { ...phone, id, inputCode: 'wrong', ip: '' };
  expect(await ask('/user-2fa/login_validateOTP', typed)).toMatchObject({ status: 400 });
  expect(await ask('/user-2fa/login_validateOTP', { ...typed, inputCode })).toMatchObject({ status: 200 });
  expect(await ask('/user/details')).toMatchObject({ status: 200, body: { MOBILE: data.MOBILE } });
});

it('lets a new device in once its link was opened', async () => {
  const credentials = { username: 'newphone', password: 'Velmora#2026', platform: 'key', device_id: 'phone' };
  const notice = { code: 411, data: expect.any(String) };
  expect(await ask('/user/login', credentials)).toMatchObject({ status: 411, body: notice });
  const [link] = /http\S+/.exec((await control('messages')).at(-1).text) ?? [];
  expect((await fetch(String(link))).status).toBe(200);
  expect(await ask('/user/login', credentials)).toMatchObject({ status: 200 });
});

it('moves money only for a valid signature, a passed code and enough balance', async () => {
  await openAs('retailer');
  const transpass = 'Money#2026';
  const receiver = { service: 'GCASH', first_field: '09170000000', second_field: 'Ana' };
  const order = { ...receiver, amount: 4985, total: 5000, transpass };
  const transact = (fields: object) => act('qrx_vudev_ecpay/transact_eccash', { ...order, ...fields });
  const signed = signedWithPassword(transpass);

  expect(await transact(signature('wrong'))).toEqual({ S: 0, M: 'INVALID SIGNATURE' });
  expect(await transact({})).toEqual({ S: 0, M: 'Session expired' });
  expect(await transact(signed)).toEqual({ S: 0, M: 'One-time code required' });

  const phone = { regcode: signer().regcode, mobileNumber: '+639185550102' };
  const { id } = (await ask('/user-2fa/transaction_sendOTP', phone)).body.data;
  await ask('/user-2fa/transaction_validateOTP', { ...phone, id, inputCode: await lastCode() });
  expect(await transact({ ...signed, total: 4985 })).toMatchObject({ S: 0 });
  const tooMuch = { ...signed, amount: 4986, total: 5001 };
  expect(await transact(tooMuch)).toEqual({ S: 0, M: 'Insufficient balance' });
  expect(await balance()).toBe(5000);

  const { TN } = await transact(signed);
  expect(await balance()).toBe(0);
  expect(await control('moves')).toMatchObject({ count: 1, moves: [{ trackingNumber: TN, amount: 498500 }] });
  const report = await ask(`/v2-report/getReport/${signer().regcode}`, { skip: 0, limit: 1 });
  expect(report.body.data).toMatchObject([{ trackingNumber: TN, amount: 4985, charge: 15, balanceAfter: 0 }]);
});

it('sends to a member whom the sender has checked', async () => {
  await openAs('retailer');
  const before = await balance();
  const { regcode: receiverRegcode } = signer();
  await openAs('dealer');
  const check = { ...signer(), receiverRegcode, amount: 1000.5, transPass: 'Money#2026' };
  const { trackingNo, total } = (await ask('/v2-service/VudevToVudev-create', check)).body;
  const order = { ...check, trackingno: trackingNo, amount: 'PHP 1,000.50' };
  expect(await ask('/v2-service/VudevToVudev-execute', order)).toMatchObject({ status: 400 });

  const phone = { regcode: signer().regcode, mobileNumber: '09175550101' };
  const { id } = (await ask('/user-2fa/transaction_sendOTP', phone)).body.data;
  await ask('/user-2fa/transaction_validateOTP', { ...phone, id, inputCode: await lastCode() });
  const dealerBefore = await balance();
  const { body } = await ask('/v2-service/VudevToVudev-execute', order);
  expect(body.balanceAfterSender).toBe(dealerBefore - total);
  await openAs('retailer');
  expect(await balance()).toBe(before + 1000.5);
});

it('takes a bill and its fee from the wallet, and refuses what a biller does not take', async () => {
  await openAs('dealer');
  const before = await balance();
  const biller = {
    regcode: signer().regcode,
    billerCode: '1022',
    provider: 'VELMORA',
    billerName: 'RIZALIA',
  };
  const term = { term: '1', term_ddname: 'FIRST SEMESTER', duedate: '01/31/2030' };
  const student = { studentno: '2026-01234', studentname: 'ANA CRUZ', ...term };
  const bill = { ...biller, ...student, amount: '1500.50', transpass: 'Money#2026' };
  const pay = (fields: object = {}) => ask('/v2-billspayment/billers/process', { ...bill, ...fields });

  for (const [wrong, message] of [
    [{ billerCode: '9' }, 'Biller not found'],
    [{ term_ddname: undefined }, 'Missing field: term_ddname'],
    [{ transpass: 'wrong' }, 'INVALID TRANSACTION PASSWORD'],
    [{ amount: '999999' }, 'Insufficient balance'],
  ] as const) {
    expect(await pay(wrong)).toMatchObject({ status: 400, body: { message } });
  }
  const { body } = await pay();
  expect(body.data).toEqual({ EC: before - 1508.5, TN: expect.stringMatching(/^VP/) });
  expect(await balance()).toBe(body.data.EC);
  await openAs('retailer');
  expect(await pay()).toMatchObject({ status: 400 });
});

it('sends from a foreign wallet to the same one of another member, once its code has passed', async () => {
  const transpass = 'Money#2026';
  const wallet = async (name: string) =>
    (await ask('/user/details')).body.wallets.find((each: { name: string }) => each.name === name).balance;
  await openAs('center');
  const fund = (name: string, fields: object = {}) =>
    act(`qrx_funding_service/${name}_fundrequest`, {
      ...{ ...signer(), d_regcode: 'vlm31072', amount: '100.50', transpass, ip: '127.0.0.1' },
      ...signedWithPassword(transpass),
      ...fields,
    });
  expect(await fund('sgd')).toEqual({ S: 0, M: 'One-time code required' });
  expect(await fund('myr', { amount: '1200.01' })).toEqual({ S: 0, M: 'Insufficient balance' });
  expect(await fund('myr')).toMatchObject({ S: 1, MYR: 1099.5 });

  const phone = { regcode: signer().regcode, mobileNumber: '09205550104' };
  const { id } = (await ask('/user-2fa/transaction_sendOTP', phone)).body.data;
  await ask('/user-2fa/transaction_validateOTP', { ...phone, id, inputCode: await lastCode() });
  expect(await fund('sgd')).toMatchObject({ S: 1, SGD: 799.5, AED: 2600 });
  await openAs('newphone');
  expect([await wallet('SGD'), await wallet('MYR'), await wallet('Wallet')]).toEqual([100.5, 100.5, 0]);
});

it('pays a remittance out for a passed code and an ID of the beneficiary', async () => {
  await openAs('dealer');
  const transpass = 'Money#2026';
  const signed = { transpass, ...signedWithPassword(transpass) };
  const service = 'qrx_vudev_payout';
  const remittance = await act(`${service}/remittance_vudev_padala_payout_checkref`, {
    ...signed,
    reference_no: 'PADALA1001',
  });
  const person = { fname: 'ANA', lname: 'CRUZ', mname: '', birthdate: '1990-03-05' };
  const ids = await act(`${service}/fetch_available_remitpayout_ids`, {
    ...person,
    ...signedWithPair(),
  });
  const { TN, sender_id, bene_id, Amount } = remittance;
  const order = {
    ip: '',
    reference_no: TN,
    idone: ids.T_DATA[0].id,
    idtwo: 'test',
    sender_id,
    bene_id,
    ...signed,
  };
  const payOut = (fields: object) =>
    act(`${service}/remittance_vudev_padala_payout_confirm_latest`, { ...order, ...fields });
  expect(await payOut({})).toEqual({ S: 0, M: 'One-time code required' });

  const phone = { regcode: signer().regcode, mobileNumber: '09175550101' };
  const { id } = (await ask('/v2-otp/transaction-sendOTP', phone)).body.data;
  await ask('/v2-otp/transaction-validateOTP', { ...phone, id, inputCode: await lastCode() });
  expect(await payOut({ idone: 'none' })).toEqual({ S: 0, M: 'Unknown ID' });
  const before = await balance();
  expect(await payOut({})).toMatchObject({ S: 1, TN: expect.any(String) });
  expect(await balance()).toBe(before + Amount);
  expect(await control('moves')).toMatchObject({ count: 1 });
});

it('credits a deposit whose slip it holds, and counts each one filed', async () => {
  await openAs('center');
  const form = new FormData();
  form.append('image', new Blob(['slip'], { type: 'image/png' }), 'DepositSlip.png');
  const headers = { regcode: signer().regcode, skt: signer().session };
  const upload = await fetch(`${sandbox.url}/src/upload/fundrequest`, {
    method: 'POST',
    headers,
    body: form,
  });
  const sftp_dir = `/v1-sftp/fundrequest/${await upload.text()}`;

  const transpass = 'Money#2026';
  const bank = { deposittype: 'Bank', institution: 'BDO', branchname: 'BDO', fundtype: 'VUDEV' };
  const slip = { refno: 'A1', amount: '100.5', datetime: '2026/01/05 09:30:00', image_URL: '', sftp_dir };
  const signed = { ...signer(), ...signedWithPassword(transpass), transpass };
  const file = (fields: object) =>
    act('qrx_funding_service/fund_request', { mobileno: '0920', ...bank, ...slip, ...signed, ...fields });
  expect(await file({})).toEqual({ S: 0, M: 'One-time code required' });
  const phone = { regcode: signer().regcode, mobileNumber: '09205550104' };
  const { id } = (await ask('/user-2fa/transaction_sendOTP', phone)).body.data;
  await ask('/user-2fa/transaction_validateOTP', { ...phone, id, inputCode: await lastCode() });
  expect(await file({ sftp_dir: '/v1-sftp/fundrequest/other.png' })).toMatchObject({ S: 0 });

  const before = await balance();
  const numbers = [(await file({})).TN, (await file({})).TN];
  const moves = numbers.map((trackingNumber) => ({ trackingNumber, amount: 10_050 }));
  expect(await control('moves')).toMatchObject({ count: 2, moves });
  expect(await balance()).toBe(before);
  while ((await balance()) !== before + 201) await new Promise((next) => setTimeout(next, 200));
});

it('takes the payment that a member has announced, once, and no other', async () => {
  await openAs('dealer');
  const merchant = { url: `${sandbox.url}/Pay.aspx`, merchant: 'SLVN', passKey: 'sandboxPassKey1' };
  const signed = { ip: '127.0.0.1', ...signedWithPair() };
  const { TN } = await act('qrx_funding_service/generate_tracking_online_reload_DP', signed);
  const payment = { txnid: TN, amount: '1234.50', email: 'maria+pay@example.com' };
  const order = { ...payment, ccy: 'PHP', digest: digestOf(payment, merchant), transpass: 'Money#2026' };
  const pay = async (amount: string, method = 'POST') =>
    (await fetch(paymentPage({ ...payment, amount }, merchant), { method })).status;

  expect(await pay('1234.50')).toBe(400);
  expect(await act('qrx_funding_service/fundrequestdp', { ...signed, ...order })).toEqual({ S: 1 });
  const before = await balance();
  expect(await pay('1.00')).toBe(400);
  expect(await pay('1234.50', 'GET')).toBe(200);
  expect(await pay('1234.50')).toBe(200);
  expect(await pay('1234.50')).toBe(400);
  expect(await balance()).toBe(before + 1234.5);
});

it('changes contacts and passwords at once, and keeps the session', async () => {
  await openAs('retailer');
  const { regcode } = signer();
  const transpass = 'Money#2026';
  const new_email = 'j@example.com';
  const email = { cur_email: 'jose.pena@example.com', new_email, new_email_confirm: new_email };
  await act('qrx_login/change_email', { ...email, transpass, ...signedWithPassword(transpass) });
  await act('qrx_login/change_email_verify', { code: await lastCode(), ...signedWithPair() });

  const new_mobile = '+639180000000';
  const numbers = { cur_mobile: '+639185550102', new_mobile, confirmMobile: new_mobile };
  const change = { ...signer(), ...numbers, dev_id: 'phone', transpass };
  const { id } = (await ask('/v2-changemobile/otp', change)).body.data;
  await ask('/v2-changemobile/validateotp', { ...change, id, inputCode: await lastCode() });
  expect((await ask('/user/details')).body).toMatchObject({ EMAIL: new_email, MOBILE: '09180000000' });

  const passwords = (cur_pass: string) => ({
    ...{ cur_pass, new_pass: 'new', new_pass_confirm: 'new' },
    ...signature(regcode, cur_pass, 'new'),
  });
  const refused = { S: 0, M: 'INVALID TRANSACTION PASSWORD' };
  expect(await act('qrx_login/change_transaction_password2', passwords('wrong'))).toEqual(refused);
  expect(await act('qrx_login/change_transaction_password2', passwords(transpass))).toMatchObject({ S: 1 });
  expect(await act('qrx_login/change_login_password2', passwords('Velmora#2026'))).toMatchObject({ S: 1 });
  const credentials = { username: 'retailer', password: 'new', platform: 'key', device_id: 'phone' };
  expect(await ask('/user/login', credentials)).toMatchObject({ status: 200 });
});

it('keeps documents, and tells their watchers of a change', async () => {
  const documents = sandboxDocuments(sandbox.url);
  const ofAna = { field: 'members', contains: 'ANA' };
  await documents.transact(async ({ set }) => {
    set('Thread', 'a/b', { members: ['ANA', 'JOSE'], text: 'first' });
    set('Thread', 'c', { members: ['JOSE'] });
  });
  const seen: unknown[] = [];
  let stop = () => {};
  await new Promise<void>((changed) => {
    stop = documents.watch('Thread', ofAna, (found) => {
      seen.push(found);
      if (seen.length === 1) documents.update('Thread', 'a/b', { notif: 0 });
      else changed();
    });
  });
  stop();
  const thread = { members: ['ANA', 'JOSE'], text: 'first' };
  expect(seen).toEqual([[thread], [{ ...thread, notif: 0 }]]);
  await expect(documents.update('Thread', 'missing', {})).rejects.toMatchObject({
    message: expect.any(String),
  });
});

it('lets no writer come between what another reads and writes', async () => {
  const documents = sandboxDocuments(sandbox.url);
  const raise = () =>
    documents.transact(async ({ get, set }) => {
      const { count = 0 } = (await get<{ count?: number }>('Thread/a/messages', 'b')) ?? {};
      set('Thread/a/messages', 'b', { count: count + 1 });
    });
  await Promise.all([raise(), raise(), raise()]);
  expect(await documents.find('Thread/a/messages', 'all')).toEqual([{ count: 3 }]);
});

it('fails as the rules say, and hides secrets', async () => {
  await openAs('dealer');
  const rates = () => act('qrx_vudev_service/get_foreign_exchange_rate', { transpass: 'secret' });
  const rule = { match: 'get_foreign_exchange_rate' };
  await control('rules', { ...rule, refuse: 'No', times: 2 });
  await control('rules', { ...rule, expire: true });
  await control('rules', { ...rule, drop: 'after' });
  await control('rules', { match: '/user/details', status: 503 });
  expect([await rates(), await rates()]).toEqual([
    { S: 0, M: 'No' },
    { S: 0, M: 'No' },
  ]);
  expect(await rates()).toEqual({ S: 0, M: 'Session expired' });
  await expect(rates()).rejects.toThrow();
  expect(await rates()).toMatchObject({ S: 1 });
  expect(await ask('/user/details')).toMatchObject({ status: 503 });

  const requests = JSON.stringify(await control('requests'));
  expect(requests).toContain('"transpass":"***"');
  expect(requests).not.toContain(signer().session);
});
