import { platform } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedDotKeys as Key, type RedDotKey } from '#managers/RedDotKeys.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { offerForPatches, onOtherPlayer } from '#model/featureState.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Num } from '#types'
import type { RaceTowerSummary } from './messages.ts'
import { COMMON_TOWER, canCrush, type Floor, floorAfter, isOpenAt, meetsRaceDemand, teamTypeOf } from './rules.ts'

const enteredKey = (tower: Num) => `raceTower${tower}${UserModel.instance.uId}`

/** The towers of the races. */
export class RaceTowerModel {
  /** The towers' state as the server told it; patches keep it current. */
  static rspdData: RaceTowerSummary | undefined

  /** Badge -> tower. */
  static readonly bindRedId: ReadonlyMap<RedDotKey, number> = new Map([
    [Key.RACETOWER1, 101],
    [Key.RACETOWER2, 301],
    [Key.RACETOWER3, 401],
    [Key.RACETOWER4, 501],
    [Key.RACETOWER5, 601],
  ])

  /** Each race's tower has a saved team of its own. */
  static getTeamType(tower: Num): number {
    return teamTypeOf(tower)
  }

  static todayPassStorey(tower: Num): number {
    return this.rspdData?.racePagodaNumMap?.[tower] ?? 0
  }

  static rqstInfoData(done?: () => void): void {
    Http.send(14201, {}, reply => {
      this.rspdData = reply
      done?.()
    })
  }

  /** The highest floor that the player has cleared in a tower; 0 for none. */
  static getMaxStorey(tower: Num): number {
    return this.rspdData?.maxStoreyMap?.[tower] ?? 0
  }

  /** The floor to fight next; the last one in a tower that is cleared. */
  static localCurStorey(tower: Num): number {
    const highest = this.getMaxStorey(tower)
    return floorAfter(tower, highest)?.id ?? highest
  }

  static get awardIdList(): number[] {
    return this.rspdData?.awardIdList ?? []
  }

  static getRaceTowerLayerText(floorId: number): string {
    const { pagodaId = 0, layer = 0 } = DBMgr.data.RaceChapterDB[floorId] ?? {}
    return `${DBMgr.data.RacePagodaDB[pagodaId]?.name ?? ''}-${layer}${DBMgr.getLang(1249 /* 层 */)}`
  }

  /** Whether the tower's team has as many heroes of its race as the floor asks for. */
  static isEnoughRaceCount(floor: Floor): boolean {
    const team = UserModel.instance.getTeam(this.getTeamType(floor.pagodaId))
    return meetsRaceDemand(floor, team?.teamHeroIdList.split(',') ?? [])
  }

  static isCrush(floor: Floor): boolean {
    return canCrush(floor, Object.keys(UserModel.instance.heroMap), id => AttMgr.myHeroFight(id))
  }

  static isUnlockRaceTower(tower: Num): boolean {
    return isOpenAt(tower, UserModel.instance.servertime)
  }

  /** Claims the boss rewards of a tower that are due. */
  static claimBossRewards(pagodaId: number, done?: () => void): void {
    Http.send(14206, { pagodaId }, ({ rewardMap, shareResult }) => {
      TipMgr.modifyRewardDataTip(rewardMap, shareResult)
      MsgMgr.emit('BOSSREWARDCLAIMED')
      done?.()
    })
  }

  static markEntered(tower: Num): void {
    platform.storage.set(enteredKey(tower), '1')
  }

  /** Whether the player has been in the tower today; kept on this device. */
  static isEnteredRaceTower(tower: Num): boolean {
    return platform.storage.get(enteredKey(tower)) === '1'
  }

  /** Whether there is a tower for him to enter today. */
  static isNotHasEnteredRaceTower(): boolean {
    const waits = (tower: number) => this.isUnlockRaceTower(tower) && !this.isEnteredRaceTower(tower)
    return (
      SceneModel.funOpen(Feature.RACE_TOWERS) && DBMgr.racePagodaIdsArr.some(id => id !== COMMON_TOWER && waits(id))
    )
  }
}

offerForPatches(14201, () => RaceTowerModel.rspdData)
onOtherPlayer(() => {
  RaceTowerModel.rspdData = undefined
})
