import type { Plain } from '../../navigation/routes';
import { within } from '../../navigation/within';
import type { SampleHotel, SampleRoom } from './samples';

export interface AirBnbRoutes {
  /** `note` stands behind the check-in date: the pickers bring it back */
  AirBnb: { note: string };
  PlaceSearch: Plain;
  CalendarPicker: Plain;
  PersonPicker: Plain;
  SearchResults: Plain;
  BookingHotelDetails: { hotel: SampleHotel };
  SelectRoom: Plain;
  RoomDetails: { room: SampleRoom };
  PaymentDetails: { room: SampleRoom };
  ChatScreen: { hotel: SampleHotel };
  Dashboard: Plain;
  PropertyScreen: Plain;
  AddPropertyScreen: Plain;
  EditPropertyScreen: Plain;
  RoomScreen: Plain;
  AddRoomScreen: Plain;
  EditRoomScreen: Plain;
}

export const { navigate } = within('AirBnbNavigator');
