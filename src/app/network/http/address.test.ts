/*
 * Two tables fix what addressOf produces: the first how parameters become query text, the second
 * how base, path and query are joined. Expected texts are exact, so a change in encoding or
 * parameter order fails here.
 */
import { addressOf } from './address';

/**
 * A fixed UTC instant, so the expected text is the same in every time zone.
 */
const day = new Date('2024-05-01T00:00:00Z');

// Lists get numbered brackets and records become JSON text. A null inside a list is written as
// null, while a null parameter is left out.
test.each<[string, object, string]>([
  [
    'texts and lists',
    { q: 'a b+c,d:e$f/g', ids: ['x y', 2, null] },
    'q=a+b%2Bc,d:e$f%2Fg&ids%5B0%5D=x+y&ids%5B1%5D=2&ids%5B2%5D=null',
  ],
  [
    'a page of a filtered list',
    {
      filters: [{ values: [day, '2024-05-31T23:59:00.000Z'], field: 'createdAt', operator: 'between' }],
      limit: 10,
      page: 1,
      sort: { createdAt: -1 },
    },
    'filters%5B0%5D=%7B%22values%22:%5B%222024-05-01T00:00:00.000Z%22,%222024-05-31T23:59:00.000Z%22%5D,' +
      '%22field%22:%22createdAt%22,%22operator%22:%22between%22%7D&limit=10&page=1&sort=%7B%22createdAt%22:-1%7D',
  ],
  [
    'dates, switches and quotes',
    { day, on: false, text: '"Hà"' },
    'day=2024-05-01T00:00:00.000Z&on=false&text=%22H%C3%A0%22',
  ],
  ['no nulls, except inside records', { a: null, b: undefined, c: { d: null } }, 'c=%7B%22d%22:null%7D'],
  ['half an emoji', { q: 'a\uD83D' }, 'q=a%EF%BF%BD'],
])('a query holds %s', (_, params, query) => {
  expect(addressOf({ url: 'x', params })).toBe(`https://gateway.test/x?${query}`);
});

// With params { a: null } no question mark is added, and after ?mode=GIO the next parameter is
// joined by an ampersand. An empty url leaves the base untouched.
test.each([
  [{ url: 'qldt/hoc-ky/many' }, 'https://gateway.test/qldt/hoc-ky/many'],
  [{ url: '/sotay/khaosat-v2//5' }, 'https://gateway.test/sotay/khaosat-v2//5'],
  [{ url: '/x?mode=GIO', params: { a: 1 } }, 'https://gateway.test/x?mode=GIO&a=1'],
  [{ url: '/x', params: { a: null } }, 'https://gateway.test/x'],
  [{ url: '/x', baseURL: 'https://other.test/api/' }, 'https://other.test/api/x'],
  [{ url: '', baseURL: 'https://other.test/token' }, 'https://other.test/token'],
  [{ url: 'https://other.test/bot', baseURL: '' }, 'https://other.test/bot'],
])('%j goes to %s', (config, address) => {
  expect(addressOf(config)).toBe(address);
});
