import type { Page } from '@playwright/test';

import { earlierApplication } from '../sandbox/services/identity';
import { answerRepeat, button, choose, discard, expect, expectNotice, field, home, test } from './fixtures';

const applications = '/users/kyc-create';

async function openGate(page: Page) {
  await page.getByRole('tab', { name: 'Profile' }).click();
  await expect(page.locator('img[src*=kycbg]')).toBeVisible();
  await button(page, 'Unverified').click();
}

/** From the steps to the forms, with both pictures. */
async function takePictures(page: Page, id = 'Passport') {
  await button(page, 'Get Verified').click();
  await button(page, id).click();
  await button(page, 'Take photo').click();
  await expect(page.getByRole('heading', { name: 'ID Scan' })).toBeFocused();
  await button(page, 'SUBMIT').click();
  await expect(button(page, 'Okay, Proceed')).toBeVisible();
  await discard(page);
  await button(page, 'Okay, Proceed').click();
  await button(page, 'NEXT').click();
  await button(page, 'Take photo').click();
  await button(page, 'Okay, Proceed').click();
}

test('a member applies, and reads at once where the application stands', async ({
  page,
  openAs,
  sandbox,
}) => {
  await openAs('newphone');
  await openGate(page);
  await button(page, 'VERIFY').click();
  await button(page, 'Verify Email').click();
  await button(page, 'Send OTP').click();
  await expect(page.getByRole('button', { name: /^Resend/ })).toBeVisible();
  await discard(page);
  await field(page, 'code').fill((await sandbox.messages()).at(-1)?.code ?? '');
  await button(page, 'Verify').click();
  await expect(button(page, 'Get Verified')).toBeVisible();
  // Its code is used: neither Back nor the gate lead to the e-mail's form again.
  await page.goBack();
  await button(page, 'Unverified').click();
  await button(page, 'VERIFY').click();
  await takePictures(page);

  await button(page, 'Submit').click();
  await expectNotice(page, 'Please check your information.');
  await expect(page.getByText('This field is required')).toHaveCount(15);

  await field(page, 'ID Number').fill('AB123-4');
  await field(page, 'ID Number').fill('AB/999');
  await expect(page.getByText('Please enter letters, digits and hyphens only.')).toBeVisible();
  await choose(page, 'Nationality', 'Philippines');
  await choose(page, 'Civil Status', 'Single');
  await page.getByLabel('Date Of Birth').fill('1990-05-17');
  await choose(page, 'Province', 'CITY OF MANILA');
  await choose(page, 'City', 'BINONDO');
  await choose(page, 'Province', 'MAGUINDANAO', 1);
  await choose(page, 'City/Municipality', 'COTABATO CITY');
  await choose(page, 'Barangay', 'Poblacion IX');
  await expect(field(page, 'Zip Code')).toHaveValue('4435');
  await field(page, 'House Number and Street Address').fill('7 Sinsuat Avenue');
  await choose(page, 'Employment Type', 'Regular');
  await field(page, 'Role').fill('Cashier');
  await field(page, 'Employer / Business').fill('Dizon Store');
  await choose(page, 'Nature Of Work', 'Food and Retail');
  await button(page, 'Submit').dblclick();
  await expect(page.getByText('Your application has been submitted.')).toBeVisible();

  const sent = (await sandbox.requests()).filter(({ path }) => path === applications);
  expect(sent).toHaveLength(1);
  const { idType, selfieId, ...told } = sent[0]?.fields ?? {};
  for (const picture of [idType, selfieId]) expect((await page.request.get(String(picture))).ok()).toBe(true);
  expect(told).toEqual({
    fname: 'ANA',
    mname: '',
    lname: 'DIZON',
    mobile: '09195550103',
    emailAdd: 'ana.dizon@example.com',
    regcode: 'VLM31072',
    idNumber: 'AB123-4',
    nationality: 'Philippines',
    civilStatus: 'Single',
    bdate: expect.stringMatching(/^1990-05-17T/),
    idName: 'Passport',
    kycLevel: 'BASIC',
    id_attachment: idType,
    selfie_attachment: selfieId,
    bprovince: 'CITY OF MANILA',
    bcity: 'BINONDO',
    bbrgy: '',
    birthProvinceCode: '1339',
    birthCityCode: '133902',
    addressProvince: 'MAGUINDANAO',
    addressCity: 'COTABATO CITY',
    addressBrgy: 'Poblacion IX',
    addressZip: '4435',
    address: '7 Sinsuat Avenue',
    addressProvinceCode: '1538',
    addressCityCode: '129804',
    employmentType: 'Regular',
    role: 'Cashier',
    employer: 'Dizon Store',
    natureOfWork: 'Food and Retail',
  });

  await button(page, 'Tap the screen to continue').click();
  await sandbox.review({ username: 'newphone', status: 'APPROVED' });
  await button(page, 'Unverified').click();
  await button(page, 'VERIFY').click();
  await expect(page.getByText('Your application has been approved.')).toBeVisible();
  await button(page, 'Tap the screen to continue').click();
  await expect(button(page, 'Verified User')).toBeVisible();
  await home(page).click();
  await button(page, 'Open menu').click();
  await expect(page.getByRole('img', { name: 'Fully Verified: reached' })).toBeVisible();
});

