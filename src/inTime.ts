/** Takes what a step gives, or nothing where it takes longer. */
export async function inTime<Result>(step: Promise<Result>, milliseconds: number) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const end = new Promise<undefined>((resolve) => {
    timer = setTimeout(() => resolve(undefined), milliseconds);
  });
  return Promise.race([step, end]).finally(() => clearTimeout(timer));
}

/** How long to wait for a server: a phone that loses its network in the middle of a request may never hear of it again. */
export const serverPatience = 90_000;
