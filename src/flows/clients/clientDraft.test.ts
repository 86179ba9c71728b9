import { clientDraft } from './clientDraft';

it('forgets what was told of the one who goes, and of both', () => {
  const step = clientDraft({ Sender: { id: '' }, Beneficiary: { account: '' }, both: { amount: '' } });
  const told = { id: 'P-77', account: '0012', amount: '500' };
  const form = step.in('');
  form.set(told);
  step.change('', 'Sender');
  expect(form.values).toEqual({ ...told, id: '', amount: '' });
  form.set(told);
  step.change('', 'Beneficiary');
  expect(form.values).toEqual({ ...told, account: '', amount: '' });
});
