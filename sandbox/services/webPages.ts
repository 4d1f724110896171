import { readFileSync } from 'node:fs';
import { concepts } from '../data/concepts';
import { countries } from '../data/countries';
import { webPages } from '../data/webPages';
import { notFound } from '../refusal';
import type { Service } from '../service';
import { type Language, originOf } from '../storefront';

const kufi = '@expo-google-fonts/noto-kufi-arabic';
const fonts: Readonly<Record<string, string>> = {
  'lato-400': require.resolve('lato-webfont/fonts/Lato-Regular.ttf'),
  'lato-700': require.resolve('lato-webfont/fonts/Lato-Bold.ttf'),
  'kufi-400': require.resolve(`${kufi}/400Regular/NotoKufiArabic_400Regular.ttf`),
  'kufi-700': require.resolve(`${kufi}/700Bold/NotoKufiArabic_700Bold.ttf`),
};
const faces = Object.keys(fonts).map((name) => {
  const [family, weight] = name.split('-');
  return `@font-face { font-family: ${family}; font-weight: ${weight}; src: url(/fonts/${name}.ttf) }`;
});

const style = `
${faces.join('\n')}
html { scrollbar-width: none }
body { margin: 0; font: 16px/1.6 lato, kufi, sans-serif; color: #242428; background: #fff }
header, footer { padding: 16px 20px; background: #f1eef3 }
h1 { margin: 0 0 12px; font-size: 26px; line-height: 1.3 }
h2 { margin: 24px 0 4px; font-size: 18px }
p { margin: 0 0 12px }
main { padding: 20px; max-width: 640px; margin: auto }
a, button { color: #1f4e79; font: inherit; font-weight: 700 }
button { padding: 12px 20px; border: 0; border-radius: 6px; color: #fff; background: #1f4e79 }`;

/** The storefront's web site, as far as the app opens it. Header and footer are there for the app to hide. */
export const open: Service = (app) => {
  const codes = Object.keys(countries).join('|');
  app.get<{ Params: { country: string; language: Language; page: string } }>(
    `/:country(^(?:${codes})$)/:language(^(?:en|ar)$)/:page`,
    async (request, reply) => {
      const { country, language } = request.params;
      const page = webPages[request.params.page];
      if (!page) throw notFound(`There is no web page ${request.url.split('?')[0]}`);
      const title = page.title[language];
      const shop = `${originOf(request)}/${country}/${language}`;
      return reply.type('text/html; charset=utf-8').send(`<!doctype html>
<html lang="${language}" dir="${language === 'ar' ? 'rtl' : 'ltr'}">
<head><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>${title}</title><style>${style}</style></head>
<body><header>${Object.values(concepts)
        .slice(0, 3)
        .map(({ name }) => name[language])
        .join(' · ')}</header>
<main id="main-part"><h1>${title}</h1>
${page.paragraphs.map((text) => `<p>${text[language]}</p>`).join('\n')}
${page.sections?.map(({ heading, words }) => `<h2>${heading[language]}</h2><p>${words[language]}</p>`).join('\n') ?? ''}
${page.extra?.[language].replaceAll('{shop}', shop) ?? ''}
</main><footer>${countries[country].name[language]}</footer></body></html>`);
    },
  );

  app.get<{ Params: { name: string } }>('/fonts/:name.ttf', async ({ params }, reply) => {
    if (!Object.hasOwn(fonts, params.name)) throw notFound('There is no such font');
    return reply.type('font/ttf').send(readFileSync(fonts[params.name]));
  });

  app.get<{ Params: { platform: string; concept: string } }>(
    '/store/:platform/:concept',
    async ({ params }, reply) => {
      const name = concepts[params.concept]?.name.en;
      if (!name) throw notFound('There is no such app');
      return reply
        .type('text/html; charset=utf-8')
        .send(`<!doctype html><title>${name}</title><h1>${name}</h1>`);
    },
  );
};
