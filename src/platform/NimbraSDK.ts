/** The channel's SDK on the phone. The app around the client puts itself in as `host`; elsewhere nothing answers. */
export class NimbraSDK {
  static host: ((method: string, ...values: string[]) => string) | undefined

  static call(method: string, ...values: string[]): string {
    return this.host?.(method, ...values) ?? ''
  }
}
