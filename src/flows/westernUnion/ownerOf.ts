import type { IdOwner } from '../clients/idRequests';
import type { RemittanceClient } from '../clients/RemittanceClient';

/** A client as the register of identity documents knows them. */
export const ownerOf = ({ fname, lname, mname, bdate }: RemittanceClient): IdOwner => ({
  fname,
  lname,
  mname,
  birthdate: bdate,
});
