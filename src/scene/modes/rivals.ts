import { CampEnums } from '#enums/CampEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { RivalTeamData } from '#model/scene/RivalTeam.ts'
import type { Game } from '#src/Game.ts'
import type { Num } from '#types'
import { int } from '#utils/num.ts'
import { treasureSkill } from '../game/teams.ts'
import type { FighterData } from '../vos/FighterData.ts'
import type { Entrance, HeroDescription, Rivals } from './BattleMode.ts'

// From an opponent's record to its line-up.

export interface RivalOptions {
  /** Made-up opponents name their talents by skill, players by their own list of them. */
  isRobot: boolean
  /** Unless named: the heroes of the record, led by the first. */
  ids?: readonly Num[]
  captain?: Num
  /** What this mode adds to a hero's data. */
  extras?(
    id: Num,
  ): Pick<FighterData, 'heroAttmap' | 'heroAttmapHasGaps' | 'attributeRates' | 'extraAtt' | 'creaturAttr' | 'soulSuite'>
  /** Combat power of every hero, in place of its own. */
  power?: number
}

export const arenaTime = (): number => int(DBMgr.setting('ARENA_TIME'))
export const arenaEntrance = (): Entrance => ({ scene: DBMgr.setting('ARENA_SCENE') })

/** Fights against a line-up mostly play themselves. */
export function playAutomatically(game: Game): void {
  if (!game._skillcell.auto) game.setAuto(true)
}

export function lineUp(record: RivalTeamData, options: RivalOptions): Rivals {
  const { ids = Object.keys(record.heroMap) } = options
  return {
    ids,
    captain: options.captain || (ids[0] ?? 0),
    heroMap: record.heroMap,
    treasureSkill: ownedTreasureSkill(record) || Math.max(0, record.team?.gubaoskill ?? 0),
    describe: id => describe(record, id, options),
  }
}

/** A team that the game makes up from its tables. */
export function robotTeam(record: RivalTeamData | undefined): Rivals {
  if (!record) throw new Error('The opposing team has no row')
  return lineUp(record, { isRobot: true, ids: record.heroids, extras: id => ({ extraAtt: record.extraAtt?.[id] }) })
}

/** Made-up heroes who fight on the player's side. */
export const lentTeam = (heroMap: RivalTeamData['heroMap'], weaponMap: RivalTeamData['weaponMap'] = {}): Rivals =>
  robotTeam({ team: { teamHeroIdList: '' }, heroMap, weaponMap, weaponRefitMap: {} })

export function ownedTreasureSkill({ team, gubaoMap }: RivalTeamData): number {
  const id = team?.gubaoId ?? 0
  const treasure = gubaoMap?.[id]
  return treasure ? treasureSkill(id, treasure.star) : 0
}

export const soulSuiteOf = (record: RivalTeamData, id: Num): number | undefined => record.soulSuiteListMap?.[id]?.[0]

/** The attributes that the server gives for a hero, completed from his table. */
export function givenAttributes(record: RivalTeamData, id: Num, creaturAttr: ById<number> | undefined) {
  const given = record.heroAttrMap?.[id]
  return { heroAttmap: given ? SceneModel.penglaiNpcAtt({ roleId: int(id), ...given }) : undefined, creaturAttr }
}

function describe(
  record: RivalTeamData,
  id: Num,
  { isRobot, extras, power }: RivalOptions,
): HeroDescription | undefined {
  const hero = record.heroMap[id]
  if (!hero) return undefined
  const talent = isRobot
    ? hero.spSkillId
    : SceneModel.occupationSkill(id, record.heroMap, record.occupationSkillMap ?? {})?.skillID
  return {
    growth: {
      weapon: record.weaponMap?.[id],
      weaponRefit: record.weaponRefitMap?.[id],
      epicExploitLv: record.epicExploitLv,
      ornamentMap: record.ornamentsMap,
      gubaoMap: record.gubaoMap,
      gubaoSkillMap: record.gubaoSkillMap,
      fight: power ?? hero.currFightingValue ?? 0,
      talentskill: talent ?? 0,
    },
    data: {
      roleId: int(id),
      lv: hero.lv,
      star: hero.starLv,
      realmLv: hero.realmLv,
      camp: CampEnums.ENEMYCAMP,
      ...extras?.(id),
    },
  }
}
