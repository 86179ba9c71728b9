/*
 * Checks the picture registry for keys that share a picture, then the menu tables for exact labels
 * and fallbacks, and last the catalogue lookup for keys and addresses. Expected pictures are taken
 * from `pictures`, whose entries are functions to be called.
 */
import {
  AllService,
  BuyLoadIcon,
  CashInIcon,
  OperatorIcon,
  PayBillsIcon,
  SendMoneyIcon,
  TabIcon,
  WalletIcon,
} from './icons';
import { ImgResource, pictures } from './ImgResource';

test('every key gives a picture of its own, but for four that share one with another', () => {
  // Groups the keys by the serialised picture, so that two keys fall together when their pictures
  // have equal content.
  const keysByPicture = new Map<string, string[]>();
  for (const key of Object.keys(pictures)) {
    const file = JSON.stringify(ImgResource.get(key));
    keysByPicture.set(file, [...(keysByPicture.get(file) ?? []), key]);
  }
  // A Map keeps the order of insertion, so the pairs, and the keys within each, must stand in the
  // order of `pictures`.
  expect([...keysByPicture.values()].filter((keys) => keys.length > 1)).toEqual([
    ['networkincome', 'mlmincome'],
    ['prepaidhealth', 'prepaid'],
    ['e_ready_platinum', 'adv_platinum'],
    ['e_ready_titanium', 'adv_titanium'],
  ]);
  // "toString" stands for the names that a plain object inherits: they must not pass for keys.
  for (const key of ['', 'pricered', 'toString']) expect(ImgResource.get(key)).toBeUndefined();
});

// That a table leads each of its labels to a key of the registry, the compiler checks.
test('a menu finds its pictures by exact labels, and three menus have one for all others', () => {
  // One capital letter decides between these two pictures.
  expect(SendMoneyIcon('VUdev Conversion')).toBe(pictures.ecashpay());
  expect(SendMoneyIcon('Vudev Conversion')).toBe(pictures.convert());
  expect(BuyLoadIcon('SGD')).toBe(pictures.international());
  expect(WalletIcon('SGD')).toBe(pictures.wallet());

  expect(SendMoneyIcon('SGD Fund')).toBe(pictures.send());
  expect(CashInIcon('')).toBe(pictures.remittance());
  expect(OperatorIcon('A new operator')).toBe(pictures.bills());

  // The table has "electric" in small letters and no fallback, so the capital leads to nothing.
  expect(PayBillsIcon('Electric')).toBeUndefined();
  expect(TabIcon('ChatActive')).toBeUndefined();
  expect(PayBillsIcon('toString')).toBeUndefined();
});

test('a catalogue row shows the picture of its key or the one at its address', () => {
  expect(AllService('cashin')).toBe(pictures.cashin());
  expect(AllService('https://example.com/a.png')).toEqual({ uri: 'https://example.com/a.png' });
  expect(AllService('file:///photos/a.png')).toEqual({ uri: 'file:///photos/a.png' });
  // A leading space or a scheme in capitals makes the text neither an address nor a key.
  for (const icon of [' https://example.com/a.png', 'HTTP://example.com/a.png', '', undefined]) {
    expect(AllService(icon)).toBeUndefined();
  }
});
