import { type MemberCall, type Request, readFields } from '../calls';
import {
  type Property,
  type Room,
  addProperty,
  addRoom,
  findProperties,
  findRoom,
  ownProperty,
  priceOf,
  propertiesOf,
  reviewsOf,
  roomStatus,
  roomsOf,
} from '../hotels';
import { Refusal } from '../Refusal';
import { forMember, ok, open } from '../rest';
import type { Service } from '../Service';
import { siteFile } from '../site';
import { completedStays } from './hotelBookings';
import { inquirersOf } from './hotelChat';

const pair = ['regcode', 'session'] as const;
const stay = ['occupancy_count', 'checkIn', 'checkOut', 'adult', 'children', 'totalDays'] as const;
const propertyFields = [
  'property_type',
  'property_name',
  'property_location',
  'property_landmark',
  'property_ratings',
  'property_image',
] as const;
const roomFields = [
  'room_name',
  'room_price',
  'room_quantity',
  'room_image',
  'service_fee',
  'inclusion',
] as const;

/** Lodgings: for guests who look for one, and for the members who own them. */
export const hotels: Service = {
  routes: {
    'POST /v2-hotels-search/search_properties': forMember([...pair, 'property_location', ...stay], (call) => {
      if (Number(call.fields.totalDays) < 1) throw new Refusal('Invalid dates');
      return ok(findProperties(call.world, call.fields.property_location).map(shownTo(call)));
    }),
    'POST /v2-hotels-rooms/fetch_rooms': forMember([...pair, 'property_id'], rooms),
    'POST /v2-hotels-rooms/fetch_rooms_owner': forMember([...pair, 'property_id'], (call) => {
      ownProperty(call.world, call.member, call.fields.property_id);
      return rooms(call);
    }),
    'POST /v2-hotels-review/fetch_review_on_room': forMember([...pair, 'rooms_id'], ({ world, fields }) =>
      ok(reviewsOf(world, findRoom(world, fields.rooms_id))),
    ),
    'POST /v2-hotels-dashboard/dashboard': forMember(['regcode'], (call) => {
      const { world, fields } = call;
      const properties = propertiesOf(world, fields.regcode);
      const allRooms = properties.flatMap((property) => roomsOf(world, property.id));
      const reviews = allRooms.flatMap((room) => reviewsOf(world, room));
      return ok({
        views: properties.length * 37,
        inqueries: inquirersOf(world, fields.regcode).size,
        availableRoomsCount: allRooms.filter(({ status }) => status === roomStatus.available).length,
        reviews: { count: reviews.length, rows: reviews },
        completed: { count: completedStays(world, fields.regcode) },
        properties: { count: properties.length, rows: properties.map(shownTo(call)) },
      });
    }),

    'POST /v2-hotels-property/fetch_properties': forMember([...pair, 'regcode_owner'], (call) =>
      ok(propertiesOf(call.world, call.fields.regcode_owner).map(shownTo(call))),
    ),
    'POST /v2-hotels-property/add_property': forMember(
      [...pair, 'regcode_owner'],
      ({ world, member, body }) => {
        // Not every owner tells where on the map it lies.
        const { latitude = '', longitude = '' } = body;
        const place = { latitude: String(latitude), longitude: String(longitude) };
        addProperty(world, { ...readFields(body, propertyFields), ...place, regcode_owner: member.regcode });
        return { code: 200, message: 'Success' };
      },
    ),
    'POST /v2-hotels-property/edit_property': forMember([...pair, 'regcode_owner', 'id'], (call) => {
      const { world, member, body, fields } = call;
      const property = ownProperty(world, member, fields.id);
      return ok(shownTo(call)(Object.assign(property, readFields(body, propertyFields))));
    }),
    'POST /v2-hotels-rooms/add_room': forMember(
      [...pair, 'property_id'],
      ({ world, member, fields, body }) => {
        const { id } = ownProperty(world, member, fields.property_id);
        addRoom(world, { ...roomDetails(body), property_id: id });
        return { code: 200, message: 'Success' };
      },
    ),
    'POST /v2-hotels-rooms/edit_room': forMember([...pair, 'id'], (call) => {
      const { world, member, body, fields } = call;
      const room = findRoom(world, fields.id);
      ownProperty(world, member, String(room.property_id));
      return ok(withPicture(call)(Object.assign(room, roomDetails(body))));
    }),
    'GET /sample-pictures/:file': open(['file'], async ({ fields }) => {
      const picture = await siteFile('src/assets/images/hotels', `/${fields.file}`, false);
      if (!picture) throw new Refusal('Not found', 404);
      return picture;
    }),
  },
};

function rooms(call: MemberCall<'property_id'>) {
  const { world, fields } = call;
  return ok(roomsOf(world, Number(fields.property_id)).map(withPicture(call)));
}

function roomDetails(body: Request['body']) {
  const { room_status, ...details } = readFields(body, ['room_status', 'room_availability', ...roomFields]);
  if (!(priceOf([details], 1) > 0)) throw new Refusal('Invalid amount');
  return { ...details, status: Number(room_status) };
}

/** A property as an answer tells it, with its owner, and whether its rooms are free. */
function shownTo({ world, address }: Request) {
  return (property: Property) => {
    const { regcode, firstName, middleName, lastName } = world.member(property.regcode_owner);
    return {
      ...property,
      property_image: complete(property.property_image, address),
      owner: { regcode, firstName, middleName, lastName },
      rooms: roomsOf(world, property.id).map(({ status }) => ({ status })),
    };
  };
}

const withPicture =
  ({ address }: Pick<Request, 'address'>) =>
  (room: Room) => ({ ...room, room_image: complete(room.room_image, address) });

/** The first pictures are known by their path alone. */
const complete = (picture: string, address: string) =>
  picture.startsWith('/') ? address + picture : picture;
