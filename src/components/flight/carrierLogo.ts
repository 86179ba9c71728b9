import { ImgResource, type PictureKey } from '../ImgResource';

const logos = new Map<string, PictureKey>([
  ['Philippine Airlines', 'phairlines'],
  ['Airasia Zest', 'airasia'],
  ['Cebu Pacific', 'cebupacific'],
  ['Cebgo', 'cebgo'],
  ['Skyjet', 'skyjet'],
]);

/** The logo of an airline that flies at home, if it is one that the app knows. */
export const carrierLogo = (carrier: string) => {
  const logo = logos.get(carrier);
  return logo && ImgResource.get(logo);
};
