import { theme } from './theme';

/** The lines that a text may take: one more than usual where few letters fit into a line. */
export const lineLimit = (usual: number): number => (theme.viewport.isTight ? usual + 1 : usual);
