import { NavigationService } from '#/navigation/NavigationService';
import { RouteNames } from '#/navigation/RouteNames';
import { LocalStorage } from '#/storage/LocalStorage';
import { LocalStorageKeys } from '#/storage/LocalStorageKeys';
import type { FirstRunStep } from './firstRun';

/** Opens the step in place of the screen that is done; from the launch screen there is nothing to replace. */
export async function openFirstRunStep(
  { route, department }: FirstRunStep,
  kind: 'navigate' | 'replace' = 'replace',
): Promise<void> {
  if (department !== undefined) await LocalStorage.keep(LocalStorageKeys.defaultDepartment, department);
  NavigationService.go({ kind: route === RouteNames.app ? 'navigate' : kind, name: route });
}
