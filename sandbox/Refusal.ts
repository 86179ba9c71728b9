/** How the servers say no. The gateway sends the message alone, the REST server all three. */
export class Refusal extends Error {
  constructor(
    message: string,
    readonly code = 400,
    readonly data?: unknown,
  ) {
    super(message);
  }
}

export const lostSession = () => new Refusal('Session expired', 410);
