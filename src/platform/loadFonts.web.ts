import { fontFiles } from '#/assets/fonts/fontFiles';

/** The browser fetches a face when a text first asks for it, and redraws the text by itself. */
export async function loadFonts(): Promise<void> {
  const style = document.createElement('style');
  style.textContent = Object.entries<string>(fontFiles)
    .map(([family, address]) => {
      // Texts are readable at once in another face; a pictogram of another face would be a box.
      const display = family === 'torvane' ? 'block' : 'swap';
      return `@font-face{font-family:"${family}";src:url("${address}");font-display:${display}}`;
    })
    .join('\n');
  document.head.append(style);
}
