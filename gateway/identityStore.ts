import { createPrivateKey, generateKeyPairSync } from 'node:crypto';
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';

type Payload = { exp?: number; uid?: string; grantId?: string; consumed?: number };

type Saved = { keys: object[]; records: [string, Payload][] };

/**
 * Keeps the identity provider's sessions and tokens. With a file, they outlive a restart of the gateway:
 * whoever changes its code while the app is open stays signed in.
 */
export function openIdentityStore(file?: string) {
  const saved = file ? readSaved(file) : undefined;
  const keys = saved?.keys ?? [signingKey()];
  const records = new Map<string, Payload>(saved?.records.filter(([, { exp = Infinity }]) => exp > now()));

  let writing: NodeJS.Timeout | undefined;
  const changed = () => {
    if (!file || writing) return;
    writing = setTimeout(() => {
      writing = undefined;
      mkdirSync(dirname(file), { recursive: true });
      writeFileSync(file, JSON.stringify({ keys, records: [...records] } satisfies Saved));
    }, 50);
  };

  const removeWhere = (test: (key: string, payload: Payload) => boolean) => {
    for (const [key, payload] of records) if (test(key, payload)) records.delete(key);
    changed();
  };

  // The package checks the time of expiry itself.
  const adapter = (model: string) => ({
    upsert: async (id: string, payload: Payload) => {
      records.set(`${model}:${id}`, payload);
      changed();
    },
    find: async (id: string) => records.get(`${model}:${id}`),
    findByUid: async (uid: string) =>
      [...records].find(([key, payload]) => key.startsWith(`${model}:`) && payload.uid === uid)?.[1],
    findByUserCode: async () => undefined,
    consume: async (id: string) => {
      const payload = records.get(`${model}:${id}`);
      if (payload) payload.consumed = now();
      changed();
    },
    destroy: async (id: string) => removeWhere((key) => key === `${model}:${id}`),
    // Of this model only: a sign-in that is under way names the grant, too, and outlives it.
    revokeByGrantId: async (grantId: string) =>
      removeWhere((key, payload) => key.startsWith(`${model}:`) && payload.grantId === grantId),
  });

  return {
    keys,
    adapter,
    expireAccessTokens: () => removeWhere((key) => key.startsWith('AccessToken:')),
    endAllSessions: () => removeWhere(() => true),
  };
}

const now = () => Math.floor(Date.now() / 1000);

function readSaved(file: string): Saved | undefined {
  try {
    return JSON.parse(readFileSync(file, 'utf8')) as Saved;
  } catch {
    return undefined;
  }
}

function signingKey() {
  const { privateKey } = generateKeyPairSync('rsa', {
    modulusLength: 2048,
    publicKeyEncoding: { type: 'spki', format: 'pem' },
    privateKeyEncoding: { type: 'pkcs8', format: 'pem' },
  });
  // Read anew from its text: Node 20 sometimes hangs for ever when it exports a key object that it has just generated.
  return { ...createPrivateKey(privateKey).export({ format: 'jwk' }), use: 'sig', alg: 'RS256' };
}
