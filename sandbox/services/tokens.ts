import type { FastifyRequest } from 'fastify';
import { checkApplication, inputOf } from '../commerce';
import { customers } from '../customers';
import { invalid, unknownClient } from '../refusal';
import type { Service } from '../service';
import { applications } from '../settings';
import { anonymous, type Server, serverOf, tokenBook } from '../tokens';

const withoutToken = { config: { withoutToken: true } };

function checkClient({ appId, client_id: id, client_secret: secret }: ReturnType<typeof inputOf>): void {
  checkApplication(appId);
  if (!applications.some(({ clientId, clientSecret }) => clientId === id && clientSecret === secret))
    throw unknownClient();
}

export const commerce: Service = (app, state) => {
  const token = (server: Server) => async (request: FastifyRequest) => {
    const input = inputOf(request);
    checkClient(input);
    const tokens = state.part(tokenBook);
    switch (input.grant_type) {
      case 'client_credentials':
        return tokens.issue(anonymous, server);
      case 'password':
        return tokens.issue(state.part(customers).signIn(input.username, input.password).uid, server);
      case 'refresh_token':
        return tokens.redeem(input.refresh_token ?? '', server);
      default:
        throw invalid('grant_type', `Unsupported grant type "${input.grant_type}"`);
    }
  };
  // The Gulf's smaller countries use the one of the Emirates; the path without a country is Egypt's.
  for (const path of ['/ae', '/sa', '/in', ''])
    app.post(`${path}/oauth/token`, withoutToken, token(serverOf(path.slice(1))));

  // The first call of every new phone, which does not wait for its tokens.
  app.get('/v2/:site/:language/traceId', { config: { beforeToken: true } }, async (_request, reply) => {
    reply.header('x-trace-id', crypto.randomUUID());
    return {};
  });
};
