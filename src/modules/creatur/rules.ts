import type { PointAttribute } from '#managers/att/weights.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { ById, CreaturFeedRecord, CreaturRecord, TeamRecord } from '#model/LoginSnapshot.ts'
import { int } from '#utils/num.ts'

// The rules that the windows and the local server share.

/** Where a creature's record keeps its aptitude for each attribute. */
export const aptitudes = {
  hp: 'qualityHp',
  atk: 'qualityAtk',
  physicsDef: 'qualityPhysicsDef',
  magicDef: 'qualityMagicDef',
  physicsDefPen: 'qualityPhysicsDefPen',
  magicDefPen: 'qualityMagicDefPen',
} as const

/** In the order in which every window lists them. */
export const ATTRIBUTES = Object.keys(aptitudes) as readonly PointAttribute[]

export const WorkState = { FREE: 0, STATIONED: 1, GATHERING: 2 } as const

/** The total aptitude that cards show, and that decides a robbery. */
export function aptitudeSum(creature: CreaturRecord): number {
  return ATTRIBUTES.reduce((sum, attribute) => sum + creature[aptitudes[attribute]], 0)
}

export const kindOf = ({ creaturNo }: Pick<CreaturRecord, 'creaturNo'>) => DBMgr.row('CreaturroleDB', creaturNo)

export const starRow = (group: number, star: number) => DBMgr.creaturStarUpMap[group]?.[star - 1]

export const creatureLimit = (): number => int(DBMgr.setting('CREATUR__NUMBER'))

export const incubationSeconds = (): number => int(DBMgr.setting('CREATUR__SELLCD'))

export function isOnTeam(teams: Readonly<ById<TeamRecord>> | undefined, id: number): boolean {
  return Object.values(teams ?? {}).some(({ creaturId }) => creaturId === id)
}

/** What one press at the altar takes: the price of a breakthrough, or as much food as is held and fits into the level. */
export function feedCost({ lv, exp }: CreaturFeedRecord, countOf: (item: number) => number) {
  const [price] = DBMgr.data.CreaturOrderupDB[lv]?.orderUpItem ?? []
  const { item = 0, upgradeConsume: need = 0 } = DBMgr.data.CreaturlvupDB[lv] ?? {}
  if (price) return { isBreak: true, item: int(price[0]), count: int(price[1]), need }
  return { isBreak: false, item, count: Math.min(countOf(item) || need, need - exp), need }
}

/** How often a creature may still be lent for breeding. */
export function leasesLeft(creature: CreaturRecord, timesLent: number): number {
  return Math.max(0, (kindOf(creature)?.matingtime[creature.quality - 1] ?? 0) - timesLent)
}

/** The drop that releasing a creature gives. */
export function releaseDropOf(creature: CreaturRecord): number {
  return kindOf(creature)?.lostdropid[creature.quality - 1] ?? 0
}
