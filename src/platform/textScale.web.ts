/** A browser may draw no text smaller than its member has set. What holds text grows with it. */
export const textScale = measured();

function measured() {
  const probe = document.createElement('span');
  probe.textContent = 'Solvano';
  probe.style.cssText = 'position: absolute; visibility: hidden; font-family: sans-serif';
  document.body.append(probe);
  const widthAt = (size: number) => {
    probe.style.fontSize = `${size}px`;
    return probe.getBoundingClientRect().width;
  };
  const scale = (10 * widthAt(14)) / widthAt(140);
  probe.remove();
  if (!(scale > 1.1)) return 1;
  // Lines are as high as the design has them, which its own sizes fit.
  const sheet = document.createElement('style');
  sheet.textContent = '[dir] { line-height: normal !important }';
  document.head.append(sheet);
  return scale;
}
