import { answerAlert, showAlert } from '../platform/alert';
import { isBehind } from '../platform/isBehind';
import { deeds } from './deeds';
import { shownEnds } from './shownEnds';

jest.mock('../platform/storage');
jest.mock('../platform/isBehind');
jest.useFakeTimers();

const { closeAlert, cover, drop, leaveApp, look, openPage } = shownEnds;
const wait = (time: number) => jest.advanceTimersByTime(time);

let leavePage = () => {};
/** The next page takes the place of the last, in whichever order both hear of it. */
function turnPage() {
  const leaveLast = leavePage;
  leavePage = openPage();
  leaveLast();
}

function turnApp(isAway: boolean) {
  jest.mocked(isBehind).mockReturnValue(isAway);
  if (isAway) leaveApp();
  else look();
}

const end = (how: object = {}) => shownEnds.show(deeds.begin({})({ is: 'done', ...how }, true));

/** Opens the receipt, as soon as something is done. */
function pay(how?: object) {
  end(how);
  turnPage();
}

const collected = { reference: 'C1' };

const alert = () => showAlert('Information', 'Something');
function answer() {
  answerAlert();
  closeAlert();
}

beforeEach(() => {
  deeds.list = [];
  turnPage();
  wait(60_000);
});

it.each<[string, () => void, boolean]>([
  ['is cut off', () => (pay(), wait(60_000)), true],
  ['goes on', () => (pay(), wait(2000), turnPage()), false],
  ['turns to another app', () => (pay(), wait(2000), turnApp(true)), false],
  ['does so at once', () => (pay(), wait(500), turnApp(true), wait(60_000), leaveApp()), true],
  ['has yet to write a number down', () => (pay(collected), wait(2000), turnApp(true)), true],
  ['has gone on with it', () => (pay(collected), wait(2000), turnPage()), false],
  ['was at another app', () => (turnApp(true), pay(), wait(60_000), turnApp(false), turnPage()), true],
  ['has come back', () => (turnApp(true), pay(), turnApp(false), wait(2000), turnPage()), false],
  ['has closed the alert that told it', () => (end(), alert(), wait(2000), answer()), false],
  ['found it beneath another alert', () => (alert(), pay(), wait(2000), answer()), true],
  ['has read a notice over it', () => (pay(), cover(), alert(), wait(2000), answer(), leaveApp()), true],
  ['has only closed an error over a number', () => (pay(collected), alert(), wait(2000), answer()), true],
])('tells a member who %s', (_, live, isTold) => {
  live();
  expect(shownEnds.untold()).toEqual([]);
  drop();
  turnApp(false);
  expect(shownEnds.untold()).toHaveLength(isTold ? 1 : 0);
});
