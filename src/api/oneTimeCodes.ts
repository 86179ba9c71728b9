import { id, maybe, record, text, type Answered, type Id } from './answers';

/** Whom a one-time code is sent to. */
export interface CodeRecipient {
  mobileNumber: string;
  regcode: string;
}

export interface TypedCode {
  id: Id;
  inputCode: string;
  mobileNumber: string;
}

/** Since it is read, only a record opens a gate, and no other word than a yes. */
export const passed = { code: maybe(text) };

/** A code was sent; its id goes with every check and resend. */
export const codeId = record({ id });
export const codeSent = { data: codeId };
export type OtpSendReply = Answered<typeof codeSent>;
