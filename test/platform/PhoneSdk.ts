/** How the SDK answers a method: how often, after how many milliseconds, and with which text in place of the usual one. */
interface Manner {
  times?: number
  after?: number
  text?: string
}

/** By method: the global function that it answers by, and the text. It gets the method's first value. */
type Answers = Record<string, (value: string) => readonly [name: string, text: string]>

/** The app around the client, with an SDK that answers as the channels expect it; a test may give it worse manners. */
export class PhoneSdk {
  /** Every call, as "method value value". */
  readonly calls: string[] = []
  /** By method. */
  manners: Record<string, Manner> = {}
  /** What it answers at once, by method. */
  readonly texts: Record<string, string>
  readonly #answers: Answers

  /** `name` is that of the object on the page. */
  constructor(texts: Record<string, string>, answers: Answers, name = 'NimbraSDK') {
    this.texts = texts
    this.#answers = answers
    const sdk = new Proxy(
      {},
      {
        get:
          (_, method) =>
          (...values: string[]) =>
            this.#hear(String(method), values),
      },
    )
    Reflect.set(globalThis, name, sdk)
  }

  /** The values of all calls of a method. */
  called(method: string): string[] {
    return this.calls.filter(call => call.split(' ', 1)[0] === method).map(call => call.slice(method.length + 1))
  }

  /** Calls a function that the client has registered. */
  say(name: string, text?: string): void {
    const hear: unknown = Reflect.get(globalThis, name)
    if (typeof hear !== 'function') throw new Error(`the client does not listen to ${name}`)
    hear(text)
  }

  #hear(method: string, values: string[]): string {
    this.calls.push([method, ...values].join(' '))
    const answer = this.#answers[method]?.(values[0] ?? '')
    if (answer) {
      const { times = 1, after = 0, text = answer[1] } = this.manners[method] ?? {}
      for (let i = 1; i <= times; i++) setTimeout(() => this.say(answer[0], text), after * i)
    }
    return this.texts[method] ?? ''
  }
}

/** The publisher's SDK: `account` is who logs in next, and the servers are those of a local server. */
export function publisherAnswers(phone: { account: string }, host: string, type: string): Answers {
  const list = [1, 2].map(id => ({
    developid: `${id}`,
    servername: `服务器${id}`,
    servernum: id,
    host: `http://${host}/s${id}/api/`,
    is_top: 1,
    type,
  }))
  const other = { ...list[0], developid: 9, type: 'another' }
  return {
    startInit: () => ['loginServer', `${phone.account},1700000000,SIGNED`],
    isSupport: feature => ['supportCb', `${feature},1`],
    getServerList: () => ['getServerListBack', JSON.stringify({ list: [other, ...list] })],
    pay: order => ['payCallBack', `1,${JSON.parse(order).gamecno}`],
    loginout: () => ['onLogoutSuccess', ''],
  }
}
