import type { Step } from '../../../components/useSteps';
import type { Position } from '../../../platform/position';
import type { HotelProperty, HotelRoom } from '../records';
import type { HotelSearchParams } from '../stay';
import { Chat } from './chat/Chat';
import { OwnerThread } from './chat/OwnerThread';
import { AvailableRoomList } from './guest/AvailableRoomList';
import { Book } from './guest/Book';
import { Booking } from './guest/Booking';
import { HotelList } from './guest/HotelList';
import { SelectedItem } from './guest/SelectedItem';
import { SelectedRoom } from './guest/SelectedRoom';
import type { Arrangement } from './Header';
import { AddProperty } from './owner/AddProperty';
import { AddRooms } from './owner/AddRooms';
import { Dashboard } from './owner/Dashboard';
import { EditProperty } from './owner/EditProperty';
import { EditRoom } from './owner/EditRoom';
import { HotelList as OwnHotelList } from './owner/HotelList';
import { RoomList } from './owner/RoomList';
import { SelectedItem as OwnItem } from './owner/SelectedItem';
import { SelectedRoom as OwnRoom } from './owner/SelectedRoom';
import { Services } from './Services';

export type HotelStep =
  | 'services'
  | 'booking'
  | 'results'
  | 'property'
  | 'rooms'
  | 'room'
  | 'summary'
  | 'thread'
  | 'messages'
  | 'dashboard'
  | 'ownProperties'
  | 'ownProperty'
  | 'addProperty'
  | 'editProperty'
  | 'ownRooms'
  | 'ownRoom'
  | 'addRoom'
  | 'editRoom';

/** What the steps hand on to one another, for as long as the screen is open. */
export interface Chosen {
  search: HotelSearchParams;
  found: readonly HotelProperty[];
  /** a guest's choice, or one of the member's own */
  property?: HotelProperty;
  /** to look at */
  room?: HotelRoom;
  /** to book */
  rooms: readonly HotelRoom[];
}

interface HotelRow extends Step<HotelStep> {
  /** a bar, unless told otherwise */
  header?: Arrangement;
  /** Without it, the bar greets the member. */
  title?: string;
  /** where the header's "+" leads */
  add?: HotelStep;
}

interface Walk {
  /** Opens a step, with what was chosen on the way to it. */
  go: (step: HotelStep, chosen?: Partial<Chosen>) => void;
  keep: (chosen: Partial<Chosen>) => void;
  /** where the member is */
  position?: Position;
}

/** The guest's steps, the owner's, and those of both, with what was chosen so far. */
export const stepsWith = (
  { search, found, property, room, rooms }: Chosen,
  { go, keep, position }: Walk,
): Record<HotelStep, HotelRow> => ({
  services: {
    title: 'Hotels & Staycation',
    show: () => <Services onStep={go} />,
  },
  messages: { title: 'Messages', back: 'services', show: () => <Chat /> },

  booking: {
    header: 'greeting',
    back: 'services',
    show: () => (
      <Booking setSearch={(search) => keep({ search })} onFound={(found) => go('results', { found })} />
    ),
  },
  results: {
    title: 'Search results',
    back: 'booking',
    show: () => <HotelList found={found} setSelectedItem={(property) => go('property', { property })} />,
  },
  property: {
    header: 'hidden',
    back: 'results',
    show: () => property && <SelectedItem item={property} searchParams={search} onNext={() => go('rooms')} />,
  },
  rooms: {
    title: property?.property_name,
    back: 'property',
    show: () =>
      property && (
        <AvailableRoomList
          item={property}
          searchParams={search}
          setSelectedItem={(room) => go('room', { room })}
          onBook={(rooms) => go('summary', { rooms })}
          onBookingChat={() => go('thread')}
        />
      ),
  },
  room: {
    header: 'hidden',
    back: 'rooms',
    show: () => room && <SelectedRoom item={room} searchParams={search} />,
  },
  summary: {
    title: 'Transaction Details',
    back: 'rooms',
    show: () => property && <Book item={rooms} searchParams={search} property={property} />,
  },
  thread: {
    title: property?.property_name,
    back: 'rooms',
    show: () => property && <OwnerThread item={property} />,
  },

  dashboard: {
    header: 'greeting',
    back: 'services',
    show: () => (
      <Dashboard onProperties={() => go('ownProperties')} onAddProperty={() => go('addProperty')} />
    ),
  },
  ownProperties: {
    title: 'My Properties',
    back: 'dashboard',
    add: 'addProperty',
    show: () => <OwnHotelList setSelectedItem={(property) => go('ownProperty', { property })} />,
  },
  ownProperty: {
    header: 'hidden',
    back: 'ownProperties',
    show: () =>
      property && (
        <OwnItem
          item={property}
          onRooms={() => go('ownRooms')}
          onAddRooms={() => go('addRoom')}
          onEditProperty={() => go('editProperty')}
        />
      ),
  },
  addProperty: {
    title: 'New Property Information',
    back: 'ownProperties',
    show: () => <AddProperty position={position} onProperties={() => go('ownProperties')} />,
  },
  editProperty: {
    title: 'Edit Property Information',
    back: 'ownProperty',
    show: () =>
      property && (
        <EditProperty
          item={property}
          setItem={(saved) => (saved ? go('ownProperty', { property: saved }) : go('ownProperties'))}
        />
      ),
  },
  ownRooms: {
    title: 'My Rooms',
    back: 'ownProperty',
    add: 'addRoom',
    show: () =>
      property && (
        <RoomList selectedProperty={property} setSelectedItem={(room) => go('ownRoom', { room })} />
      ),
  },
  ownRoom: {
    header: 'hidden',
    back: 'ownRooms',
    show: () => room && <OwnRoom item={room} onEditRoom={() => go('editRoom')} />,
  },
  addRoom: {
    title: 'New Room Information',
    back: 'ownProperty',
    show: () => property && <AddRooms selectedProperty={property} onRooms={() => go('ownRooms')} />,
  },
  editRoom: {
    title: 'Edit Room Information',
    back: 'ownRoom',
    show: () =>
      room && (
        <EditRoom
          item={room}
          setItem={(saved) => (saved ? go('ownRoom', { room: saved }) : go('ownRooms'))}
        />
      ),
  },
});
