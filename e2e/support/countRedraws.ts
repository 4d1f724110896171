import type { JSHandle, Page } from '@playwright/test';

/** Runs in the page. React keeps an element's last inputs on the element, and every redrawing makes them anew. */
function watchCostlyParts() {
  const last = (id: string) => [...document.querySelectorAll(`[data-testid="${id}"]`)].at(-1);
  const inputsOf = (element: Element) =>
    Object.entries(element).find(([key]) => key.startsWith('__reactProps'))?.[1];
  // Each section stands in a view of its own, the overview first among those below the fold.
  const overview = last('txtOverviewHeading')?.parentElement?.parentElement;
  const sections = [...(overview?.parentElement?.children ?? [])];
  const parts = [last('cProducts'), ...sections.slice(sections.indexOf(overview as Element))];
  const watched = parts
    .flatMap((part) => [...(part?.querySelectorAll('*') ?? [])])
    .filter(inputsOf)
    .map((element) => ({ element, inputs: inputsOf(element) }));
  return () => ({
    watched: watched.length,
    redrawn: watched.filter(({ element, inputs }) => !element.isConnected || inputsOf(element) !== inputs)
      .length,
  });
}

/** How many elements of a product page's gallery, overview, reviews and rails are drawn again during `work`. */
export async function countRedraws(page: Page, work: () => Promise<void>) {
  const count: JSHandle<ReturnType<typeof watchCostlyParts>> = await page.evaluateHandle(watchCostlyParts);
  await work();
  return count.evaluate((now) => now());
}
