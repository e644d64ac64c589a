import { Feature } from '#enums/Feature.ts'
import { FunEnums } from '#enums/FunEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { KunlunModel } from '#modules/xunxian/KunlunModel.ts'
import type { Num } from '#types'
import { SceneModel } from '../SceneModel.ts'
import { UserModel } from '../UserModel.ts'
import { getOpenDayInWeekDay, getOpenSeverDay } from './days.ts'

const user = () => UserModel.instance

/** Stars of the hero in question. */
const STARS = 4
/** This one takes two parameters and says itself how long it takes. */
const WEEKDAY = 19

/**
 * Whether what a condition wants is there, by its kind. The hero in question, if there is one, comes with his level and
 * stars; without him both are no numbers, and nothing reaches them. Kinds that are not listed always hold.
 */
const conditions: Readonly<Record<number, (wanted: number, lv: number, stars: number) => boolean>> = {
  /** Player level */
  1: wanted => user().userLv >= wanted,
  /** Checkpoint of the main line */
  2: wanted => user().maxCheckpointId >= wanted,
  3: (wanted, lv) => lv >= wanted,
  [STARS]: (wanted, _, stars) => stars >= wanted,
  /** Storey of the Guixu tower */
  5: wanted => user().maxGuiXuStorey >= wanted,
  /** Summons */
  6: wanted => user().info.callTotalNum >= wanted,
  /** The whole server's checkpoint */
  7: wanted => user().info.globalMaxCheckpointId >= wanted,
  /** Strongholds of the world map */
  8: wanted => user().getWorldPassMaxShId >= wanted,
  /** What the world map opened */
  9: wanted => user().worldUnLockFunctionList.includes(wanted),
  /** A hero with all stars */
  10: () => Object.values(user().info.heroMap).some(({ roleId, starLv }) => starLv >= DBMgr.getRoleStarMax(roleId)),
  /** A treasure */
  11: () => Object.keys(user().gubaoMap).length > 0,
  12: wanted => user().guildLv >= wanted,
  /** Another feature */
  13: wanted => funOpen(wanted),
  14: wanted => getOpenSeverDay() >= wanted,
  /** Tollgate of the Kunlun ascension */
  16: wanted => (KunlunModel.kunlunInfo?.tollgateId ?? Number.NaN) >= wanted,
  /** Known once their windows were open */
  17: wanted => (SceneModel.qunxianJoinNum ?? Number.NaN) >= wanted,
  18: wanted => (SceneModel.zandorJoinNum ?? Number.NaN) >= wanted,
}

/** Whether a feature is open, for a hero of this level and these stars where it belongs to heroes. `tell` says why not. */
export function funOpen(feature: Num, tell = false, lv = Number.NaN, stars = Number.NaN): boolean {
  const row = DBMgr.data.FunctionUnlockDB[feature]
  if (!row) return true
  const { condition, parameter } = row
  let next = 0
  for (const kind of condition) {
    const wanted = parameter[next++] ?? Number.NaN
    if (kind === WEEKDAY) {
      if (!getOpenDayInWeekDay(wanted, parameter[next++] ?? Number.NaN, tell)) return false
      continue
    }
    const holds =
      kind === STARS && row.id === Feature.ARTIFACTS
        ? hasHeroWithXStarByQuality(parameter[0])
        : (conditions[kind]?.(wanted, lv, stars) ?? true)
    if (holds) continue
    if (tell) TipMgr.showTip(row.clew)
    return false
  }
  return true
}

/** Whether a window may open: the first feature that leads to it decides. */
export function checkFunction(window: string, tell = true): boolean {
  const feature = FunEnums.funMapping1.get(window)
  return feature === undefined || funOpen(feature, tell)
}

/** Artifacts come with the first purple hero of so many stars. */
export function hasHeroWithXStarByQuality(stars = Number.NaN): boolean {
  return ownedFrom(4).some(({ starLv }) => starLv >= stars)
}

/** Whether a hero may take pills. */
export function hasHeroWithXStar(): boolean {
  return ownedFrom(5).some(({ lv, starLv }) => funOpen(Feature.PILLS, false, lv, starLv))
}

function ownedFrom(quality: number) {
  return Object.values(user().info.heroMap).filter(({ roleId }) => (DBMgr.data.RoleDB[roleId]?.quality ?? 0) >= quality)
}

/** The eight days' sign-in is on offer. */
export function checkEightSigin(): boolean {
  const end = user().signCloseTime * 1000
  return funOpen(Feature.EIGHT_DAY_SIGN_IN) && (!end || user().servertime < end)
}
