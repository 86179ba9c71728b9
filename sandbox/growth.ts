import { billers } from './billers';
import { addProperty, propertiesOf } from './hotels';
import { Refusal } from './Refusal';
import { pastTransactions } from './seed';
import type { World } from './World';

/** Gives a member as much as the biggest dealers have, and everybody a full list of billers. */
export function grow(world: World, username: string) {
  const member = world.members.find((each) => each.username === username);
  if (!member) throw new Refusal('Member not found');
  member.transactions = pastTransactions(member.wallets[0].balance, 20_000);

  const moreBillers = copies(billers(world), 3000, (biller, number) => ({
    ...biller,
    billerCode: 10_000 + number,
    billerName: `${biller.billerName}${number}`,
    billerDesc: `${biller.billerDesc} ${number}`,
  }));
  billers(world).push(...moreBillers);

  const moreProperties = copies(propertiesOf(world, member.regcode), 300, (property, number) => ({
    ...property,
    property_name: `${property.property_name} ${number}`,
  }));
  moreProperties.forEach((property) => addProperty(world, property));
}

/** What a list lacks to a length: its own rows over and over, each changed by a number of its own. */
function copies<Row>(rows: readonly Row[], length: number, copy: (row: Row, number: number) => Row): Row[] {
  const missing = Array.from({ length: length - rows.length }, (_, index) => index);
  return missing.map((index) => copy(rows[index % rows.length]!, index + 2));
}
