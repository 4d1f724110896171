import { fontFiles } from '#/assets/fonts/fontFiles';
import { layoutDirection } from './direction';

/**
 * The browser fetches a face when a text first asks for it, and redraws the text by itself. Those of the first
 * screens come while the app waits for its configuration.
 */
export async function loadFonts(): Promise<void> {
  const faces = Object.entries<string>(fontFiles).map(([family, address]) => {
    // Texts are readable at once in another face; a pictogram of another face would be a box.
    const display = family === 'torvane' ? 'block' : 'swap';
    return `@font-face{font-family:"${family}";src:url("${address}");font-display:${display}}`;
  });
  // HTML texts ask for bold by weight, and would get the regular letters smeared.
  faces.push(
    `@font-face{font-family:"Lato";font-weight:700;src:url("${fontFiles['Lato-Bold']}");font-display:swap}`,
  );
  const style = document.createElement('style');
  style.textContent = faces.join('\n');
  document.head.append(style);
  for (const family of ['torvane', layoutDirection() === 'rtl' ? 'NotoKufiArabic-Regular' : 'Lato-Regular'])
    document.fonts.load(`1em "${family}"`).catch(() => {});
}
