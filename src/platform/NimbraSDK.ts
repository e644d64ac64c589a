import { log } from '#engine'

/** The app around the client: does what a method names, and may answer a text at once. */
export type SdkHost = (method: string, ...values: string[]) => unknown

/** The channel's SDK on Android phones. The app puts itself in as `host`; elsewhere nothing answers. */
export class NimbraSDK {
  static host: SdkHost | undefined

  static call(method: string, ...values: string[]): string {
    return askHost(this.host, method, values)
  }
}

/** What the app does not know, or fails at, is as if nobody had answered. */
export function askHost(host: SdkHost | undefined, method: string, values: readonly string[]): string {
  try {
    const answer = host?.(method, ...values)
    return typeof answer === 'string' ? answer : ''
  } catch (cause) {
    // without the values, which may be those of an account
    log.warn(`the phone can not do "${method}"`, cause)
    return ''
  }
}
