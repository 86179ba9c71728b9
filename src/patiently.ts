/** Tries a step again for a while that may fail only for the moment. */
export async function patiently<Result>(
  step: () => Promise<Result>,
  pause: number,
  tries = 10,
): Promise<Result> {
  try {
    return await step();
  } catch (error) {
    if (tries === 1) throw error;
    await new Promise((resolve) => setTimeout(resolve, pause));
    return patiently(step, pause, tries - 1);
  }
}
