import { useState } from 'react';
import { outsideLinks } from '#/platform/device/outsideLinks';
import { PermissionService } from './PermissionService';

/** For a screen that needs the position. Until a check says otherwise, it counts as allowed. */
export function useLocationAccess() {
  const [hasLocationPermission, setPermission] = useState(true);
  return {
    hasLocationPermission,
    async check(): Promise<boolean> {
      const isGranted = await PermissionService.permissionChecker();
      setPermission(isGranted);
      return isGranted;
    },
    /** A phone that has been refused asks no more: then only its settings help. */
    async allow(): Promise<boolean> {
      const isGranted = await PermissionService.requestPermission();
      setPermission(isGranted);
      if (!isGranted) await outsideLinks.openSettings();
      return isGranted;
    },
  };
}
