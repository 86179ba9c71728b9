import { fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';

import { useListDrag } from './useListDrag';

const onDrag = jest.fn();
const List = () => <ScrollView testID="list" {...useListDrag(onDrag)} />;

it('tells the way of a drag, but not of what moves on by itself', () => {
  render(<List />);
  const list = screen.getByTestId('list');
  const scroll = (...offsets: number[]) =>
    offsets.forEach((y) => fireEvent.scroll(list, { nativeEvent: { contentOffset: { y } } }));
  fireEvent(list, 'scrollBeginDrag');
  scroll(-40, -10, 0, 30, 30, 20);
  fireEvent(list, 'scrollEndDrag');
  scroll(300, 0);
  expect(onDrag.mock.calls).toEqual([[true], [false]]);
});
