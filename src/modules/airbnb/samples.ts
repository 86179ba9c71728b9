import type { PictureKey } from '../../components/ImgResource';

export interface SampleHotel {
  picture: PictureKey;
  title: string;
  /** the district */
  brieflocation: string;
  /** the street address */
  location: string;
  rating: number;
}

export interface SampleRoom {
  picture: PictureKey;
  title: string;
  /** whole pesos */
  price: number;
  rating: string;
}

export const hotels: [SampleHotel, SampleHotel, SampleHotel] = [
  {
    picture: 'savoy',
    title: 'Hotel Amihan',
    brieflocation: 'Pasig',
    location: '21 Sampaguita Street, Kapitolyo, Pasig City',
    rating: 9.2,
  },
  {
    picture: 'hostel',
    title: 'Bahay Tala',
    brieflocation: 'Alabang',
    location: '8 Narra Road, Ayala Alabang, Muntinlupa City',
    rating: 8.6,
  },
  {
    picture: 'bora',
    title: 'Villa Marisol',
    brieflocation: 'Malate',
    location: '1440 Adriatico Street, Malate, Manila',
    rating: 7.9,
  },
];

export const rooms: [SampleRoom, ...SampleRoom[]] = [
  { picture: 'deluxe', title: 'Deluxe', price: 4448, rating: '4.0 stars' },
  { picture: 'premier', title: 'Premier Room', price: 6467, rating: '4.5 stars' },
  { picture: 'suite', title: 'Corner Suite', price: 7737, rating: '4.2 stars' },
];

export const reviews = [
  { comment: 'Spotless rooms, and the kindest people at the desk.', user: 'Liza', rating: 9.2 },
  { comment: 'We slept like children. The breakfast alone is worth the trip!', user: 'Paolo', rating: 9.9 },
  { comment: 'Close to everything, yet quiet at night.', user: 'Grace', rating: 8.8 },
];
