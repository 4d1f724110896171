import type { Experience } from '../VendorSdks';

const library = () =>
  (require('@contentsquare/react-native-bridge') as typeof import('@contentsquare/react-native-bridge'))
    .default;

export const contentsquare: Experience = {
  screen: (name) => library().send(name),
  transaction: (amount, currency, id) => library().sendTransaction(amount, currency, id),
  dynamicVariable: (key, value) => library().sendDynamicVar(key, value),
};
