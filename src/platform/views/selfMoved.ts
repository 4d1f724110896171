/** The rows that the app has moved, and no finger since. */
export const selfMoved = new WeakSet<object>();
