import { escaped } from '../escaped';
import { invalid } from '../refusal';
import type { Service } from '../service';

/** The chat service's page. Nobody answers in it. */
export const open: Service = (app) => {
  app.get<{ Querystring: { licenseId?: string; name?: string } }>(
    '/live-chat/chat',
    async ({ query }, reply) => {
      if (!/^\d+$/.test(query.licenseId ?? '')) throw invalid('licenseId', 'There is no such account');
      const greeting = query.name ? `Hello ${escaped(String(query.name))}` : 'Hello';
      return reply.type('text/html; charset=utf-8').send(`<!doctype html>
<meta name="viewport" content="width=device-width"><title>Live chat</title>
<body style="margin: 20px; font: 16px/1.5 Lato, sans-serif; color: #242428">
<p style="max-width: 75%; padding: 12px 16px; border-radius: 16px; background: #f1f1f1">${greeting}! How can we help you today?</p>`);
    },
  );
};
