import { ensureBrowserBuild, exportBundle } from './browserBuild';

ensureBrowserBuild();
exportBundle('android', 'dist/android');
exportBundle('ios', 'dist/ios');
