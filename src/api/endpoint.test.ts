import { ApiClient } from '#/http/ApiClient';
import { fakeFetch } from '#/http/fakeFetch';
import { Region } from '#/models/Region';
import { endpointOf, listOf, modelOf } from './endpoint';

const client = new ApiClient({ baseUrl: 'https://shop.example.com' });
const endpoint = endpointOf(() => client);

test('path values stay in their place', async () => {
  const sent = fakeFetch(() => ({ body: { a: 1 } }));
  const update = endpoint('PUT form', '/users/{userId}/addresses/{id}', 'update');
  await update({
    pathParams: { userId: 'a+b@c.de', id: '1/../2?x#y z' },
    params: { q: 1 },
    data: { old: 'a b' },
  });
  expect(sent[0]).toMatchObject({
    method: 'PUT',
    url: 'https://shop.example.com/users/a+b@c.de/addresses/1%2F..%2F2%3Fx%23y%20z?q=1',
    body: 'old=a%20b',
  });
  await expect(update({ pathParams: { userId: '..', id: 1 } })).rejects.toThrow('cannot stand in a path');
  expect(sent).toHaveLength(1);
});

test('answers are read into models, and an empty one holds nothing', async () => {
  const regions = endpoint('GET', '/regions', 'regions', listOf(Region, 'regions'));
  const region = endpoint('POST json', '/region', 'region', modelOf(Region));
  fakeFetch(() => ({ body: { regions: [{ isocode: 'DXB' }] } }));
  expect((await regions({}))[0].isoCode).toBe('DXB');
  fakeFetch(() => ({ body: {} }));
  expect(await regions({})).toEqual([]);
  expect(await region({ data: {} })).toEqual(new Region());
});

test.each([
  ['a member of the wrong kind', { isocode: 7 }, modelOf(Region)],
  ['a list for a record', [1], modelOf(Region)],
  ['a sentence that calls itself HTML, even where nothing is read', 'Request rejected', undefined],
])('%s ends like a call without an answer', async (_, body, read) => {
  fakeFetch(() => ({ body }));
  await expect(endpoint('POST json', '/region', 'region', read)({})).rejects.toThrow('Error from API Client');
});

test.each([
  ['<?xml version="1.0"?><html>Maintenance</html>', false],
  ['OK', true],
])('the plain text %s says that a change was made: %s', async (body, isYes) => {
  fakeFetch(() => ({ body, headers: { 'content-type': 'text/plain' } }));
  const made = endpoint('POST json', '/region', 'region')({});
  await (isYes ? expect(made).resolves.toBe(body) : expect(made).rejects.toThrow('Error from API Client'));
});
