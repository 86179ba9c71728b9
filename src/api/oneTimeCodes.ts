import { record, text, yes, type Answered } from './answers';

/** Whom a one-time code is sent to. */
export interface CodeRecipient {
  mobileNumber: string;
  regcode: string;
}

export interface TypedCode {
  id: string;
  inputCode: string;
  mobileNumber: string;
}

/** A code was sent; its id goes with every check and resend. */
export const codeId = record({ id: text });
export const codeSent = { code: yes, data: codeId };
export type OtpSendReply = Answered<typeof codeSent>;
