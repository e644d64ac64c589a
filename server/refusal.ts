import { Ret } from '#koru/net/Ret.ts'

/** The player is told so, and nothing that the request changed stays. */
export class Refusal extends Error {
  readonly ret: number

  constructor(message: string, ret: number = Ret.REFUSED) {
    super(message)
    this.ret = ret
  }
}

/** Refuses the request unless the condition holds. */
export function ensure(condition: unknown, message: string, ret?: number): asserts condition {
  if (!condition) throw new Refusal(message, ret)
}
