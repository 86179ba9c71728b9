import { type Client, clientsOf, findClients, registerClient } from '../clients';
import { signedWithPassword, unsigned } from '../gateway';
import { Refusal } from '../Refusal';
import type { Service } from '../Service';
import type { World } from '../World';

/** The network's register of walk-in clients, on which most partners' services rely. */
export const walkInClients: Service = {
  actions: {
    'qrx_vudev_service/remittance_search_user': unsigned(['search_key', 'regcode'], ({ world, fields }) => {
      const found = findClients(world, fields.search_key);
      if (found.length === 0) throw new Refusal('NO MATCH FOUND');
      return { result: found.map(toRow) };
    }),
    'qrx_vudev_service/remittance_add_user': signedWithPassword(
      [
        'firstname',
        'middlename',
        'lastname',
        'mobileno',
        'gender',
        'address',
        'country',
        'birthday',
        'email',
      ],
      ({ world, fields }) => {
        const birthDate = new Date(fields.birthday);
        if (Number.isNaN(birthDate.getTime())) throw new Refusal('Invalid birthday');
        const client = registerClient(world, {
          firstName: fields.firstname,
          middleName: fields.middlename,
          lastName: fields.lastname,
          birthDate: birthDate.toISOString().slice(0, 10),
          gender: fields.gender,
          // Some forms send the number without the "0" in front.
          mobile: fields.mobileno.replace(/^(?!0)/, '0'),
          email: fields.email,
          address: fields.address,
          country: fields.country,
        });
        return { LC: cardNumber(client) };
      },
    ),
  },
};

const cardNumber = ({ id }: Client) => `LC${id}`;

function toRow(client: Client) {
  const { id, firstName, middleName = '', lastName } = client;
  return {
    ids: id,
    fullname: fullName(client),
    fname: firstName,
    mname: middleName,
    lname: lastName,
    bdate: client.birthDate,
    address: client.address,
    email: client.email,
    mobileno: client.mobile,
    loyaltycardno: cardNumber(client),
  };
}

/** The register leaves the blanks of what a name lacks. */
const fullName = ({ firstName, lastName }: Client) => `${firstName} ${lastName} `;

/** The client whom a send names by the card number. */
export function clientByCard(world: World, card: string): Client {
  const client = clientsOf(world).find((each) => cardNumber(each) === card);
  if (!client) throw new Refusal('Client not found');
  return client;
}

/** Who is named beside the card number must be named as the register does. */
export function checkName(client: Client, name: string) {
  if (name !== fullName(client)) throw new Refusal('The name does not match');
}
