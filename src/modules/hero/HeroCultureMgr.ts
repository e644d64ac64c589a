import { Entrance } from '#koru/ui/window.ts'

/** A growth window that is reached by a tab takes the place of the last one without an entrance. */
export const growthEntrance = (isJump: boolean): Entrance => (isJump ? Entrance.NONE : Entrance.POP)

export class HeroCultureMgr {
  static isJump = false

  static get popup(): Entrance {
    return growthEntrance(HeroCultureMgr.isJump)
  }
}
