import * as Crypto from 'expo-crypto';

export const randomUUID = (): string => Crypto.randomUUID();
export const randomBytes = (count: number): Uint8Array => Crypto.getRandomBytes(count);
