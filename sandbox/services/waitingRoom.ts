import { textOf } from '../data/countries';
import { missingField } from '../refusal';
import type { Service } from '../service';
import { languageOf, originOf } from '../storefront';
import { configurationChanges } from './configuration';

const words = {
  title: textOf('You are in the queue|أنت في قائمة الانتظار'),
  wait: textOf('Seconds until your turn:|الثواني المتبقية حتى دورك:'),
  leave: textOf('Leave the queue|مغادرة قائمة الانتظار'),
};

/** Nobody waits at first. Each phone keeps its place in the queue. */
const queue = () => ({ seconds: 0, turns: new Map<string, number>() });
const onBoth = (value: unknown) => ({ ios: value, android: value });

/** The waiting-room service: the app's call, and the page that it leads to. */
export const open: Service = (app, state) => {
  app.patch<{ Body: { seconds: number } }>('/sandbox/control/waiting-room', async ({ body }) => {
    const room = state.part(queue);
    room.seconds = body.seconds;
    room.turns.clear();
    state.part(configurationChanges).configuration.push({
      shouldShowQueueItVirtualWaitingRoom: body.seconds > 0,
      queueItPages: onBoth(['home', 'country', '/p/']),
      queueItEngineConfig: onBoth({
        clientId: 'shops',
        eventOrAlias: `sale${Date.now()}`, // whom the last one has let in waits again
        layoutName: '',
        arabicLang: 'ar-AE',
      }),
    });
    return body;
  });

  app.post<{ Body: { userId?: string; language?: string } }>(
    '/waiting-room/api/mobileapp/queue/:client/:event/enqueue',
    async (request) => {
      const { userId, language = '' } = request.body;
      if (!userId) throw missingField('userId');
      const { seconds, turns } = state.part(queue);
      if (!seconds) return { QueueitToken: 'e_sale~rt_disabled~h_0', QueueUrl: null };
      if (!turns.has(userId)) turns.set(userId, Date.now() + seconds * 1000);
      return { QueueitToken: null, QueueUrl: `${originOf(request)}/waiting-room/?language=${language}` };
    },
  );

  app.get<{ Querystring: { userId?: string; language?: string } }>(
    '/waiting-room/',
    async (request, reply) => {
      const { userId = '', language } = request.query;
      const spoken = languageOf(language?.slice(0, 2));
      const turn = state.part(queue).turns.get(userId) ?? 0;
      return reply.type('text/html; charset=utf-8').send(`<!doctype html>
<html lang="${spoken}" dir="${spoken === 'ar' ? 'rtl' : 'ltr'}">
<meta name="viewport" content="width=device-width"><title>${words.title[spoken]}</title>
<body style="margin: 64px 24px; font: 18px/1.6 Lato, sans-serif; color: #242428; text-align: center">
<h1 style="font-size: 26px">${words.title[spoken]}</h1>
<p>${words.wait[spoken]} <b></b></p>
<p><a href="queueit://close" style="color: #1f4e79">${words.leave[spoken]}</a></p>
<script>
let left = ${Math.max(0, Math.ceil((turn - Date.now()) / 1000))};
const count = () => {
  document.querySelector('b').textContent = left;
  if (left-- > 0) setTimeout(count, 1000);
  else location.href = '/?queueittoken=e_sale~q_1';
};
count();
</script>`);
    },
  );
};
