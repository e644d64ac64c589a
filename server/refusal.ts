/** Return codes that the client has an answer for. */
export const Ret = {
  /** The message is shown as it is. */
  REFUSED: 99,
  /** The account's session has ended; it has to log in at the gateway again. */
  NO_ACCOUNT: 3,
  MAINTENANCE: 12,
  /** The session has ended; the client goes back to its login screen. */
  NO_SESSION: 13,
  FULL: 14,
  NOT_OPEN: 15,
} as const

/** The player is told so, and nothing that the request changed stays. */
export class Refusal extends Error {
  readonly ret: number

  constructor(message: string, ret: number = Ret.REFUSED) {
    super(message)
    this.ret = ret
  }
}

/** A whole number that a client sent. */
export function whole(value: unknown, min = 0, max = Number.MAX_SAFE_INTEGER): number {
  const number = typeof value === 'string' && /^-?\d+$/.test(value) ? Number(value) : value
  if (typeof number !== 'number' || !Number.isSafeInteger(number)) throw new Refusal('请求有误')
  if (number < min || number > max) throw new Refusal('请求有误')
  return number
}

/** A text that a client sent. */
export function text(value: unknown, longest = 100): string {
  if (typeof value !== 'string' || value.length > longest) throw new Refusal('请求有误')
  return value
}
