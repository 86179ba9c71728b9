import { Platform } from 'react-native';

/** The whole palette: not every colour has a place on a screen yet. */
export const Colors = {
  colorPrimary: '#0053A0',
  colorPrimary2: '#E6F0FB',
  colorPrimaryDark: '#0053A0',
  colorPrimaryTransparent: 'rgba(255, 212, 43, 0.1)',
  colorAccent: '#FF4081',
  torquoise: '#009688',
  black: '#000000',
  lightBlack: '#484848',
  lightGreen: '#19A992',
  LightBlue: '#20A0FF',
  white: '#ffffff',
  white1: 'rgba(255, 255, 255, 0.36)',
  white2: 'rgba(255, 255, 255, 0.9)',
  green01: '#008388',
  green02: '#02656b',
  darkOrange: '#d93900',
  lightGray: '#d8d8d8',
  LightDark: '#C0CCDA',
  DarkBG: '#1f354f',
  Standard: '#C4C4C6',
  Standard2: '#1f354f',
  Standard3: '#949fb1',
  bg: '#EDEDED',
  bg2: '#DBD9D9',
  bg3: '#F7F7F7',
  bg4: '#F5F5F5',
  bg5: '#EAEAEA',
  bg6: '#F2F2F4',
  bg7: '#E0E0E0',
  bg8: '#E6E6E6',
  bg9: '#F4F4F4',
  bg10: '#EFEFEF',
  bg11: '#F4F4F4',
  bg12: '#FBFBFB',
  bg13: 'rgba(0, 0, 0, 0.08)',
  bg14: '#FFFBEC',
  acct: '#5f7382',
  pink: '#fc4c54',
  gray01: '#f3f3f3',
  gray02: '#919191',
  gray03: '#b3b3b3',
  gray04: '#484848',
  gray05: '#808080',
  gray06: '#ebebeb',
  gray07: '#f2f2f2',
  brown01: '#ad8763',
  brown02: '#7d4918',
  blue: '#4995cd',
  blue1: '#277DF1',
  blue2: '#2F80ED',
  blue3: '#E8F2FF',
  red: '#FF1B00',
  /** what is wrong, in words: `red` is too pale for them */
  error: '#C4200A',
  /** dims what lies behind a sheet or a dialog */
  backdrop: 'rgba(0, 20, 50, 0.45)',
  translucent: 'rgba(255,255,255,0.9)',
  lineColor: '#CECECE',
  txt: '#262626',
  border: '#999999',
  border1: '#E9E9E9',
  border2: '#EBEBEB',
  border3: '#C3CADC',
  border4: '#D4D4D4',
  def: '#E4E3EB',
  text1: '#B7B7B7',
  text2: '#AFAFAF',
  text3: '#CACACC',
  text4: '#D8D8D8',
  text7: '#111316',
  text8: '#C9C9C9',
  text9: '#575652',
  text10: '#A6A6A6',
  text11: '#33312C',
  text12: '#211F1A',
  text13: '#747474',
  text14: '#7C859C',
  text15: '#909090',
  yellow: '#EEB91A',
  yellow1: '#0053A0',
  yellow2: '#FFC914',
  yellow3: '#FFF9E3',
  fb: '#3B5999',
  violet: '#9790FF',
  transparent: 'transparent',
  placeholder: Platform.OS === 'android' ? '#a8a8a8' : '#C7C7CD',
  lightgray: '#575652',
  blueborder: '#0053A0',
};

/** The sizes of texts. A field, a bar or a tile has some of its own, which fit it. */
export const Size = {
  note: 12,
  /** also heads a section, in grey */
  text: 14,
  /** of a card, a dialog or a button */
  title: 16,
  page: 22,
  total: 24,
  welcome: 28,
};

/** How most boxes hold what is in them: in their middle, or side by side at one height. */
export const centred = { alignItems: 'center', justifyContent: 'center' } as const;
export const inRow = { flexDirection: 'row', alignItems: 'center' } as const;

/** The letters of most texts, in each weight and size. */
export const Regular = letters('Poppins');
export const Medium = letters('Poppins-Medium');
export const Bold = letters('Poppins-Bold');

function letters(fontFamily: string) {
  const of = (fontSize: number) => ({ fontFamily, fontSize });
  return {
    note: of(Size.note),
    text: of(Size.text),
    title: of(Size.title),
    page: of(Size.page),
    total: of(Size.total),
    welcome: of(Size.welcome),
  };
}
