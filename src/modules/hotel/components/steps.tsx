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
  property: HotelProperty;
  /** to look at */
  room: HotelRoom;
  /** to book */
  rooms: readonly HotelRoom[];
  ownProperty: HotelProperty;
  ownRoom: HotelRoom;
}

interface HotelRow extends Step<HotelStep> {
  header: Arrangement;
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
  firstName: string;
}

/** The guest's steps, the owner's, and those of both, with what was chosen so far. */
export const stepsWith = (
  { search, found, property, room, rooms, ownProperty, ownRoom }: Chosen,
  { go, keep, position, firstName }: Walk,
): Record<HotelStep, HotelRow> => ({
  services: {
    header: 'bar',
    title: 'Hotels & Staycation',
    show: () => (
      <Services
        onBooking={() => go('booking')}
        onDashboard={() => go('dashboard')}
        onChat={() => go('messages')}
      />
    ),
  },
  messages: { header: 'bar', title: 'Messages', back: 'services', show: () => <Chat /> },

  booking: {
    header: 'greeting',
    title: `Good day ${firstName}!`,
    back: 'services',
    show: () => (
      <Booking setSearch={(search) => keep({ search })} onFound={(found) => go('results', { found })} />
    ),
  },
  results: {
    header: 'bar',
    title: 'Search results',
    back: 'booking',
    show: () => <HotelList found={found} setSelectedItem={(property) => go('property', { property })} />,
  },
  property: {
    header: 'hidden',
    back: 'results',
    show: () => <SelectedItem item={property} searchParams={search} onNext={() => go('rooms')} />,
  },
  rooms: {
    header: 'bar',
    title: property.property_name,
    back: 'property',
    show: () => (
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
    show: () => <SelectedRoom item={room} searchParams={search} />,
  },
  summary: {
    header: 'bar',
    title: 'Transaction Details',
    back: 'rooms',
    show: () => <Book item={rooms} searchParams={search} property={property} />,
  },
  thread: {
    header: 'bar',
    title: property.property_name,
    back: 'rooms',
    show: () => <OwnerThread item={property} />,
  },

  dashboard: {
    header: 'greeting',
    title: `Good day ${firstName}!`,
    back: 'services',
    show: () => (
      <Dashboard onProperties={() => go('ownProperties')} onAddProperty={() => go('addProperty')} />
    ),
  },
  ownProperties: {
    header: 'bar',
    title: 'My Properties',
    back: 'dashboard',
    add: 'addProperty',
    show: () => <OwnHotelList setSelectedItem={(ownProperty) => go('ownProperty', { ownProperty })} />,
  },
  ownProperty: {
    header: 'hidden',
    back: 'ownProperties',
    show: () => (
      <OwnItem
        item={ownProperty}
        onRooms={() => go('ownRooms')}
        onAddRooms={() => go('addRoom')}
        onEditProperty={() => go('editProperty')}
      />
    ),
  },
  addProperty: {
    header: 'bar',
    title: 'New Property Information',
    back: 'ownProperties',
    show: () => <AddProperty position={position} onProperties={() => go('ownProperties')} />,
  },
  editProperty: {
    header: 'bar',
    title: 'Edit Property Information',
    back: 'ownProperty',
    show: () => (
      <EditProperty
        item={ownProperty}
        setItem={(saved) => (saved ? go('ownProperty', { ownProperty: saved }) : go('ownProperties'))}
      />
    ),
  },
  ownRooms: {
    header: 'bar',
    title: 'My Rooms',
    back: 'ownProperty',
    add: 'addRoom',
    show: () => (
      <RoomList selectedProperty={ownProperty} setSelectedItem={(ownRoom) => go('ownRoom', { ownRoom })} />
    ),
  },
  ownRoom: {
    header: 'hidden',
    back: 'ownRooms',
    show: () => <OwnRoom item={ownRoom} onEditRoom={() => go('editRoom')} />,
  },
  addRoom: {
    header: 'bar',
    title: 'New Room Information',
    back: 'ownProperty',
    show: () => <AddRooms selectedProperty={ownProperty} onRooms={() => go('ownRooms')} />,
  },
  editRoom: {
    header: 'bar',
    title: 'Edit Room Information',
    back: 'ownRoom',
    show: () => (
      <EditRoom
        item={ownRoom}
        setItem={(saved) => (saved ? go('ownRoom', { ownRoom: saved }) : go('ownRooms'))}
      />
    ),
  },
});
