/** @jest-environment jsdom */
import ImageLoader from 'react-native-web/dist/modules/ImageLoader';

import { askForLostPictures } from './lostPictures';

it('asks for a lost picture again after a pause, and at once when the browser is online', () => {
  jest.useFakeTimers();
  const asked = jest.fn();
  // As in Safari, the same address counts only after none.
  class Picture {
    onload?: () => void;
    onerror?: (failure: { target: Picture }) => void;
    address?: string;
    removeAttribute = () => (this.address = undefined);
    set src(address: string) {
      if (this.address !== address) asked();
      this.address = address;
      this.onerror?.({ target: this });
    }
  }
  Object.assign(window, { Image: Picture });
  askForLostPictures();
  ImageLoader.load('wallet.png', jest.fn(), jest.fn());
  const expectAsked = (times: number) => expect(asked).toHaveBeenCalledTimes(times);

  expectAsked(1);
  jest.advanceTimersByTime(60_000);
  expectAsked(5);
  window.dispatchEvent(new Event('online'));
  expectAsked(6);
  jest.advanceTimersByTime(3000);
  expectAsked(7);
});
