import { readFile } from 'node:fs/promises';
import { resolve } from 'node:path';
import { concepts } from '../data/concepts';
import { notFound } from '../refusal';
import type { Service } from '../service';

const films = resolve(__dirname, '../data/films');

export const open: Service = (app) => {
  // Phones' players ask for a film piece by piece.
  app.get<{ Params: { name: string } }>('/videos/:name.mp4', async ({ headers, params: { name } }, reply) => {
    if (name !== 'studio' && !Object.hasOwn(concepts, name)) throw notFound('No such film');
    const film = await readFile(resolve(films, `${name}.mp4`));
    const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(headers.range ?? '') ?? [];
    reply.type('video/mp4').header('accept-ranges', 'bytes');
    if (!from) return film;
    const last = Math.min(to ? Number(to) : film.length, film.length - 1);
    reply.code(206).header('content-range', `bytes ${from}-${last}/${film.length}`);
    return film.subarray(Number(from), last + 1);
  });

  /** The player's page, as a video site offers it for embedding. */
  app.get('/videos/studio', async (_request, reply) =>
    reply
      .type('text/html; charset=utf-8')
      .send(
        '<meta name="viewport" content="width=device-width"><body style="margin:0">' +
          '<video src="/videos/studio.mp4" controls playsinline style="display:block;width:100vw;height:100vh;object-fit:cover"></video>',
      ),
  );
};
