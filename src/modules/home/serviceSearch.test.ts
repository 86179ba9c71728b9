import { isBiller, searchServices } from './serviceSearch';

const billers = [
  { billerCode: '1', billerName: 'MWSS', billerDesc: 'MANILA WATER', billerGroup: 'Utilities' },
  { billerCode: '2', billerName: 'MARKUP', billerDesc: 'MARKET DUES', billerGroup: 'Network' },
  { billerCode: '3', billerName: 'ICT', billerDesc: 'INTERNET NORTH', billerGroup: 'Utilities' },
  { billerCode: '4', billerName: 'NONE' },
].map((biller) => ({ ...biller, transFee: 0 }));

const found = (query: string) =>
  searchServices(query, billers).map(({ title, data: [rows] }) => [
    title,
    ...rows.map((row) => (isBiller(row) ? row.billerDesc : row.name)),
  ]);

it('finds services and billers by their first letters, grouped in the order of their first row', () => {
  expect(found('m')).toEqual([
    ['Velmora Products & Services', 'Marketplace', 'Members'],
    ['Send Money', 'MYR Fund'],
    ['Network', 'My Points', 'MLM Income', 'MARKET DUES'],
    ['Domestic', 'Markup'],
    ['International', 'Markup'],
    ['Utilities', 'MANILA WATER'],
  ]);
  expect(found('INT')).toEqual([
    ['Travel and Tours', 'International'],
    ['International', 'International/UAE'],
    ['Utilities', 'INTERNET NORTH'],
  ]);
  expect(found(' m')).toEqual([]);
  expect(found('')).toEqual([expect.arrayContaining(['Solvano', 'Hotel', 'Members'])]);
});
