/** A browser may draw no text smaller than its member has set. What holds text grows with it. */
export const textScaleOf = (size: number) => Math.max(1, smallest / size);

const smallest = measured();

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
  const size = (100 * widthAt(1)) / widthAt(100);
  probe.remove();
  if (size > 11) {
    // Lines are as high as the design has them, which its own sizes fit.
    const sheet = document.createElement('style');
    sheet.textContent = '[dir] { line-height: normal !important }';
    document.head.append(sheet);
  }
  return size;
}
