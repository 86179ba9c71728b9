import ImageLoader from 'react-native-web/dist/modules/ImageLoader';

/**
 * In a browser, the framework asks for a picture once: what a weak line has lost would stay away until the page is loaded
 * anew. From now on it is asked for again, ever more seldom.
 */
export function askForLostPictures() {
  const { load } = ImageLoader;
  ImageLoader.load = (address, onLoad, onFailure) => {
    let pause = 3000;
    return load(address, onLoad, (failure) => {
      onFailure(failure);
      const picture = failure.target;
      setTimeout(() => {
        // The framework takes this away once no screen waits for the picture.
        if (picture.onload) picture.src = address;
      }, pause);
      pause *= 2;
    });
  };
}
