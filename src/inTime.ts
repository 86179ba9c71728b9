/** Takes what a step gives, or nothing where it takes longer. */
export const inTime = <Result>(step: Promise<Result>, milliseconds: number) =>
  Promise.race([step, new Promise<undefined>((resolve) => setTimeout(resolve, milliseconds))]);
