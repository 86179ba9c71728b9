import { configureStore } from '@reduxjs/toolkit';
import { renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { RestApi } from '../../api/RestApi';
import { report } from './reducer';
import { useActions, type ReportEntry } from './requests';

const rows = (...numbers: string[]) => ({
  data: numbers.map((trackingNumber) => ({ trackingNumber })),
  maxCount: 9,
});

function setUp() {
  const store = configureStore({ reducer: report });
  const { result } = renderHook(useActions, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  const held = () => store.getState().reports.data;
  const numbers = () => held().map((entry: ReportEntry) => entry.trackingNumber);
  return { ...result.current, held, numbers };
}

it('appends each page once, and none from before a refresh', async () => {
  const { getReports, getMoreReports, held, numbers } = setUp();
  const post = jest.spyOn(RestApi, 'callPost').mockResolvedValue(rows('A1'));
  await getReports('VLM 1/2');
  expect(post).toHaveBeenLastCalledWith('/v2-report/getReport/VLM%201%2F2', { skip: 0, limit: 20 });

  post.mockResolvedValue(rows('A2'));
  await Promise.all([getMoreReports('VLM1', 'token', held()), getMoreReports('VLM1', 'token', held())]);
  expect(numbers()).toEqual(['A1', 'A2']);

  let arrive = (_: object) => {};
  post.mockReturnValueOnce(new Promise((resolve) => (arrive = resolve)));
  const late = getMoreReports('VLM1', 'token', held());
  post.mockResolvedValue(rows('B1'));
  await getReports('VLM1');
  arrive(rows('A3'));
  await late;
  expect(numbers()).toEqual(['B1']);
});
