import { CryptoDigestAlgorithm, digestStringAsync } from 'expo-crypto';
import type { Digest } from '../contracts';

export const digest: Digest = { sha256: text => digestStringAsync(CryptoDigestAlgorithm.SHA256, text) };
