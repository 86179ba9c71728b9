import { Refusal } from './Refusal';
import { type Member, type World, perWorld } from './World';

export const roomStatus = { unavailable: 0, available: 1, occupied: 2 };

export interface Room {
  id: number;
  property_id: number;
  room_name: string;
  /** of a night, in pesos, as its owner typed it */
  room_price: string | number;
  /** how many guests it takes */
  room_quantity: string;
  room_image: string;
  status: number;
  rating?: number;
  room_rating?: number;
  service_fee: string;
  inclusion: string;
}

export interface Property {
  id: number;
  property_type: string;
  property_name: string;
  property_location: string;
  property_landmark: string;
  property_image: string;
  property_ratings: string;
  latitude: string;
  longitude: string;
  regcode_owner: string;
}

interface Review {
  review_title: string;
  review_description: string;
  review_stars: number;
  client_regcode: string;
}

const lodgings = perWorld(seedLodgings);

export const propertiesOf = (world: World, owner: string) =>
  lodgings(world).properties.filter(({ regcode_owner }) => regcode_owner === owner);

export const roomsOf = (world: World, property: number) =>
  lodgings(world).rooms.filter(({ property_id }) => property_id === property);

export const reviewsOf = (world: World, room: Room) => lodgings(world).reviews.get(room.id) ?? [];

/** Finds properties by any words of their name and address. */
export function findProperties(world: World, text: string): Property[] {
  const words = text.toLowerCase().split(/[\s,]+/);
  return lodgings(world).properties.filter(({ property_name, property_location, property_landmark }) => {
    const told = [property_name, property_location, property_landmark].join(' ').toLowerCase();
    return words.every((word) => told.includes(word));
  });
}

export const findProperty = (world: World, id: string) => found(lodgings(world).properties, id);
export const findRoom = (world: World, id: string) => found(lodgings(world).rooms, id);

export function ownProperty(world: World, member: Member, id: string): Property {
  const property = findProperty(world, id);
  if (property.regcode_owner !== member.regcode) throw new Refusal('This is not your property', 403);
  return property;
}

export function addProperty(world: World, property: Omit<Property, 'id'>) {
  const { properties } = lodgings(world);
  properties.push({ ...property, id: 101 + properties.length });
}

export function addRoom(world: World, room: Omit<Room, 'id'>) {
  const { rooms } = lodgings(world);
  rooms.push({ ...room, id: 1001 + rooms.length });
}

/** What a stay costs, in pesos: a night costs whole ones. */
export const priceOf = (rooms: Pick<Room, 'room_price'>[], nights: number) =>
  nights * rooms.reduce((sum, { room_price }) => sum + wholePart(room_price), 0);

/** Hosts write "1,500", or "1,500/night". */
const wholePart = (price: string | number) => Number.parseInt(String(price).replaceAll(',', ''), 10);

function found<Row extends { id: number }>(rows: Row[], id: string): Row {
  const row = rows.find((each) => String(each.id) === id);
  if (!row) throw new Refusal('Not found', 404);
  return row;
}

function seedLodgings() {
  const { unavailable, available, occupied } = roomStatus;
  const liwayway = {
    regcode_owner: 'VLM1002744',
    property_type: 'Apartment',
    property_name: 'Liwayway Suites',
    property_location: '18 Kamuning Road, Quezon City',
    property_landmark: 'Near the Kamuning market',
    property_image: stored('hostel'),
    latitude: '14.6273',
    longitude: '121.0351',
  };
  const sinag = {
    regcode_owner: 'VLM1002744',
    property_type: 'Hotel',
    property_name: 'Hotel Sinag',
    property_location: '7 Gorordo Avenue, Cebu City',
    property_landmark: 'Beside the provincial capitol',
    property_image: stored('savoy'),
    latitude: '10.3191',
    longitude: '123.9018',
  };
  const kubo = {
    regcode_owner: 'VLM1002744',
    property_type: 'Stay',
    property_name: 'Kubo by the Shore',
    property_location: 'Station 3, Malay, Aklan',
    property_landmark: '',
    property_image: stored('bora'),
    latitude: '11.9485',
    longitude: '121.9332',
  };
  const bughaw = {
    regcode_owner: 'VLM40716',
    property_type: 'Hotel',
    property_name: 'Casa Bughaw',
    property_location: '27 Calle Hama, El Nido, Palawan',
    property_landmark: 'Across the lagoon tours',
    property_image: stored('bora'),
    latitude: '11.1801',
    longitude: '119.3893',
  };
  const properties = [liwayway, sinag, kubo, bughaw].map((property, index) => ({
    ...property,
    id: 101 + index,
    property_ratings: '0',
  }));

  const room = (
    property_id: number,
    room_name: string,
    [room_price, room_quantity]: [price: string | number, guests: string],
    picture: string,
    status = available,
    rating?: number,
  ) => ({
    ...{ property_id, room_name, room_price, room_quantity, status, rating, room_rating: rating },
    ...{ room_image: stored(picture), service_fee: '15', inclusion: 'test' },
  });
  const rooms: Room[] = [
    room(101, 'Studio', ['1850', '2'], 'deluxe', available, 4),
    room(101, 'One Bedroom', ['2600', '3'], 'premier', occupied),
    room(102, 'Standard Twin', ['2200', '2'], 'deluxe', available, 4),
    room(102, 'Family Room', ['3900', '5'], 'suite', unavailable),
    room(103, 'Beach Hut', ['1500', '4 pax'], 'premier'),
    room(104, 'Sea View', ['2499.50', '2'], 'deluxe', available, 5),
    room(104, 'Garden Family', [3100, '4'], 'suite', available, 4),
    room(104, 'Attic', ['1200.99', '4'], 'premier'),
    room(104, 'Captain’s Loft', ['5200', '6'], 'premier', occupied),
  ].map((each, index) => ({ ...each, id: 1001 + index }));

  const review = (client_regcode: string, review_stars: number, title: string, text: string): Review[] => [
    { client_regcode, review_stars, review_title: title, review_description: text },
  ];
  const reviews = new Map([
    [1001, review('VLM40716', 4, 'Quiet and clean', 'A good desk and the market around the corner.')],
    [1003, review('VLM2051938', 5, 'Like family', 'They kept our dinner warm when the ferry was late.')],
    [1006, review('VLM1002744', 5, 'What a view', 'We woke up to the lagoon every morning.')],
    [1007, review('VLM2051938', 4, 'Room for all of us', 'Four of us slept well, and breakfast was plenty.')],
  ]);

  return { properties, rooms, reviews };
}

/** The first pictures are the app's own. */
const stored = (picture: string) => `/sample-pictures/${picture}.png`;
