import { createSandbox } from '../../../sandbox/server';
import { campaignPicture } from './sampleBanners';
import { samplePictures } from './samplePictures';

test('the sandbox has the pictures that the stories name', async () => {
  const server = createSandbox({ settings: {}, webRoot: '.' });
  for (const url of [...samplePictures, campaignPicture('card', 'sale')])
    expect([url, (await server.inject(url)).statusCode]).toEqual([url, 200]);
  await server.close();
}, 60_000);
