import { joinTabs, type Tab } from '../platform/otherTabs';
import { storage } from '../platform/storage';
import { standingOf, type Deed } from '../store/deed';
import { deeds } from '../store/deeds';
import { shareDeeds } from './shareDeeds';

jest.mock('../platform/storage');
jest.mock('../platform/otherTabs');

/** What another tab is at. */
const others: Deed = { id: 'b', member: '', name: 'b', facts: [{ is: 'tried', of: 'b', at: Date.now() }] };
const standing = () => deeds.list.map((deed) => standingOf(deed).is);

/** What this tab says to the others, and hears from them. */
function join(): Tab {
  jest.mocked(joinTabs).mockReturnValue({ tell() {}, leave() {} });
  shareDeeds('VLM1');
  return jest.mocked(joinTabs).mock.calls[0]![1];
}

it('gives up only what no other tab speaks of, and never speaks for one', () => {
  const tab = join();
  tab.hear([others]);
  expect(tab.word()).toEqual([]);
  const tooSoon = tab.doubt();
  tab.hear([others]);
  // Asked once more meanwhile, it needn't have answered that yet.
  tab.doubt();
  tooSoon?.();
  expect(standing()).toEqual(['runs']);
  tab.doubt()?.();
  expect(standing()).toEqual(['unknown']);
  expect(tab.doubt()).toBeUndefined();

  // It only stood still.
  tab.hear([{ ...others, facts: [{ is: 'refused', of: 'b', at: Date.now() }] }]);
  expect(standing()).toEqual(['off']);
});

it('takes nothing for lost that runs on in the tab of which this one is a copy', async () => {
  const running = { ...others, id: 'c', member: 'VLM1', facts: [{ ...others.facts[0], of: 'c' }] };
  storage.isShared = true;
  jest.mocked(storage.read).mockResolvedValue(JSON.stringify([running]));
  await deeds.load();
  expect(standing()).toContain('runs');
});
