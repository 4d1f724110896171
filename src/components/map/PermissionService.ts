import { position } from '#/platform/device/position';

const requestPermission = (): Promise<boolean> => position.askFor().catch(() => false);

/** Whether the app may know where the phone is. A failure counts as a refusal. */
export const PermissionService = {
  requestPermission,
  /** Asks the shopper only where it is not granted yet. */
  permissionChecker: (): Promise<boolean> =>
    position.isAllowed().then(
      (isAllowed) => isAllowed || requestPermission(),
      () => false,
    ),
};
