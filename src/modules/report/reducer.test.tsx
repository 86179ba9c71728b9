import { setSigner } from '../../api/signature';
import { configureStore } from '@reduxjs/toolkit';
import { renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { RestApi } from '../../api/RestApi';
import { report } from './reducer';
import { useActions } from './requests';

const rows = (...numbers: string[]) => ({
  data: numbers.map((trackingNumber) => ({ trackingNumber })),
  maxCount: 9,
});

function setUp() {
  const store = configureStore({ reducer: report });
  const { result } = renderHook(useActions, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  const held = () => store.getState().reports;
  const numbers = () => held().data.map((entry) => entry.trackingNumber);
  return { ...result.current, held, numbers };
}

it('appends each page once, and none from before a refresh', async () => {
  const { getReports, getMoreReports, held, numbers } = setUp();
  const post = jest.spyOn(RestApi, 'callPost').mockResolvedValue(rows('A1'));
  setSigner({ regcode: 'VLM 1/2', session: 'token', mobile: '' });
  await getReports();
  expect(post).toHaveBeenLastCalledWith('/v2-report/getReport/VLM%201%2F2', { skip: 0, limit: 20 }, false);

  post.mockResolvedValue(rows('A2'));
  await Promise.all([getMoreReports(held()), getMoreReports(held())]);
  expect(numbers()).toEqual(['A1', 'A2']);

  let arrive = (_: object) => {};
  post.mockReturnValueOnce(new Promise((resolve) => (arrive = resolve)));
  const late = getMoreReports(held());
  post.mockResolvedValue(rows('B1'));
  await getReports();
  arrive(rows('A3'));
  await late;
  expect(numbers()).toEqual(['B1']);
});

it('shows a payment once, whatever moved down the list meanwhile', async () => {
  const { getReports, getMoreReports, held, numbers } = setUp();
  const post = jest.spyOn(RestApi, 'callPost').mockResolvedValue(rows('A1', '', 'A3'));
  await getReports();
  post.mockResolvedValue(rows('A3', '', 'A5'));
  await getMoreReports(held());
  expect(numbers()).toEqual(['A1', undefined, 'A3', undefined, 'A5']);
  await getMoreReports(held());
  expect(post).toHaveBeenLastCalledWith(expect.anything(), expect.objectContaining({ skip: 6 }), false);
});
