/** A browser fetches the trackers' code apart from the script that draws the launch screen. */
export const loadTrackers = () => import('./trackers');
