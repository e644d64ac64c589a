import { ItemEnums } from '#enums/ItemEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { offerForPatches, onOtherPlayer } from '#model/featureState.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'
import { int } from '#utils/num.ts'

declare module '#types' {
  interface Events {
    CHAOSLABYRINTHDUALNUMCHANGE: []
  }
  interface Messages {
    12307: { ask: object; answer: LabyrinthRecord }
  }
}

export interface LabyrinthRecord {
  /** By copy: highest difficulty cleared, stars earned, star boxes claimed. */
  copyMap: Record<string, { maxHarder: number; totalStar: number; rewardNum: number }>
  /** Stage -> which of its three stars were earned. */
  clMap: Record<string, number[]>
  /** Copy -> place in its group's ranking. */
  copyToRankMap: Record<string, number>
  /** Runs left that drop double. */
  dualNum: number
  /** In seconds. */
  seasonEndTime: number
}

export class ChaosLabyrinthModel {
  /** The labyrinth's state as the server told it; patches keep it current. */
  static rspdData: LabyrinthRecord | undefined
  /** Its window was open in this run. */
  static isEntered = false
  /** Rewards of the last quick run that came double: the first ones of its list. */
  static dualItemMap: ById<number> = {}
  static dualCount = 0
  /** Rewards of the last first victory. */
  static firstItemMap: ById<number> = {}
  /** "fightEnd" while its windows have yet to show how the last fight went. */
  static backState = ''
  /** The stage at which the list opens; -1 for the highest one passed. */
  static enterLayerIdx = -1

  /** Whether there is as much stamina as comes back by itself. */
  static isFUllItem(): boolean {
    return stamina() >= int(DBMgr.setting('CHAOSLABYRINTH_PHYSICAL_RECOBVERYMAX'))
  }

  /** Whether there is some, but less. */
  static isHasItem(): boolean {
    return stamina() > 0 && !this.isFUllItem()
  }

  /** The highest difficulty that is cleared in a copy. */
  static getPassMaxHandle(copy: number): number {
    return this.rspdData?.copyMap[copy]?.maxHarder ?? 0
  }

  static rqstData(done?: () => void): void {
    Http.send(12307, {}, reply => {
      this.rspdData = reply
      done?.()
    })
  }
}

function stamina(): number {
  return UserModel.instance.getItemNum(ItemEnums.SHENYU)
}

offerForPatches(
  12307,
  () => ChaosLabyrinthModel.rspdData,
  patch => {
    if (!patch.copyMap) MsgMgr.emit('CHAOSLABYRINTHDUALNUMCHANGE')
  },
)
onOtherPlayer(() => {
  ChaosLabyrinthModel.rspdData = undefined
})
