import { TeamEnums } from '#enums/TeamEnums.ts'
import { Tool } from '#koru/utils/Tool.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { int } from '#utils/num.ts'
import type { EmbattleOptions } from './EmbattleOptions.ts'
import { isRaceTowerTeam, NO_TEAM_TYPE, TEAM_SIZE } from './teamTypes.ts'

/** A hero who may be placed: the player's own, a lent one, a lesson's, or one hired for the expedition. */
export interface PoolHero {
  roleId: number
  lv: number
  starLv: number
  /** Where he was hired. */
  nodeId?: number
  /** Health left in the expedition in ten-thousandths, of a hired hero and of the player's own. */
  currHp?: number
  expeditionHp?: number
  weaponStarLv?: number
  clientfight?: number
  currFightingValue?: number
}

const LENT_HERO_POWER = 5000
/** A scene rule that begins with this lists banned occupations. */
const BAN_OCCUPATIONS = 1

/** The heroes that an opening offers. Mostly that is the player's own map, so nobody may write into it. */
export function heroPool({ preface, sphero, guide, type }: EmbattleOptions): ById<PoolHero> {
  if (preface) return lentHero(preface.hero)
  if (sphero) return { ...lentHero(sphero), ...Tool.deepClone(UserModel.instance.heroMap) }
  if (guide?.heroMap) return guide.heroMap
  return type === TeamEnums.PL_PVE ? SceneModel.penglaiHerolist : UserModel.instance.heroMap
}

/** The record of a hero whom a fight lends, from his id and level. */
export function lentHero([id, level]: readonly string[]) {
  const roleId = int(id)
  const growth = { lv: int(level), starLv: 1, realmLv: 0, spSkillId: 0, exp: 0 }
  const power = { clientfight: LENT_HERO_POWER, currFightingValue: LENT_HERO_POWER, maxFightingValue: LENT_HERO_POWER }
  const hero = { heroId: roleId, roleId, uId: 0, expeditionHp: 0, dispatchTaskId: 0, ...growth, ...power }
  return { [roleId]: hero }
}

export function bannedOccupations({ jobs }: EmbattleOptions): number[] {
  return (jobs?.scenebuff ?? []).flatMap(([kind, ...occupations]) =>
    int(kind) === BAN_OCCUPATIONS ? occupations.map(occupation => int(occupation)) : [],
  )
}

/** How many heroes of which race a floor of a race tower asks for. */
export function raceCondition({ raceTowerChapter = 0 }: EmbattleOptions): { race: number; count: number } | undefined {
  const [race, count] = DBMgr.data.RaceChapterDB[raceTowerChapter]?.condition[0] ?? []
  return race === undefined ? undefined : { race: int(race), count: int(count) }
}

/** A floor that wants a whole team of one race bans all the others. */
export function bannedRaces(options: EmbattleOptions): number[] {
  const wanted = isRaceTowerTeam(options.type ?? NO_TEAM_TYPE) ? raceCondition(options) : undefined
  return wanted && wanted.count >= TEAM_SIZE ? SceneModel.heroRaceTypeArr.filter(race => race !== wanted.race) : []
}
