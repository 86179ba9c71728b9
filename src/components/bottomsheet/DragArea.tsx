/** Where a drag moves the sheet. */
export { GestureDetector as DragArea } from 'react-native-gesture-handler';
