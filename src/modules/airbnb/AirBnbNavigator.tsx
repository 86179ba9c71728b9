import { featureStack } from '../../components/stack/featureStack';
import { oneOf } from '../../components/stack/lazyScreen';
import { countedHeader } from './countedHeader';
import type { AirBnbRoutes } from './routes';

export { airbnb } from './reducer';

const lists = () => import('./components/listScreens');
const details = () => import('./components/detailScreens');
const forms = () => import('./components/formScreens');

/** A walk through a booking service that is still to come, on sample data. */
export const AirBnbNavigator = featureStack<AirBnbRoutes>({
  AirBnb: { title: 'Online Booking', screen: () => import('./components/Search') },
  PlaceSearch: { title: 'PlaceSearch', screen: () => import('./components/PlaceSearch') },
  CalendarPicker: { title: 'CalendarPicker', screen: () => import('./components/CalendarPicker') },
  PersonPicker: { title: 'PersonPicker', screen: () => import('./components/PersonPicker') },
  SearchResults: { title: 'Search Results', screen: oneOf(lists, 'SearchResults') },
  BookingHotelDetails: { title: 'Hotel Details', screen: oneOf(details, 'HotelDetails') },
  SelectRoom: {
    title: 'Select Rooms',
    options: countedHeader('shopping-cart'),
    screen: oneOf(lists, 'SelectRoom'),
  },
  RoomDetails: { title: 'Room Information', screen: oneOf(details, 'RoomDetails') },
  PaymentDetails: { title: 'Payment Details', screen: () => import('./components/PaymentDetails') },
  ChatScreen: { title: 'Messages', screen: () => import('./components/Chat') },

  Dashboard: {
    title: 'Dashboard',
    options: countedHeader('comment'),
    screen: () => import('./components/Dashboard'),
  },
  PropertyScreen: { title: 'My Properties', screen: oneOf(lists, 'Properties') },
  AddPropertyScreen: { title: 'Add Property', screen: oneOf(forms, 'AddProperty') },
  EditPropertyScreen: { title: 'Edit Property', screen: oneOf(forms, 'EditProperty') },
  RoomScreen: { title: 'My Rooms', screen: oneOf(lists, 'Rooms') },
  AddRoomScreen: { title: 'Add Room', screen: oneOf(forms, 'AddRoom') },
  EditRoomScreen: { title: 'Edit Room', screen: oneOf(forms, 'EditRoom') },
});
