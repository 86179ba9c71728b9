/** Waits until the latest changes are on the screen: one frame takes them up, the next one shows them. */
export async function drawn() {
  await nextFrame();
  await nextFrame();
}

const nextFrame = () => new Promise((resolve) => requestAnimationFrame(resolve));
