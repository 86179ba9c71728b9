import { Form } from './Form';

it('takes back what is wrong with a field, also when the one is mended with which it was compared', () => {
  const form = new Form({ from: 'Cebu', to: 'Cebu', password: 'abc', confirmation: 'abd', email: 'ana@' });
  const wrong = () => Object.entries(form.fields).flatMap(([name, { error }]) => (error ? [name] : []));
  form.passes({ to: 'Please select other destination', confirmation: 'No match', email: 'Invalid' });
  form.fields.password.onChangeText('ab');
  expect(wrong()).toEqual(['to', 'confirmation', 'email']);
  form.fields.password.onChangeText('abd');
  expect(wrong()).toEqual(['to', 'email']);
  form.fields.from.onChangeText('Manila');
  expect(wrong()).toEqual(['email']);
});

it('keeps what it is given under names that it does not know, behind its own, until it is emptied', () => {
  const form = new Form<Record<string, string>>({ amount: '' });
  form.set({ accountno: '100', amount: '5' });
  expect(Object.entries(form.values)).toEqual([
    ['amount', '5'],
    ['accountno', '100'],
  ]);
  form.empty();
  expect(form.values).toEqual({ amount: '' });
});

it('is about the same at the next start, though a part that it begins with is not there yet', () => {
  const subject = (spot?: object) => new Form({ name: '', spot }).note().subject;
  expect(subject()).toBe(subject({ latitude: 14.6 }));
});
