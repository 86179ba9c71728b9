/** A browser may enlarge all texts, and draw none smaller than its member has set. What holds text grows with it. */
export const textScaleOf = (size: number) => zoom * Math.max(1, smallest / size);

const { zoom, smallest } = measured();

export const textScale = textScaleOf(14);

function measured() {
  const probe = document.createElement('span');
  probe.textContent = 'Solvano';
  probe.style.cssText = 'position: absolute; visibility: hidden; font-family: sans-serif';
  document.body.append(probe);
  const widthAt = (size: number) => {
    probe.style.fontSize = `${size}px`;
    return probe.getBoundingClientRect().width;
  };
  const large = widthAt(100);
  const size = (100 * widthAt(1)) / large;
  probe.remove();
  // What is drawn by hand keeps its size.
  const canvas = document.createElement('canvas').getContext('2d');
  if (canvas) canvas.font = '100px sans-serif';
  const drawn = canvas?.measureText('Solvano').width || large;
  const enlarged = Math.max(1, Math.round((10 * large) / drawn) / 10);
  if (size > 11 || enlarged > 1) {
    // Lines are as high as the design has them, which its own sizes fit.
    const sheet = document.createElement('style');
    sheet.textContent = '[dir] { line-height: normal !important }';
    document.head.append(sheet);
  }
  return { zoom: enlarged, smallest: size };
}
