import { ecb } from '@noble/ciphers/aes.js'

/** The AES-128 key that a text of 16 ASCII characters stands for. */
export function payloadKey(text: string): Uint8Array {
  const key = new TextEncoder().encode(text)
  if (key.length !== 16) throw new Error(`The payload key has ${key.length} bytes in place of 16`)
  return key
}

/** AES-128 in ECB mode with PKCS#7 padding, as standard Base64. */
export function encryptText(text: string, key: Uint8Array): string {
  const bytes = ecb(key).encrypt(new TextEncoder().encode(text))
  let binary = ''
  // In pieces: a long list of arguments overflows the stack.
  for (let at = 0; at < bytes.length; at += 8192) binary += String.fromCharCode(...bytes.subarray(at, at + 8192))
  return btoa(binary)
}

/** Throws where the text isn't Base64, the key is another one, or the content is no text. */
export function decryptText(base64: string, key: Uint8Array): string {
  const bytes = Uint8Array.from(atob(base64), char => char.charCodeAt(0))
  return new TextDecoder('utf-8', { fatal: true, ignoreBOM: true }).decode(ecb(key).decrypt(bytes))
}
