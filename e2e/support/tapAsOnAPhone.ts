import type { BrowserContext } from '@playwright/test';

/**
 * On a phone a tap belongs to what the finger came down on. A browser gives it to whatever holds both that and what
 * lies under the pointer when it lifts: if a late banner moves a tile in between, its button's click opens the tile.
 */
export const tapAsOnAPhone = (context: BrowserContext) =>
  context.addInitScript(() => {
    let down: MouseEvent | undefined;
    let touched: Node | null = null;
    addEventListener(
      'mousedown',
      (event) => {
        down = event;
        touched = event.target as Node;
      },
      true,
    );
    addEventListener(
      'click',
      (click) => {
        const isTap = down?.clientX === click.clientX && down.clientY === click.clientY;
        down = undefined;
        // What a picture has just taken the place of leads nowhere any more.
        if (!isTap || click.target === touched || !touched?.isConnected) return;
        click.stopImmediatePropagation();
        touched.dispatchEvent(new MouseEvent('click', click));
      },
      true,
    );
  });
