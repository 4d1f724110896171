import { icons as lineIcons } from '@iconify-json/lucide';
import type { FastifyReply } from 'fastify';
import { findBank } from '../data/banks';
import { campaigns } from '../data/campaigns';
import { concepts } from '../data/concepts';
import { findDepartment } from '../data/departments';
import { drawBanner } from '../pictures/drawBanner';
import { drawFilmFrame } from '../pictures/drawFilmFrame';
import {
  drawBank,
  drawBrand,
  drawCharity,
  drawDepartment,
  drawLogo,
  drawPayment,
  drawSocialSign,
  drawTile,
} from '../pictures/drawings';
import { drawProduct, drawSwatch } from '../pictures/productPicture';
import { renderPng } from '../pictures/renderPng';
import { canvas, placed } from '../pictures/svg';
import { notFound } from '../refusal';
import type { Service } from '../service';
import type { Language } from '../storefront';
import { languageOf } from '../storefront';

/** Width and height of the pictures by the place that shows them. */
const shapes: Readonly<Record<string, readonly [number, number]>> = {
  hero: [804, 735],
  banner: [750, 576],
  card: [560, 700],
  square: [804, 804],
  tile: [360, 360],
  'wide-tile': [576, 270],
};

const largest = 2000 * 2000;
/** Colours stand in addresses without their "#"; any other word is a ware's own colour. */
const colorIn = (text: string): string => (/^[\da-f]{6}$/.test(text) ? `#${text}` : '');

const send = async (reply: FastifyReply, svg: string) =>
  reply
    .type('image/png')
    .header('cache-control', 'public, max-age=86400')
    .send(await renderPng(svg));

export const open: Service = (app) => {
  app.get<{
    Params: { shape: string; concept: string; language: Language; department: string; campaign: string };
  }>('/pictures/:shape/:concept/:language/:department/:campaign.png', async ({ params }, reply) => {
    const { shape, concept, language } = params;
    const department =
      findDepartment(params.department, concept, 'ae') ?? findDepartment('cross', concept, 'ae');
    const draw = (campaign: string, size?: readonly [number, number]) => {
      if (!size || !concepts[concept] || !campaigns[campaign] || !department)
        throw notFound('No such picture');
      return drawBanner(concept, department, campaign, languageOf(language), size);
    };
    if (shape !== 'pair') return send(reply, draw(params.campaign, shapes[shape]));
    const [left, right] = params.campaign.split('+').map((campaign) => draw(campaign, shapes.card));
    const [width, height] = shapes.card;
    return send(reply, canvas(2 * width + 24, height, left + placed(width + 24, 0, right ?? '')));
  });
  app.get<{ Params: { concept: string } }>('/pictures/film/:concept.png', async ({ params }, reply) => {
    if (!concepts[params.concept]) throw notFound('No such picture');
    return send(reply, drawFilmFrame(params.concept, 0));
  });

  app.get<{ Params: Record<'concept' | 'size' | 'picture' | 'color' | 'print' | 'view', string> }>(
    '/pictures/product/:concept/:size/:picture/:color/:print/:view.png',
    async ({ params }, reply) => {
      const { concept, size, picture, print, view } = params;
      const [, width, height] = /^(\d{2,4})x(\d{2,4})$/.exec(size) ?? [];
      if (!concepts[concept] || !width || Number(width) * Number(height) > largest)
        throw notFound('No such picture');
      const look = { picture, color: colorIn(params.color), print };
      return send(reply, drawProduct(look, Number(view), [Number(width), Number(height)], concept));
    },
  );
  app.get<{ Params: { color: string } }>('/pictures/swatch/:color.png', async ({ params }, reply) =>
    send(reply, drawSwatch(colorIn(params.color))),
  );

  for (const shape of ['tile', 'wide-tile'])
    app.get<{ Params: { concept: string; icon: string; turn: string } }>(
      `/pictures/${shape}/:concept/:icon/:turn.png`,
      async ({ params }, reply) => {
        if (!concepts[params.concept]) throw notFound('No such picture');
        return send(reply, drawTile(params.concept, params.icon, Number(params.turn), shapes[shape]));
      },
    );

  app.get<{ Params: { concept: string; language: Language; department: string } }>(
    '/pictures/department/:concept/:language/:department.png',
    async ({ params }, reply) => {
      const department = findDepartment(params.department, params.concept, 'ae');
      if (!concepts[params.concept] || !department) throw notFound('No such picture');
      return send(reply, drawDepartment(params.concept, department, languageOf(params.language)));
    },
  );

  app.get<{ Params: { concept: string } }>('/pictures/brand/:concept.png', async ({ params }, reply) => {
    if (!concepts[params.concept]) throw notFound('No such picture');
    return send(reply, drawBrand(params.concept));
  });
  app.get<{ Params: { sign: string } }>('/pictures/social/:sign.png', async ({ params }, reply) =>
    send(reply, drawSocialSign(params.sign.slice(0, 3))),
  );

  app.get('/favicon.ico', async (_request, reply) => reply.code(204).send());

  // The few line drawings that the app draws itself.
  app.get<{ Params: { name: string } }>('/pictures/icon/:name.svg', async ({ params }, reply) => {
    const icon = lineIcons.icons[params.name];
    if (!icon) throw notFound('No such picture');
    return reply.type('image/svg+xml').send(canvas(24, 24, icon.body.replaceAll('currentColor', '#242428')));
  });

  app.get<{ Params: { concept: string } }>('/pictures/logo/:concept.png', async ({ params }, reply) => {
    if (!concepts[params.concept]) throw notFound('No such picture');
    return send(reply, drawLogo(params.concept));
  });
  app.get<{ Params: { language: string; code: string } }>(
    '/pictures/bank/:language/:code.png',
    async ({ params }, reply) => {
      const bank = findBank(params.code);
      if (!bank) throw notFound('No such picture');
      return send(reply, drawBank(bank, languageOf(params.language)));
    },
  );
  app.get<{ Params: { language: string } }>('/pictures/charity/:language.png', async ({ params }, reply) =>
    send(reply, drawCharity(languageOf(params.language))),
  );
  app.get<{ Params: { name: string } }>('/pictures/payment/:name.png', async ({ params }, reply) =>
    send(reply, drawPayment(params.name)),
  );
};
