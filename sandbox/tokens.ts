import { randomUUID } from 'node:crypto';
import { Refusal, unauthorized } from './refusal';

export const anonymous = 'anonymous';

/** Saudi Arabia and India have servers of their own; no server knows the tokens of another. */
export type Server = 'ae' | 'sa' | 'in';
export const serverOf = (country: string): Server => (country === 'sa' || country === 'in' ? country : 'ae');

interface Grant {
  readonly server: Server;
  /** The customer's id (the e-mail address) or "anonymous". */
  readonly user: string;
  expires: number;
}

const accessSeconds = 12 * 60 * 60;
const refreshSeconds = 30 * 24 * 60 * 60;

const issue = (grants: Map<string, Grant>, user: string, server: Server, seconds: number): string => {
  const token = randomUUID();
  grants.set(token, { user, server, expires: Date.now() + seconds * 1000 });
  return token;
};

const ownerIn = (grants: Map<string, Grant>, token: string, server: Server): string | undefined => {
  const grant = grants.get(token);
  return grant?.server === server && grant.expires > Date.now() ? grant.user : undefined;
};

/** All tokens that this sandbox gave out. A refresh token works once. */
export class TokenBook {
  private readonly access = new Map<string, Grant>();
  private readonly refresh = new Map<string, Grant>();
  /** Set by tests. */
  refusesRefresh = false;

  issue(user: string, server: Server) {
    const answer = {
      access_token: issue(this.access, user, server, accessSeconds),
      token_type: 'bearer',
      expires_in: accessSeconds,
      scope: 'basic openid',
    };
    return user === anonymous
      ? answer
      : { ...answer, refresh_token: issue(this.refresh, user, server, refreshSeconds) };
  }

  ownerOf(token: unknown, server: Server): string {
    if (typeof token !== 'string' || token === '') throw unauthorized();
    const owner = ownerIn(this.access, token, server);
    if (owner) return owner;
    const message =
      this.access.get(token)?.server === server ? 'Access token expired' : 'Invalid access token';
    throw new Refusal(401, 'InvalidTokenError', message);
  }

  redeem(refreshToken: string, server: Server) {
    const owner = this.refusesRefresh ? undefined : ownerIn(this.refresh, refreshToken, server);
    if (!owner) throw new Refusal(400, 'InvalidGrantError', 'Invalid refresh token');
    this.refresh.delete(refreshToken);
    return this.issue(owner, server);
  }

  expireAll(): void {
    for (const grant of this.access.values()) grant.expires = 0;
  }

  revoke(user: string): void {
    for (const grants of [this.access, this.refresh])
      for (const [token, grant] of grants) if (grant.user === user) grants.delete(token);
  }
}

export const tokenBook = () => new TokenBook();
