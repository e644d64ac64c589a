import { flog } from '../utils/flog.ts'
import type { Reason } from './reasons.ts'

/** A callback for any reply; its parameter is typed where the request is sent. */
export type Callback = (answer: never) => void

/** What a request and all of its repeats have in common. */
export interface Origin {
  /** When it was asked first, as `nextMoment` counts. By this number the server knows a repeat from a new request. */
  asked: number
  /** Of what was asked anew, since the first answer was out of date: when that was asked. */
  firstAsked?: number
  reason: Reason
}

/** A request and who waits for its answer. */
export interface Call extends Origin {
  /** The id under which the message is answered; of a merged request all of them, joined. */
  key: string
  /** Message and parameters as text: requests with the same question are equal. */
  question: string
  callback?: Callback
  errorcb?: Callback
  /** How often it has been repeated by itself. */
  count: number
  /** Of what must not get lost: it waits for the line, and this runs where it is lost all the same. */
  lost?: () => void
  /** When it was sent last. */
  sent?: number
}

/** Of the login at the gateway and of that at a game server. */
export const LOGIN = '1'
/** Whether a payment has arrived is asked until it has: "not yet" is no news, and who asked hears the first success. */
export const PAYMENT_CHECK = '2606'

/** Who waits for which answer. A reply reaches those who wait for its own request, and each of them once. */
export class Waiting {
  #calls = new Map<string, readonly Call[]>()

  has(call: Call): boolean {
    return this.#calls.get(call.key)?.includes(call) ?? false
  }

  add(call: Call): void {
    this.#calls.set(call.key, [...(this.#calls.get(call.key) ?? []), call])
  }

  remove(...calls: Call[]): void {
    for (const { key } of calls) {
      const left = this.#calls.get(key)?.filter(one => !calls.includes(one)) ?? []
      if (left.length) this.#calls.set(key, left)
      else this.#calls.delete(key)
    }
  }

  /** Removes those calls and answers them. */
  forget(which: (call: Call) => boolean): Call[] {
    const calls = [...this.#calls.values()].flat().filter(which)
    this.remove(...calls)
    return calls
  }

  clear(): void {
    this.#calls.clear()
  }

  answer(call: Call, data: object): void {
    const { key, question } = call
    const all = this.#calls.get(key) ?? []
    const heard = all.filter(one => one === call || (key === PAYMENT_CHECK && one.question === question))
    this.remove(...heard)
    const callbacks = heard.flatMap(one => one.callback ?? [])
    if (!callbacks.length) flog.log(`协议：${key}未注册处理`)
    try {
      for (const callback of callbacks) Reflect.apply(callback, undefined, [data])
    } catch (error) {
      flog.log('http error call', error)
    }
  }

  refuse(call: Call, reply: object): void {
    const { errorcb } = call
    const waited = this.has(call)
    this.remove(call)
    if (waited && errorcb) Reflect.apply(errorcb, undefined, [reply])
  }
}
