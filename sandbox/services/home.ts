import { toPesos } from '../money';
import { page } from '../page';
import { iconPicture } from '../pictures';
import { forMember, open } from '../rest';
import type { Service } from '../Service';
import { changingDetails } from './signIn';

export const home: Service = {
  routes: {
    'GET /user/details': forMember([], ({ member }) => ({
      ...changingDetails(member),
      // Nobody has dollars. Their wallet still has its place among the others.
      wallets: member.wallets.map(({ name, balance }) =>
        name === 'USD' ? { name: null } : { name, balance: toPesos(balance) },
      ),
    })),
    'GET /portal/announcements/QRX': open([], () => {
      const articles = announcements.map(article);
      return page('Announcements', articles.join(''));
    }),
    'GET /png/:country': open(['country'], ({ fields }) =>
      iconPicture('circle-flags', fields.country.toLowerCase().replace(/\.png$/, '')),
    ),
  },
};

const announcements = [
  {
    date: 'This week',
    title: 'Send money at any hour',
    text: 'Transfers between wallets now arrive within seconds, on weekends and holidays too.',
  },
  {
    date: 'Last week',
    title: 'Keep your passwords to yourself',
    text: 'Nobody from the Velmora network will ever ask for your password or your one-time code.',
  },
  {
    date: 'Last month',
    title: 'More billers',
    text: 'Pay schools, associations and transport cards at the counter. Search them in All Services.',
  },
];

const article = ({ date, title, text }: (typeof announcements)[number]) =>
  `<article><time>${date}</time><h2>${title}</h2><p>${text}</p></article>`;
