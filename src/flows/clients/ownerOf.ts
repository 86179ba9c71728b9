import type { IdOwner } from './idRequests';
import type { RemittanceClient } from './RemittanceClient';

/** A client as the register of identity documents knows them. */
export const ownerOf = ({ fname, lname, mname, bdate }: RemittanceClient): IdOwner => ({
  fname,
  lname,
  mname,
  birthdate: bdate,
});
