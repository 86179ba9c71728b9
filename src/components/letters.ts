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
