import { GameEnum } from '#enums/GameEnum.ts'
import { valueFor } from '#managers/att/sums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { CreaturRecord } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Num } from '#types'
import { int, num } from '#utils/num.ts'
import { isOnTeam } from './rules.ts'

const user = () => UserModel.instance

/** Rules of the creatures: all of them share one level, and each kind has its stars. */
export class CreaturModel {
  /** The core item of the kind that the star-up page shows, and how many positions its next star takes. */
  static starItemId = 0
  static posCount = 0
  /** What fills those positions: ids of creatures, and `starItemId` for each portion of cores. */
  static costIdList: number[] = []
  /** The creatures that are chosen for release. */
  static creaturReleaseListIds: number[] = []

  static get maxCreaturLv(): number {
    return DBMgr.creaturLvupDataArr.at(-1)?.id ?? 0
  }

  /** Quality that a creature needs to be given up for another one's star. */
  static get starUpQuality(): number {
    return int(DBMgr.setting('CREATUR_STARUP_QUALITY'))
  }

  /** Cores that stand in for one such creature. */
  static get starItemNum(): number {
    return int(DBMgr.setting('CREATUR_CORENUM_STARUP'))
  }

  /** The names of the qualities, from white on. */
  static get qualityTxt(): string[] {
    return DBMgr.getLang(2389 /* 白色|绿色|蓝色|紫… */).split('|')
  }

  /** Breedings a day. */
  static get creaturDailyLimit(): number {
    return int(DBMgr.setting('CREATUR__BORN_LIMIT'))
  }

  /** Positions that are filled with cores. */
  static get selectedCount(): number {
    return this.costIdList.filter(id => id === this.starItemId).length
  }

  static isFullPos(): boolean {
    return this.costIdList.length >= this.posCount
  }

  /** Whether there is something to feed them with; at some levels they wait for a breakthrough. */
  static isCanLvUpCreatur(): boolean {
    const level = user().creaturLv
    const food = DBMgr.data.CreaturlvupDB[level]?.item ?? 0
    return canGrow() && !DBMgr.data.CreaturOrderupDB[level] && user().getItemNum(food) > 0
  }

  static isCanBreakCreatur(): boolean {
    const cost = DBMgr.data.CreaturOrderupDB[user().creaturLv]?.orderUpItem[0]
    return canGrow() && cost !== undefined && user().getItemNum(cost[0]) >= num(cost[1])
  }

  /** Whether a kind can gain a star, paid with cores, creatures or both. */
  static isCanStarUpCreatur(kind: Num): boolean {
    const row = DBMgr.data.CreaturroleDB[kind]
    if (!row || !user().creaturStarMap[kind]) return false
    const step = DBMgr.creaturStarUpMap[row.group]?.[user().getCreaturStarLv(kind) - 1]
    if (!step || step.star >= this.getCreaturMaxStarLevel(row.group)) return false
    const paid = Math.floor(user().getItemNum(row.starItem) / this.starItemNum)
    return paid >= step.starItem || paid + this.getOrangeCreaturList(row.group).length >= step.starItem
  }

  /** What a star gives to an attribute of the creatures of a group. */
  static upStarBaseAtt(attribute: string, group: Num, star: number): number {
    return valueFor(DBMgr.creaturStarUpMap[group]?.[star - 1]?.attribute, attribute)
  }

  /** What the breakthrough that a level leads up to gives; nothing past the last one. */
  static upBreakBaseAtt(attribute: string, level: number): number {
    return valueFor(
      Object.values(DBMgr.data.CreaturOrderupDB).find(({ id }) => id >= level)?.orderUpAttribute,
      attribute,
    )
  }

  static getCreaturMaxStarLevel(group: Num): number {
    return DBMgr.creaturStarUpMap[group]?.length ?? 0
  }

  /** The player's creatures of a group that can be given up, the best first. */
  static getOrangeCreaturList(group: Num): CreaturRecord[] {
    const quality = this.starUpQuality
    return SceneModel.haveScreaturList().filter(one => one.creaturGroup === num(group) && one.quality === quality)
  }

  static hasCreaturByGroup(group: Num): boolean {
    return Object.values(user().creaturMap).some(({ creaturGroup }) => creaturGroup === num(group))
  }

  /** Of equally strong ones, the first in the order of the lists. */
  static getMaxFightCreatur(): CreaturRecord | undefined {
    const powerOf = (creature?: CreaturRecord) => creature?.clientFight ?? 0
    let best: CreaturRecord | undefined
    for (const creature of SceneModel.haveScreaturList()) if (powerOf(creature) > powerOf(best)) best = creature
    return best
  }

  static isCreaturOnTeam(id: number): boolean {
    return isOnTeam(user().info.teamMap, id)
  }

  /** Whether a red creature is about to be released; despite the name, an orange one doesn't count. */
  static isHaveOrangeCreaturByRelease(): boolean {
    return this.creaturReleaseListIds.some(id => user().creaturMap[id]?.quality === GameEnum.CreaturQualityEnum.red)
  }
}

function canGrow(): boolean {
  return Object.keys(user().creaturMap).length > 0 && user().creaturLv < CreaturModel.maxCreaturLv
}
