/*
 * Shows the configured maintenance text; without `onRetry` there is no button.
 */
import { ConfigHelper } from '#/config/ConfigHelper';
import { NoticePage } from './NoticePage';

export const AppMaintenanceScreen = () => <NoticePage text={ConfigHelper.getMaintenanceMessage} />;
