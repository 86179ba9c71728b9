import { StyleSheet } from 'react-native';

import { inRow } from '../../components/boxes';
import { Colors } from '../../components/Colors';

const green = '#3EC70B';
const blue = '#3AB0FF';
const red = '#F94C66';

/** The look that the sample screens share. */
export const styles = StyleSheet.create({
  fullmetalbtn1: { backgroundColor: green },
  fullmetalbtn2: { backgroundColor: blue },
  fullbtn1: { marginTop: 12, borderRadius: 20, backgroundColor: green },
  fullbtn2: { marginTop: 12, borderRadius: 20, backgroundColor: blue },
  fullbtn3: { marginTop: 12, borderRadius: 20, backgroundColor: red },
  halfbtn1: { flex: 1, borderRadius: 20, backgroundColor: green },
  halfbtn2: { flex: 1, borderRadius: 20, backgroundColor: blue },
  input: { borderWidth: 1, borderColor: Colors.text13, borderRadius: 8, backgroundColor: Colors.white },
  header: { fontFamily: 'Poppins-Bold', fontSize: 26, lineHeight: 34, color: Colors.text12 },
  field: { marginTop: 12 },
  text2: { fontFamily: 'Poppins', fontSize: 15, lineHeight: 23, color: Colors.text9 },
  row: { ...inRow, gap: 12 },
  whiteBox: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    marginVertical: 12,
    paddingVertical: 10,
    borderRadius: 12,
    backgroundColor: Colors.bg6,
  },
  pinkyBox: { marginBottom: 16, padding: 12, borderRadius: 20, backgroundColor: '#FFF1F3' },
});
