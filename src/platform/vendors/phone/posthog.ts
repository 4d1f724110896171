import type { PostHog } from 'posthog-react-native';
import type { ProductAnalytics } from '../VendorSdks';

let client: PostHog | undefined;

export const posthog: ProductAnalytics = {
  async setup(apiKey, { host, flushAt, flushInterval }) {
    const library = require('posthog-react-native') as typeof import('posthog-react-native');
    // It records no screens, purchases, pushes or positions unless it is told to.
    client = new library.PostHog(apiKey, {
      host,
      flushAt,
      flushInterval: flushInterval * 1000,
      captureAppLifecycleEvents: false,
      maxQueueSize: 1000,
    });
  },
  identify: (id, traits) => client?.identify(id, traits),
  capture: (name, properties) => client?.capture(name, properties as Parameters<PostHog['capture']>[1]),
  screen: async (name) => client?.screen(name),
  reset: () => client?.reset(),
};
