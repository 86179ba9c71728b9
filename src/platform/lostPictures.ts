import ImageLoader from 'react-native-web/dist/modules/ImageLoader';

const firstPause = 3000;

/**
 * In a browser, the framework asks for a picture once: what a weak line has lost would stay away until the page is loaded
 * anew. From now on it is asked for again, ever more seldom, and once the browser has found a line.
 */
export function askForLostPictures() {
  const { load } = ImageLoader;
  ImageLoader.load = (address, onLoad, onFailure) => {
    let pause = firstPause;
    return load(address, onLoad, (failure) => {
      onFailure(failure);
      const picture = failure.target;
      const ask = () => {
        clearTimeout(waiting);
        removeEventListener('online', askAnew);
        // The framework takes this away once no screen waits for the picture.
        if (!picture.onload) return;
        // Safari takes an address that it has just failed at for lost, and asks nobody.
        picture.removeAttribute('src');
        picture.src = address;
      };
      const askAnew = () => {
        pause = firstPause;
        ask();
      };
      const waiting = setTimeout(ask, pause);
      addEventListener('online', askAnew);
      pause *= 2;
    });
  };
}
