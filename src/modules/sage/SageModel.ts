import type { Attribute } from '#db/AttritubeDB.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DAY_MS } from '#koru/utils/time.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import type { Row } from '#model/db.ts'
import { onOtherPlayer } from '#model/featureState.ts'
import type { ById, WeaponRecord } from '#model/LoginSnapshot.ts'
import type { RivalTeamData, RobotHeroData } from '#model/scene/RivalTeam.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Num } from '#types'
import type { ChosenSeat, CrossSeatDetail, LocalSeatDetail } from './messages.ts'
import { CONTEST_TEMPLATE, hasRankFor, LAST_LOCAL_SEAT } from './rules.ts'

type Difficulty = Row<'SageRobotDifficultyDB'>

const CONTEST_GROUP = 0

const midnight = (time: number) => new Date(time).setHours(0, 0, 0, 0)

/** The sages' seats. */
export class SageModel {
  /** The seat that is viewed, or fought for; absent until its window was open. */
  static pointData: ChosenSeat | undefined
  /** What the server has last said of it. */
  static pointrqsd: (Partial<LocalSeatDetail> & Partial<CrossSeatDetail>) | undefined
  /** The challenge that is prepared: its layer, how many it climbs, and its row of `SageRobotDifficultyDB`. */
  static stageId = 0
  static realNum = 0
  static hardId = 0
  /** Seats of the server under 1, shared ones under 2. */
  static sageList: Record<number, number[]> | undefined

  /** The guards of a layer. */
  static formatRobotData(robotId: Num, difficultyId?: number): RivalTeamData | undefined {
    const robots = DBMgr.row('SageRobotsDB', robotId)
    const difficulty = DBMgr.row('SageRobotDifficultyDB', difficultyId || this.hardId)
    if (!robots || !difficulty) return undefined
    const { hero: heroids, skillId, gubaoId } = robots
    const ofEach = <T>(make: (id: number, index: number) => T): ById<T> =>
      Object.fromEntries(heroids.map((id, index) => [id, make(id, index)]))
    const treasure = gubaoId > 0 ? DBMgr.row('ActiveGubaoDB', gubaoId) : undefined
    return {
      team: { teamHeroIdList: '', gubaoskill: treasure ? treasure.skill + difficulty.gubaoStar - 1 : 0 },
      heroMap: ofEach((id, index) => this.robotHeroData(difficulty, id, skillId[index] ?? 0)),
      weaponMap: ofEach(id => this.robotWeaponData(difficulty, id)),
      ...{ weaponRefitMap: {}, weaponRuneMap: {}, itemEquipMap: {} },
      extraAtt: ofEach(() => this.robotExtraAtts(difficulty)),
      battlePower: difficulty.battlePower,
      heroids: [...heroids],
    }
  }

  static robotHeroData(difficulty: Difficulty, id: number, spSkillId: number): RobotHeroData {
    const { roleGrade2, roleGrade, Stars, fightingCapacity, roleOrder, weaponGrade, weaponStarID } = difficulty
    return {
      ...{ heroId: id, roleId: id, lv: roleGrade2, Grade: roleGrade, starLv: Stars, realmLv: roleOrder },
      ...{ currFightingValue: fightingCapacity, spSkillId, weaponLv: weaponGrade, weaponStarLv: weaponStarID },
    }
  }

  static robotWeaponData({ weaponGrade, weaponStarID, weaponOrder }: Difficulty, heroId: number): WeaponRecord {
    return { heroId, lv: weaponGrade, starLv: weaponStarID, realmLv: weaponOrder }
  }

  static robotExtraAtts(difficulty: Difficulty): ById<Num> {
    const attributes = Object.keys(AttMgr.attName) as Attribute[]
    return Object.fromEntries(attributes.flatMap(key => (key in difficulty ? [[key, difficulty[key] ?? 0]] : [])))
  }

  static getSageList(isCrossServer: boolean): number[] {
    if (!this.sageList) {
      const all = Object.keys(DBMgr.data.SageInfoDB)
        .map(Number)
        .sort((one, other) => one - other)
      this.sageList = { 1: all.filter(id => id <= LAST_LOCAL_SEAT), 2: all.filter(id => id > LAST_LOCAL_SEAT) }
    }
    return this.sageList[isCrossServer ? 2 : 1] ?? []
  }

  /** On which day the seat is held, from 1 on; days begin at midnight. */
  static getSageDay(occupyTime: number): number {
    return Math.round((midnight(UserModel.instance.servertime) - midnight(occupyTime)) / DAY_MS) + 1
  }

  static checkChallge(seat: number, rank: Num | undefined, layer: number | undefined, show = true): boolean {
    return this.checkOrder(seat, layer, show) && this.checkRank(seat, rank, show)
  }

  /** Whether the seat has layers left above this one. */
  static checkOrder(seat: number, layer: number | undefined, show = true): boolean {
    const isOpen = !layer || layer < (DBMgr.sageRobotOrderMap[seat]?.LastDifficulty ?? 0)
    if (!isOpen && show) TipMgr.langTip(2254 /* 该席位的阶数已到尽头 */)
    return isOpen
  }

  /** Whether the player's rank in the arena allows him to climb to the seat. */
  static checkRank(seat: number, rank: Num | undefined, show = true): boolean {
    const isEnough = hasRankFor(seat, rank)
    if (!isEnough && show) {
      const needs = { parameter: DBMgr.data.SageInfoDB[seat]?.parameter ?? 0, rankNum: Number(rank ?? 0) }
      UIMgr.dispatch(UIEnums.SAGEREALFIGHTTIP, 'SAGEREALFIGHTTIP', needs)
    }
    return isEnough
  }

  /** The contest between servers, while it can be seen. */
  static getCurActivityId(): number | null {
    return contests().find(({ id }) => ActivityModel.activityIsValid(id))?.id ?? null
  }

  /** The feature that opens it. */
  static getFunId(): number {
    return contests()[0]?.unlockId ?? 0
  }
}

const contests = () =>
  (DBMgr.activityparameter1Map[CONTEST_GROUP] ?? []).filter(({ activityId }) => activityId === CONTEST_TEMPLATE)

onOtherPlayer(() =>
  Object.assign(SageModel, { pointData: undefined, pointrqsd: undefined, stageId: 0, realNum: 0, hardId: 0 }),
)
