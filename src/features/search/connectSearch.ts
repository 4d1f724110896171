import { createMemoryCache, createNullCache, type Host, type Requester } from '@algolia/client-common';
import { type SearchClient, searchClient } from '@algolia/client-search';
import { ConfigHelper } from '#/config/ConfigHelper';

/** Calls go the way of all the app's calls, and one limit covers an answer from its first byte to its last. */
const requester: Requester = {
  async send({ url, method, headers, data, responseTimeout }) {
    const limit = new AbortController();
    const timer = setTimeout(() => limit.abort(), responseTimeout);
    try {
      const answer = await fetch(url, {
        method,
        headers,
        body: data as string | undefined,
        signal: limit.signal,
      });
      return { status: answer.status, content: await answer.text(), isTimedOut: false };
    } catch (error) {
      return { status: 0, content: String(error), isTimedOut: limit.signal.aborted };
    } finally {
      clearTimeout(timer);
    }
  },
};

function hostOf(address: string): Host {
  const [protocol, url] = address.split('://');
  return { url, protocol: protocol === 'http' ? 'http' : 'https', accept: 'readWrite' };
}

/** A connection to the service's own hosts, which it tries in turn, or to the one that is configured. */
export function connectSearch(appId: string, apiKey: string): SearchClient {
  const address = ConfigHelper.getServiceAddress('search');
  // The client's own two seconds fail on a bad line. It waits longer at each further host.
  const limit = address ? 30_000 : 5_000;
  return searchClient(appId, apiKey, {
    ...(address && { hosts: [hostOf(address)] }),
    requester,
    timeouts: { connect: limit, read: limit, write: limit },
    hostsCache: createMemoryCache(),
    // Kept answers would show old stock and prices for as long as the app runs, and grow with every page.
    responsesCache: createNullCache(),
    requestsCache: createNullCache(),
  });
}
