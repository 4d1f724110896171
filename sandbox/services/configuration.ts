import type { FastifyRequest } from 'fastify';
import { overlay } from '../overlay';
import { remoteConfiguration } from '../remoteConfiguration';
import type { Service } from '../service';
import { findStorefront, originOf } from '../storefront';
import { versionFile } from '../versionFile';

type Json = Record<string, unknown>;
/** What tests change, oldest first; each lies over the file of every storefront. */
export const configurationChanges = (): { version: Json[]; configuration: Json[] } => ({
  version: [],
  configuration: [],
});

const storefrontOf = (request: FastifyRequest) => {
  const { country, file } = request.params as { country: string; file: string };
  return findStorefront(country, file.replace(/\.json$/, ''));
};

export const open: Service = (app, state) => {
  // Release builds read the first folder, debug builds the second.
  for (const folder of ['/mobile/rn', '/veltapps']) {
    const configPath = `${folder}/config`;
    app.get(`${folder}/ver/:country/:file`, async (request) => {
      const storefront = storefrontOf(request);
      const address = `${originOf(request)}${configPath}/${storefront.country}/${storefront.concept}.json`;
      return state.part(configurationChanges).version.reduce(overlay, versionFile(storefront, address));
    });
    app.get(`${configPath}/:country/:file`, async (request) =>
      state
        .part(configurationChanges)
        .configuration.reduce(overlay, remoteConfiguration(storefrontOf(request), originOf(request))),
    );
  }
};
