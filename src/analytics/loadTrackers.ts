/** A phone has the trackers' code at hand, and runs it when it is first asked for. */
export const loadTrackers = async (): Promise<typeof import('./trackers')> => require('./trackers');
