import type { ScreenName } from '#/navigation/navigatorTree';
import { type Late, late } from '#/utils/late';
import type { Screen } from './AreaScreens';

export interface Area<Name extends ScreenName = ScreenName> extends Late<unknown> {
  readonly names: readonly Name[];
  /** Nothing while the area's code is not here. */
  screen(name: Name): Screen | undefined;
}

/** An area's table of screens as a late piece. Its names stand here too, since they are asked for before it comes. */
export function area<Name extends ScreenName>(
  importTable: () => Promise<Record<string, Record<NoInfer<Name>, () => Screen>>>,
  names: readonly Name[],
  ...needs: readonly Late<unknown>[]
): Area<Name> {
  const piece = late(importTable, ...needs);
  return { ...piece, names, screen: (name) => Object.values(piece.now() ?? {})[0]?.[name]() };
}
