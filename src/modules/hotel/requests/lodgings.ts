import { maybe, read, record, shown, type Carried } from '../../../api/answers';
import { signer } from '../../../api/signature';
import { post, postForList } from '../../../api/transports';
import { uploadPicture } from '../../../api/upload';
import { serverAddress } from '../../../AppConfig';
import { holdAlert } from '../../../platform/alert';
import type { Position } from '../../../platform/position';
import type { Unclear } from '../../../store/sayings';
import { request } from '../../../store/request';
import {
  dashboard,
  property,
  review,
  room,
  roomStatus,
  type HotelProperty,
  type HotelRoom,
} from '../records';
import { to } from '../routes';
import type { HotelSearchParams } from '../stay';
import * as types from '../types';

/** What an owner tells of a property. */
export interface PropertyDetails {
  property_type: string;
  property_name: string;
  property_location: string;
  property_landmark: string;
}

export interface RoomDetails {
  room_name: string;
  room_quantity: string;
  room_price: string;
  isAvailable: boolean;
}

const unsaved = (what: string): Unclear => ({
  message: `We could not confirm whether your ${what} was saved. Please look at it before you save it again.`,
  look: { label: 'View Properties', route: to('Hotel', { step: 'ownProperties' }) },
});

const unchanged = {
  message: 'We could not confirm whether your changes were saved. Please save them once more.',
};

const signed = () => ({ regcode: signer().regcode, session: signer().session });

const dashboardOf = post('/v2-hotels-dashboard/dashboard', { data: dashboard });
const reviewsOf = postForList('/v2-hotels-review/fetch_review_on_room', review);

const roomList = (path: string) =>
  request({
    types: types.FETCH_ROOMS_HOTELS,
    slot: 'FetchRoomsHotelResponse',
    startsFresh: true,
    resets: [types.RESET_ROOM_LIST],
    fields: (property_id: HotelProperty['id']) => ({ property_id, ...signed() }),
    via: postForList(path, room),
  });

