// Makes the film of each brand's home page in the sandbox: `npx tsx scripts/art/campaignFilms.ts`. It needs ffmpeg.
import { execFileSync } from 'node:child_process';
import { resolve } from 'node:path';
import { concepts } from '../../sandbox/data/concepts';
import { drawFilmFrame } from '../../sandbox/pictures/drawFilmFrame';
import { renderPng } from '../../sandbox/pictures/renderPng';

const seconds = 6;
const rate = 24;
const encoding =
  '-c:v libx264 -profile:v main -pix_fmt yuv420p -crf 30 -preset slow -movflags +faststart -bitexact';

async function film(concept: string): Promise<void> {
  const times = Array.from({ length: seconds * rate }, (_, frame) => frame / (seconds * rate));
  const frames = await Promise.all(times.map((time) => renderPng(drawFilmFrame(concept, time))));
  const file = resolve(__dirname, `../../sandbox/data/films/${concept}.mp4`);
  const input = `-y -loglevel error -f image2pipe -framerate ${rate} -i -`;
  execFileSync('ffmpeg', [...`${input} ${encoding}`.split(' '), file], { input: Buffer.concat(frames) });
}

Object.keys(concepts).reduce((before, concept) => before.then(() => film(concept)), Promise.resolve());
