import { platform } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { TeamEnums } from '#enums/TeamEnums.ts'
import { DateUtil } from '#koru/utils/DateUtil.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedDotKeys as Key, type RedDotKey } from '#managers/RedDotKeys.ts'
import type { Row } from '#model/db.ts'
import { offerForPatches, onOtherPlayer } from '#model/featureState.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Num } from '#types'
import { int, sameId } from '#utils/num.ts'

/** The first tower is open to all races, and always. */
const COMMON_TOWER = 1
const SUNDAY = 7

const teamTypes: Partial<Record<Num, number>> = {
  101: TeamEnums.RACETOWER1,
  301: TeamEnums.RACETOWER2,
  401: TeamEnums.RACETOWER3,
  501: TeamEnums.RACETOWER4,
  601: TeamEnums.RACETOWER5,
}

/** The towers of the races. */
export class RaceTowerModel {
  /** The towers' state as the server told it; patches keep it current. */
  static rspdData: { racePagodaNumMap?: Record<string, number> } | undefined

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
    return teamTypes[tower] ?? TeamEnums.PVE
  }

  static todayPassStorey(tower: Num): number {
    return this.rspdData?.racePagodaNumMap?.[tower] ?? 0
  }

  /** Whether the tower's team has as many heroes of its race as the floor asks for. */
  static isEnoughRaceCount({ pagodaId, condition }: Row<'RaceChapterDB'>): boolean {
    const [race, count] = condition[0] ?? []
    const heroes = UserModel.instance.getTeam(this.getTeamType(pagodaId))?.teamHeroIdList.split(',') ?? []
    return heroes.filter(hero => sameId(DBMgr.data.RoleDB[hero]?.racialType, race)).length >= int(count)
  }

  /** Whether the weekday of this game day is one of the tower's. */
  static isUnlockRaceTower(tower: Num): boolean {
    const today = new Date(DateUtil.getBaseFiveOClockTime(UserModel.instance.servertime)).getDay() || SUNDAY
    return DBMgr.data.RacePagodaDB[tower]?.condition.some(day => sameId(day, today)) ?? false
  }

  /** Whether the player has been in the tower today; kept on this device. */
  static isEnteredRaceTower(tower: Num): boolean {
    return platform.storage.get(`raceTower${tower}${UserModel.instance.uId}`) === '1'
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
