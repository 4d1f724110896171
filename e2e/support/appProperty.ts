import type { JSHandle, Page } from '@playwright/test';

interface Fiber {
  readonly child?: Fiber;
  readonly sibling?: Fiber;
  readonly memoizedProps?: Readonly<Record<string, unknown>>;
}

/** What the running app hands to its components under this name: the outermost object that has this member, a covered screen's apart. */
export const appProperty = <T>(page: Page, name: string, member: string): Promise<JSHandle<T>> =>
  page.evaluateHandle(
    ([wanted, has]) => {
      const root = document.getElementById('root') as unknown as Record<
        string,
        { stateNode: { current: Fiber } }
      >;
      // React draws into two trees by turns, and the container names only the first.
      const open = [
        root[Object.keys(root).find((key) => key.startsWith('__reactContainer$')) ?? ''].stateNode.current,
      ];
      for (let fiber = open.pop(); fiber; fiber = open.pop()) {
        const value = fiber.memoizedProps?.[wanted];
        const isCovered = (value as { isFocused?(): boolean } | undefined)?.isFocused?.() === false;
        if (typeof value === 'object' && value !== null && has in value && !isCovered) return value as T;
        if (fiber.sibling) open.push(fiber.sibling);
        if (fiber.child) open.push(fiber.child);
      }
      throw new Error(`The app hands out no "${wanted}" yet`);
    },
    [name, member] as const,
  ) as Promise<JSHandle<T>>;
