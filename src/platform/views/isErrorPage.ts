/** Whether a page in a frame has come with an error's status. */
export function isErrorPage(page: Window | null | undefined): boolean {
  const [visit] = page?.performance.getEntriesByType('navigation') ?? [];
  return ((visit as PerformanceNavigationTiming | undefined)?.responseStatus ?? 0) >= 400;
}