/** Properties and their rooms, as guests find them and owners keep them. */
export const lodgings = {
  SearchHotels: request({
    types: types.SEARCH_HOTELS,
    slot: 'SearchHotelsResponse',
    startsFresh: true,
    resets: [types.RESET_SEARCH_HOTEL],
    fields: (search: HotelSearchParams) => ({
      session: signer().session,
      regcode: signer().regcode,
      ...search,
    }),
    via: postForList('/v2-hotels-search/search_properties', property),
    keep: ({ code, data }) => ({
      code,
      data: data.filter(({ rooms }) => rooms.some(({ status }) => status === roomStatus.Available)),
    }),
  }),
  FetchRoomsHotel: roomList('/v2-hotels-rooms/fetch_rooms'),
  FetchRoomsHotelOwner: roomList('/v2-hotels-rooms/fetch_rooms_owner'),
  fetchRoomsReviews: request({
    types: types.FETCH_ROOMS_REVIEWS,
    slot: 'FetchRoomsReviewsResponse',
    startsFresh: true,
    resets: [types.RESET_ROOM_LIST],
    fields: (rooms: readonly HotelRoom[]) => ({ rooms, ...signed() }),
    via: async ({ rooms, ...signer }, isForGood) => {
      const answers = await Promise.all(
        rooms.map((each) => reviewsOf({ rooms_id: each.id, ...signer }, isForGood)),
      );
      return { code: 200, data: answers.flatMap(({ data }) => data) };
    },
  }),
  FetchDashboard: request({
    types: types.FETCH_DASHBOARD,
    slot: 'FetchDashboardResponse',
    startsFresh: true,
    resets: [types.RESET_ERROR],
    fields: (owner: string) => ({ regcode: owner }),
    via: (sent, isForGood) =>
      dashboardOf(sent, isForGood).catch((refusal) => {
        // It may lack the reviews alone, and says so beside whatever else it tells.
        const { error, ...told } = read(dashboard, refusal) ?? {};
        if (Object.values(told).every((each) => each === undefined)) throw refusal;
        return { code: 200, data: { ...told, error } };
      }),
  }),
  FetchHotelProperty: request({
    types: types.FETCH_PROPERTY_HOTELS,
    slot: 'FetchHotelPropertyResponse',
    startsFresh: true,
    resets: [types.RESET_ERROR],
    fields: () => ({ session: signer().session, regcode: signer().regcode, regcode_owner: signer().regcode }),
    via: postForList('/v2-hotels-property/fetch_properties', property),
  }),

  AddHotelProperty: request({
    types: types.ADD_HOTEL_PROPERTY,
    slot: 'AddHotelPropertyResponse',
    startsFresh: true,
    resets: [types.RESET_ADD_PROPERTY],
    fields: async (details: PropertyDetails, place: Position | undefined, picture: string) => ({
      ...propertyFields(details),
      ...place,
      property_image: await storePicture(picture),
    }),
    via: post('/v2-hotels-property/add_property', {}),
    deed: ({ property_name }) => ({ service: 'New property', whom: property_name }),
    done: () => tellAdded('Property'),
    unclear: unsaved('property'),
  }),
  EditHotelProperty: request({
    types: types.EDIT_HOTEL_PROPERTY,
    slot: 'EditHotelPropertyResponse',
    startsFresh: true,
    resets: [types.RESET_UPDATE_PROPERTY],
    fields: async (
      { id, property_image }: HotelProperty,
      details: PropertyDetails,
      newPicture: string | undefined,
    ) => ({
      id,
      ...propertyFields(details),
      property_image: newPicture ? await storePicture(newPicture) : property_image,
    }),
    via: post('/v2-hotels-property/edit_property', { data: maybe(record(property)) }),
    deed: (_property, { property_name }) => ({ service: 'Property', whom: property_name }),
    canRepeat: true,
    done: (_, [, { property_name }]) => holdAlert(property_name, 'Your changes were saved.'),
    unclear: unchanged,
  }),
  AddPropertyRoom: request({
    types: types.ADD_PROPERTY_ROOM,
    slot: 'AddPropertyRoomResponse',
    startsFresh: true,
    resets: [types.RESET_ADD_ROOM],
    fields: async (
      property_id: HotelProperty['id'],
      { room_name, room_price, room_quantity, isAvailable }: RoomDetails,
      picture: string,
    ) => ({
      ...signed(),
      room_name,
      room_price,
      room_availability: 1,
      room_quantity,
      room_image: await storePicture(picture),
      service_fee: '15',
      property_id,
      room_status: isAvailable ? '1' : '0',
      inclusion: 'test',
    }),
    via: post('/v2-hotels-rooms/add_room', {}),
    deed: (property_id, { room_name }) => ({
      service: 'New room',
      whom: room_name,
      key: [property_id, room_name],
    }),
    done: () => tellAdded('Room'),
    unclear: unsaved('room'),
  }),
  EditRoomHotel: request({
    types: types.EDIT_ROOM_HOTEL,
    slot: 'EditRoomHotelResponse',
    startsFresh: true,
    resets: [types.RESET_UPDATE_ROOM],
    fields: async (
      { id, room_price, room_quantity, room_image, service_fee, inclusion }: HotelRoom,
      { room_name, isAvailable, ...typed }: RoomDetails,
      newPicture: string | undefined,
    ) => ({
      id,
      ...signed(),
      room_name,
      room_price: unlessTyped(room_price, typed.room_price),
      room_availability: unlessTyped(room_quantity, typed.room_quantity),
      room_quantity: unlessTyped(room_quantity, typed.room_quantity),
      room_image: newPicture ? await storePicture(newPicture) : room_image,
      service_fee,
      room_status: isAvailable ? 1 : 0,
      inclusion,
    }),
    via: post('/v2-hotels-rooms/edit_room', { data: maybe(record(room)) }),
    deed: (_room, { room_name }) => ({ service: 'Room', whom: room_name }),
    canRepeat: true,
    done: (_, [, { room_name }]) => holdAlert(room_name, 'Your changes were saved.'),
    unclear: unchanged,
  }),
};

const tellAdded = (what: string) =>
  holdAlert('Information', `${what} successfully added!`, [{ text: 'Okay' }]);

/** What an owner leaves alone goes back as it came. */
const unlessTyped = (stored: Carried, typed: string) => (typed === shown(stored) ? stored : typed);

const propertyFields = (details: PropertyDetails) => ({
  session: signer().session,
  regcode: signer().regcode,
  property_location: details.property_location,
  regcode_owner: signer().regcode,
  property_type: details.property_type,
  property_name: details.property_name,
  property_landmark: details.property_landmark,
  property_ratings: '0',
});

/** Other members see a picture by its whole address. */
async function storePicture(picture: string) {
  const { filename } = await uploadPicture('/src/upload/hotels', picture, ['filename']);
  return `${serverAddress()}/src/files/hotels/${filename}`;
}
