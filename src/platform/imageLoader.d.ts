/** What loads all pictures in a browser. */
declare module 'react-native-web/dist/modules/ImageLoader' {
  type OnFailure = (failure: { target: HTMLImageElement }) => void;
  const ImageLoader: { load: (address: string, onLoad: () => void, onFailure: OnFailure) => number };
  export default ImageLoader;
}