test('who was rejected reads why, and applies again with all that was said before', async ({
  page,
  openAs,
  sandbox,
}) => {
  await openAs('retailer');
  await sandbox.review({ username: 'retailer', status: 'REJECTED', remarks: 'The photo is blurred.' });
  await openGate(page);
  await button(page, 'VERIFY').click();
  await expect(page.getByText('The photo is blurred.')).toBeVisible();
  await button(page, 'Tap the screen to continue').click();
  await takePictures(page);
  await sandbox.rule({ match: applications, body: '{"code":500}' });
  await button(page, 'Submit').click();
  await expect(page.getByRole('alertdialog')).toContainText('whether your application arrived');
  await page.getByRole('alertdialog').getByRole('button', { name: 'Close' }).click();
  await button(page, 'Submit').click();
  await answerRepeat(page, 'whether your application arrived', 'Yes, once more');
  await expect(page.getByText('Your application has been submitted.')).toBeVisible();
  const sent = (await sandbox.requests()).findLast(({ path }) => path === applications);
  expect(sent?.fields).toMatchObject({
    ...earlierApplication,
    birthProvinceCode: '1182',
    addressProvinceCode: '1507',
    addressCityCode: '099701',
  });

  await button(page, 'Tap the screen to continue').click();
  await sandbox.review({ username: 'retailer', status: 'REJECTED' });
  // It needn't say which ID its number was of.
  const last = { ...earlierApplication, idName: undefined, status: 'REJECTED' };
  await sandbox.rule({ match: '/users/kyc/', times: 9, body: JSON.stringify({ code: 200, data: last }) });
  await openGate(page);
  await button(page, 'VERIFY').click();
  await button(page, 'Tap the screen to continue').click();
  await takePictures(page, 'UMID');
  await expect(field(page, 'Role')).toHaveValue(earlierApplication.role);
  await expect(field(page, 'ID Number')).toHaveValue('');
  // The last application has its answer: nobody is asked about it.
  await field(page, 'ID Number').fill('CRN-1');
  await button(page, 'Submit').click();
  await expect(page.getByText('Your application has been submitted.')).toBeVisible();
});

test('a picture that was not stored can be sent again, and what is missing is told', async ({
  page,
  openAs,
  sandbox,
}) => {
  await openAs('newphone');
  await sandbox.rule({ match: '/users/kyc/', drop: 'before', times: 2 });
  await openGate(page);
  await button(page, 'VERIFY').click();
  await expectNotice(page, 'Network request failed');
  await sandbox.review({ username: 'newphone', status: 'REJECTED' });
  await button(page, 'VERIFY').click();
  await button(page, 'Tap the screen to continue').click();

  await button(page, 'Get Verified').click();
  await button(page, 'UMID').click();
  await button(page, 'Take photo').click();
  await page.context().setOffline(true);
  await button(page, 'SUBMIT').click();
  await expectNotice(page, 'nothing was filed');
  await page.context().setOffline(false);
  await sandbox.rule({ match: '/src/upload', refuse: 'The picture is too dark.' });
  await button(page, 'SUBMIT').click();
  await expectNotice(page, 'The picture is too dark.');
  await sandbox.rule({ match: '/src/upload', drop: 'after' });
  await button(page, 'SUBMIT').click();
  await expectNotice(page, 'nothing was filed');
  await button(page, 'SUBMIT').dblclick();
  await button(page, 'Okay, Proceed').click();

  await page.evaluate(() => {
    navigator.mediaDevices.getUserMedia = () => Promise.reject(new DOMException('', 'NotAllowedError'));
  });
  await button(page, 'NEXT').click();
  await expect(page.getByText('Camera permission')).toBeVisible();
  await button(page, 'Go back').click();
  await page.evaluate(() => {
    navigator.mediaDevices.enumerateDevices = async () => [];
  });
  await button(page, 'NEXT').click();
  await expect(page.getByText('No camera was found')).toBeVisible();
  await button(page, 'Go back').click();
  await expect(button(page, 'NEXT')).toBeVisible();
});
