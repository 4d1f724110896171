export { createPlainStack as createCardStack } from './createPlainStack';
