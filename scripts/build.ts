import { exportBundle, webRoot } from './browserBuild';

exportBundle('web', webRoot);
exportBundle('android', 'dist/android');
exportBundle('ios', 'dist/ios');
