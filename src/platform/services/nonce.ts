import { CryptoDigestAlgorithm, digestStringAsync, randomUUID } from 'expo-crypto';

/** A sign-in's provider signs the hash; whoever checks its token needs the text behind it. */
export async function createNonce() {
  const nonce = randomUUID();
  return { nonce, hash: await digestStringAsync(CryptoDigestAlgorithm.SHA256, nonce) };
}
