import { flog } from '../utils/flog.ts'

/** What it takes is known where the request is sent. */
export type Callback = (answer: never) => void

/** A request and who waits for its answer. */
export interface Call {
  /** The id under which the message is answered; of a merged request all of them, joined. */
  key: string
  /** Message and parameters as text: requests with the same question are equal. */
  question: string
  callback?: Callback
  errorCallback?: Callback
}

/** Those who wait for a login stay and hear later ones too, until somebody empties this key. */
const LOGIN = '1'
/** Whether a payment has arrived is asked until it has: "not yet" is no news, and who asked hears the first success. */
export const PAYMENT_CHECK = '2606'

/** Who waits for which answer. A reply reaches those who wait for its own request, and each of them once. */
export class Waiting {
  #calls = new Map<string, readonly Call[]>()

  add(call: Call): void {
    const before = this.#calls.get(call.key) ?? []
    // A login screen that is used twice must not hear its login twice.
    const others = call.key === LOGIN ? before.filter(one => one.callback !== call.callback) : before
    this.#calls.set(call.key, [...others, call])
  }

  remove(...calls: Call[]): void {
    for (const { key } of calls) {
      const left = this.#calls.get(key)?.filter(one => !calls.includes(one)) ?? []
      if (left.length) this.#calls.set(key, left)
      else this.#calls.delete(key)
    }
  }

  /** Nobody waits under this reply id any more. */
  delete(id: number): void {
    this.#calls.delete(`${id}`)
  }

  /** Whoever asked this asks again. */
  forget(question: string): void {
    for (const calls of this.#calls.values()) this.remove(...calls.filter(one => one.question === question))
  }

  clear(): void {
    this.#calls.clear()
  }

  answer(call: Call, data: object): void {
    const { key, question } = call
    const all = this.#calls.get(key) ?? []
    const heard = all.filter(
      one => one === call || key === LOGIN || (key === PAYMENT_CHECK && one.question === question),
    )
    if (key !== LOGIN) this.remove(...heard)
    const callbacks = heard.flatMap(one => one.callback ?? [])
    if (!callbacks.length) flog.log(`协议：${key}未注册处理`)
    try {
      for (const callback of callbacks) Reflect.apply(callback, undefined, [data])
    } catch (error) {
      flog.log('http error call', error)
    }
  }

  refuse(call: Call, reply: object): void {
    const { key, errorCallback } = call
    const waited = this.#calls.get(key)?.includes(call)
    if (key === LOGIN) this.#calls.delete(key)
    else this.remove(call)
    if (waited && errorCallback) Reflect.apply(errorCallback, undefined, [reply])
  }
}
