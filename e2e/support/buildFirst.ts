/** Journeys use the app as its files are now, however they were started. */
export { ensureBrowserBuild as default } from '../../scripts/browserBuild';
