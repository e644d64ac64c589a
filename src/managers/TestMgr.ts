/*
 * Changes the player's battle list by hand from the console. Each method edits the list in place
 * first and emits CHANGEPLAYER afterwards, so listeners find it already changed; a call that
 * changes nothing emits nothing.
 */
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Num } from '#types'

declare module '#types' {
  interface Events {
    /** A hero joins or leaves the fight that runs. */
    CHANGEPLAYER: [hero: Num, joins: boolean]
  }
}

/** For the developers' console, as `test`. */
export class TestMgr {
  private static made: TestMgr | undefined

  /**
   * Every read sets the global `test` again, always to the same object.
   */
  static get instance(): TestMgr {
    this.made ??= new TestMgr()
    Object.assign(globalThis, { test: this.made })
    return this.made
  }

  addplayer(hero: Num): void {
    const { battleList } = UserModel.instance
    if (battleList.includes(`${hero}`)) return
    battleList.push(`${hero}`)
    MsgMgr.emit('CHANGEPLAYER', hero, true)
  }

  removeplayer(hero: Num): void {
    const battleList: Num[] = UserModel.instance.battleList
    const at = battleList.indexOf(hero)
    if (at < 0) return
    battleList.splice(at, 1)
    MsgMgr.emit('CHANGEPLAYER', hero, false)
  }
}
