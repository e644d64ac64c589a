// Every reply is stored first; `done` then draws it, if its window is still there.
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { ById, GubaoRecord } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'
import type { ChosenFragments } from './messages.ts'
import { TreasureSound } from './sounds.ts'

const SUITE_POWER_DELAY_MS = 500

function store(itemNumMap: ById<number>, treasure: GubaoRecord): void {
  UserModel.instance.updateItem(itemNumMap)
  UserModel.instance.updateGubaoMap(treasure)
  RedMgr.updateRed(RedMgr.GUBAOSUITE)
}

/** Makes a treasure out of its fragments, and celebrates it if `isWatched` still holds by then. */
export function activateTreasure(id: number, isWatched: () => boolean, done?: () => void): void {
  Http.send(11602, { id }, ({ itemNumMap, addGubao }) => {
    store(itemNumMap, addGubao)
    if (!isWatched()) return AttMgr.updateFight()
    done?.()
    TipMgr.getGubaoTip(addGubao.id, true)
    MsgMgr.emit('GUBAOACTIVITYFINISH')
  })
}

export function raiseLevel(id: number, done: () => void): void {
  MsgMgr.emit('SOUND', TreasureSound.UPGRADE)
  Http.send(11603, { id }, ({ itemNumMap, gubao }) => {
    MsgMgr.emit('SOUND', TreasureSound.UPGRADE)
    store(itemNumMap, gubao)
    MsgMgr.emit('GUBAOZHULINGFINISH')
    done()
  })
}

export function raiseStar(id: number, qualityConsume: ChosenFragments, done: () => void): void {
  Http.send(11604, { id, qualityConsume }, ({ itemNumMap, gubao }) => {
    store(itemNumMap, gubao)
    MsgMgr.emit('GUBAOUPGRADEFINISH')
    done()
  })
}

export function activateSuite(suiteId: number): void {
  Http.send(11606, { suiteId }, ({ gubaoSuite }) => {
    const user = UserModel.instance
    user.setGubaoSuiteMap(gubaoSuite.suiteId, gubaoSuite)
    MsgMgr.emit('ACTIVEGUBAOSUITE')
    RedMgr.updateRed(RedMgr.GUBAOSUITE)
    // the player may have returned to the login meanwhile
    setTimeout(() => user.logindata && AttMgr.updateFight(), SUITE_POWER_DELAY_MS)
  })
}
