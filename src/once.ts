/** Takes an asynchronous step once for all who ask. One that failed is taken again by the next who asks. */
export function once<Result>(step: () => Promise<Result>): () => Promise<Result> {
  let result: Promise<Result> | undefined;
  return () => {
    result ??= step().catch((error) => {
      result = undefined;
      throw error;
    });
    return result;
  };
}
