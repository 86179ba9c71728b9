import { render } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';

import { CounterRow } from './CounterRow';
import { EmptyList } from './EmptyList';
import { CodeRow } from './inputs/CodeRow';
import { SearchField } from './inputs/SearchField';

const announced = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
const texts = () => announced.mock.calls.splice(0).map(([text]) => text);

it('has a phone say what appears, once, and a count when it changes', () => {
  const code = { value: '123456', onChangetext() {}, counter: 0, resend() {} };
  const { rerender } = render(<CodeRow {...code} isSent />);
  expect(texts()).toEqual(['Code sent!']);
  rerender(<CodeRow {...code} codeError="Code does not match" />);
  rerender(<CodeRow {...code} codeError="Code does not match" counter={3} />);
  expect(texts()).toEqual(['Code does not match']);

  rerender(<CounterRow label="Adults" count={1} />);
  expect(texts()).toEqual([]);
  rerender(<CounterRow label="Adults" count={2} />);
  expect(texts()).toEqual(['Adults: 2']);
});

it('has a phone say how many a search has found, or that there are none', () => {
  const search = (query: string, found: number) => (
    <>
      <SearchField query={query} found={found} onChangeQuery={() => {}} />
      {found === 0 && <EmptyList />}
    </>
  );
  const { rerender } = render(search('', 9));
  rerender(search('san', 2));
  rerender(search('sant', 0));
  expect(texts()).toEqual(['2 found', 'No record found']);
});
