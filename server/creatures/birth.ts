import { Feature } from '#enums/Feature.ts'
import { ChatNews } from '#managers/chat/news.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { CreaturRecord } from '#model/LoginSnapshot.ts'
import { ATTRIBUTES, aptitudes, creatureLimit, WorkState } from '#modules/creatur/rules.ts'
import { ensure, ensureUnlocked, type Player, pay, pick, row, tellWorld } from '#server/kit.ts'

declare module '#server/types.ts' {
  interface Notes {
    /** How many creatures the player has ever had. */
    creaturesBorn?: number
  }
}

type Kind = Row<'CreaturroleDB'>
type Random = () => number

/** Ids are unique among all players and far above the item ids, with which the star-up windows mix them. */
const IDS_PER_OWNER = 1_000_000
const ELEMENTS = 5
/** By quality. */
const TALENT_COUNTS = [0, 1, 2, 2, 3, 4]
/** An aptitude strays up to this share of the way to the next quality's. */
const APTITUDE_SPREAD = 0.8

export const allKinds = (): Kind[] => Object.values(DBMgr.data.CreaturroleDB)

export const topQuality = (): number => DBMgr.creaturAptitudeArr.length

/** Everybody hears of a creature of the highest quality. */
export const isFamous = ({ quality }: CreaturRecord): boolean => quality >= topQuality()

export const creatureId = (owner: number, number: number): number => owner * IDS_PER_OWNER + number

export function rollCreature(id: number, kind: Kind, quality: number, random: Random): CreaturRecord {
  const typical = (grade: number) => row('CreaturaptitudeDB', Math.min(Math.max(grade, 1), topQuality()))
  const values = ATTRIBUTES.map(attribute => {
    const own = typical(quality)[attribute]
    const stray = (limit: number) => own + (typical(limit)[attribute] - own) * APTITUDE_SPREAD
    const [low, high] = [stray(quality - 1), stray(quality + 1)]
    return [aptitudes[attribute], Math.round(low + (high - low) * random())]
  })
  return {
    id,
    creaturNo: kind.id,
    creaturGroup: kind.group,
    quality,
    ...Object.fromEntries(values),
    talentSkillList: rollTalents(quality, random),
    specificId: 1 + Math.floor(random() * ELEMENTS),
    sex: Math.floor(random() * 2),
    workState: WorkState.FREE,
  }
}

/** None is better than the creature itself, and no two raise the same attribute. */
function rollTalents(quality: number, random: Random): number[] {
  const attributeOf = (talent: Row<'CreatursTalentDB'>) => talent.talentAttribute[0]?.[0]
  let pool = Object.values(DBMgr.data.CreatursTalentDB).filter(talent => talent.quality <= quality)
  return Array.from({ length: TALENT_COUNTS[quality - 1] ?? 0 }).flatMap(() => {
    const talent = pool[Math.floor(random() * pool.length)]
    if (!talent) return []
    pool = pool.filter(other => attributeOf(other) !== attributeOf(talent))
    return talent.id
  })
}

export function ensureRoom({ info }: Player): void {
  ensure(Object.keys(info.creaturMap ?? {}).length < creatureLimit(), '灵兽数量已达上限')
}

/** The first creature opens the shared level, the first of a kind that kind's stars. */
export function giveCreature(player: Player, kind: Kind, quality: number, random: Random = Math.random): CreaturRecord {
  ensureRoom(player)
  const { info, notes, uId } = player
  notes.creaturesBorn = (notes.creaturesBorn ?? 0) + 1
  const creature = rollCreature(creatureId(uId, notes.creaturesBorn), kind, quality, random)
  info.creaturMap = { ...info.creaturMap, [creature.id]: creature }
  info.creaturStarMap[kind.id] ??= { star: 1 }
  info.creaturFeedMap[uId] ??= { lv: 1, exp: 0 }
  return creature
}

export function hatchEgg(player: Player, { id, param: weights }: Row<'itemsDB'>): CreaturRecord {
  ensureUnlocked(player, Feature.CREATURES)
  pay(player, [[id, 1]])
  const { quality } = pick(DBMgr.creaturAptitudeArr, grade => weights[grade.quality - 1] ?? 0)
  const creature = giveCreature(player, pick(allKinds()), quality)
  if (isFamous(creature)) tellWorld(player, ChatNews.CREATURE, { creaturNo: creature.creaturNo })
  return creature
}
