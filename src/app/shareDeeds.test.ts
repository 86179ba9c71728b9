import { joinTabs, type Tab } from '../platform/otherTabs';
import { deeds, type Deed } from '../store/deeds';
import { shareDeeds } from './shareDeeds';

jest.mock('../platform/storage');
jest.mock('../platform/otherTabs');

const tell = jest.fn();
const load = { member: 'VLM1', name: 'a', begun: Date.now(), message: 'Nobody knows.' };
const others: Deed = { ...load, id: 'b', name: 'b' };

/** What this tab says to the others, and hears from them. */
function join(): Tab {
  jest.mocked(joinTabs).mockReturnValue({ tell, leave() {} });
  shareDeeds('VLM1');
  return jest.mocked(joinTabs).mock.calls[0]![1];
}

it('tells a refusal that was read at once, and gives up only what no other tab speaks of', () => {
  const tab = join();
  const end = deeds.begin(load);
  end({ name: undefined });
  expect(tell).toHaveBeenLastCalledWith([expect.objectContaining({ name: undefined, isUnread: false })]);

  tab.hear([others]);
  const tooSoon = tab.doubt();
  tab.hear([others]);
  tooSoon?.();
  expect(deeds.earlier('b')?.isUnclear).toBeUndefined();
  tab.doubt()?.();
  expect(deeds.earlier('b')).toMatchObject({ isUnclear: true, isUnread: true });
  expect(tab.doubt()).toBeUndefined();

  // It only stood still.
  tab.hear([{ ...others, name: undefined, ended: Date.now() }]);
  expect(deeds.earlier('b')).toBeUndefined();
});
