import { Global } from '#src/Global.ts'
import { askHost, type SdkHost } from './NimbraSDK.ts'

/** The channel's SDK on iOS phones, whose methods take one text at most: then their names end in ":". */
export class AppController {
  static #host: SdkHost | undefined

  /** The app puts itself in before the client starts. */
  static set host(host: SdkHost) {
    this.#host = host
    Global.isIOS = true
  }

  static call(method: string, ...values: string[]): string {
    if (values.length > 1) return ''
    return askHost(this.#host, values.length ? `${method}:` : method, values)
  }
}
