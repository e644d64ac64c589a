import { md5 } from '@noble/hashes/legacy.js'
import { bytesToHex } from '@noble/hashes/utils.js'
import { encryptText, payloadKey } from './aes.ts'

export class CryptoUtil {
  private static secret?: Uint8Array

  /** The text of 16 ASCII characters from which client and server make the key of their encrypted requests. */
  static set key(text: string) {
    this.secret = payloadKey(text)
  }

  /** The encrypted text in Base64, fit for a query: every "+" is written as "%2B". */
  static encrypt(text: string): string {
    if (!this.secret) throw new Error('An encrypted request before the payload key is set')
    return encryptText(text, this.secret).replaceAll('+', '%2B')
  }

  static md5(text: string): string {
    return bytesToHex(md5(new TextEncoder().encode(text)))
  }
}
