import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'

declare module '#types' {
  interface Events {
    /** A free draw has been sent, or is answered. */
    FREEDRAWSCHANGE: []
  }
}

/**
 * Free draws that are under way count as used until they are refused, however slow the line is and though their window is
 * reopened. The next tap would be paid by a player who still reads "free".
 */
export class FreeDraws {
  #underWay = 0

  /** How many are left of those that the server last told. */
  left(told: number): number {
    return Math.max(0, told - this.#underWay)
  }

  use(send: () => void): void {
    this.#count(1)
    Http.track(send, () => this.#count(-1))
  }

  #count(change: number): void {
    this.#underWay += change
    MsgMgr.emit('FREEDRAWSCHANGE')
  }
}
