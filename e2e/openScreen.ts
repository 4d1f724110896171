import type { Page } from '@playwright/test';

interface Fiber {
  readonly child?: Fiber;
  readonly sibling?: Fiber;
  readonly memoizedProps?: { readonly navigation?: { navigate?(name: string, params: object): void } };
}

/** Goes to a screen by its name, as the app does, where a journey has no use for the way there. */
export const openScreen = (page: Page, name: string, params: object = {}): Promise<void> =>
  page.evaluate(
    ([target, handed]) => {
      const root = document.getElementById('root') as unknown as Record<string, Fiber>;
      const open = [root[Object.keys(root).find((key) => key.startsWith('__reactContainer$')) ?? '']];
      for (let fiber = open.pop(); fiber; fiber = open.pop()) {
        const navigation = fiber.memoizedProps?.navigation;
        if (navigation && 'stackId' in navigation) {
          navigation.navigate?.(target, handed);
          return;
        }
        if (fiber.sibling) open.push(fiber.sibling);
        if (fiber.child) open.push(fiber.child);
      }
      throw new Error('No screen is open yet');
    },
    [name, params] as const,
  );
