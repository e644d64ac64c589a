import type { StrongholdRow } from '#db/strongholdDB.ts'
import type { StrongholdLevelRow } from '#db/strongholdLevelDB.ts'
import type { StrongholdRankingRow } from '#db/strongholdRankingDB.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import type { Pair } from '#model/db.ts'
import { WHOLE } from '#utils/num.ts'
import { chapters, monstersOf } from '../../mainLine/index.ts'
import * as Get from '../../mainLine/loot.ts'
import type { Monster } from '../../mainLine/monster.ts'
import { monsterAttributeRow } from '../../mainLine/monsterRows.ts'
import { pairs } from '../../mainLine/rewards.ts'
import { powerFor, rankRanges, upTo, waveOf } from '../bosses/stages.ts'
import { pagodas } from '../towers/guixu.ts'
import { regions, teamRows } from './regions.ts'
import { blessingText, skills } from './skills.ts'

// The strongholds: tiers of posts and elites, and a boss above them. Level 305 is the fifth of stronghold 3.

const LevelType = { POST: 1, ELITE: 2, BOSS: 3 } as const
const FIGHT_SECONDS = 60
const MUSIC = 2101
const FIRST_WAVE_ID = 510_000
/** Levels that a tier has, in turn: posts, then elites. */
const TIERS = [3, 2]
const FIRST_TIERS = [2, 1]
/** How many fights that defeat all enemies a level stands, by its type. */
const FIGHTS = { [LevelType.POST]: 1, [LevelType.ELITE]: 1.5, [LevelType.BOSS]: 2 }

interface Garrison {
  /** The chapter of the main line whose monsters hold it, and which of its bosses. */
  chapter: number
  boss: number
  /** Of the monsters in its first tier; the boss has the next one's. */
  level: number
  tiers: number
}

const garrisons: readonly Garrison[] = [
  { chapter: 1, boss: 0, level: 16, tiers: 2 },
  { chapter: 2, boss: 0, level: 19, tiers: 2 },
  { chapter: 2, boss: 1, level: 22, tiers: 3 },
  { chapter: 3, boss: 0, level: 25, tiers: 3 },
  { chapter: 3, boss: 1, level: 28, tiers: 4 },
  { chapter: 1, boss: 1, level: 31, tiers: 5 },
  { chapter: 5, boss: 0, level: 35, tiers: 6 },
  { chapter: 4, boss: 1, level: 39, tiers: 7 },
  { chapter: 4, boss: 0, level: 43, tiers: 8 },
  { chapter: 6, boss: 0, level: 47, tiers: 9 },
  { chapter: 6, boss: 2, level: 51, tiers: 10 },
]

const POST_NAMES = ['前哨', '箭楼', '鹿砦', '烽台', '暗桩']
const ELITE_NAMES = ['中军', '铁闸', '祭坛']

const turn = <T>(list: readonly T[], index: number): T => list[index % list.length]!

/** Rounded down as in a fight's result: otherwise the last point of a level would take a fight of its own. */
function healthOf(monster: Monster, level: number): number {
  const { hp = 0, hp_grow = 0 } = monsterAttributeRow(monster)
  return Math.floor(hp + ((level - 1) * hp_grow) / 100)
}

const levels = garrisons.flatMap(({ chapter, boss, level: firstLevel, tiers }, index) => {
  const strongholdId = index + 1
  const locals = monstersOf(chapters[chapter - 1]!)
  const ofRank = (rank: Monster['rank']) => locals.filter(monster => monster.rank === rank)
  const [minions, elites, bosses] = [ofRank('minion'), ofRank('elite'), ofRank('boss')]
  const counts = upTo(tiers).map(tier => turn(index ? TIERS : FIRST_TIERS, tier - 1))
  const places = [
    ...counts.flatMap((count, tier) =>
      upTo(count).map(place => ({ tier: tier + 1, place, type: tier % 2 ? LevelType.ELITE : LevelType.POST })),
    ),
    { tier: tiers + 1, place: 1, type: LevelType.BOSS },
  ]
  return places.map(({ tier, place, type }, order) => {
    const id = strongholdId * 100 + order + 1
    const level = firstLevel + Math.floor((3 * (tier - 1)) / tiers)
    const guards = [turn(minions, order), turn(minions, order + 1), turn(minions, order + 2)]
    const leader = type === LevelType.BOSS ? turn(bosses, boss) : turn(elites, order)
    const monsters = type === LevelType.POST ? guards : [leader, ...guards.slice(1)]
    const health = monsters.reduce((sum, monster) => sum + healthOf(monster, level), 0)
    const wave = waveOf(FIRST_WAVE_ID + id, level, ...monsters)
    const name =
      type === LevelType.BOSS
        ? leader.name
        : `${turn(type === LevelType.POST ? POST_NAMES : ELITE_NAMES, Math.floor((tier - 1) / 2))}·${'甲乙丙'[place - 1]}`
    const row: StrongholdLevelRow = {
      id,
      strongholdId,
      priority: tier,
      type,
      name,
      blood: Math.floor(health * FIGHTS[type]),
      bloodCoefficient: WHOLE,
      clearanceReward: boxOf(type, strongholdId),
      challengeReward: pairs([
        [ItemEnums.COIN, 1500 + 500 * strongholdId],
        [ItemEnums.EXPDAN, 400 + 150 * strongholdId],
      ]),
      monsterinFormation: [...new Set(monsters)].map(monster => [monster.id, level]),
      battlePower: powerFor(level),
      sceneImage: regions[index]!.ground,
      sceneSoundID: MUSIC,
      monsterWaveID: [wave.id],
      time: FIGHT_SECONDS,
      powerVerity: 0,
    }
    return { row, wave }
  })
})

function boxOf(type: number, stronghold: number): Pair[] {
  if (type === LevelType.POST) return []
  if (type === LevelType.ELITE) return pairs([[ItemEnums.GOLD, 40 + 10 * stronghold], Get.essence(10 + 2 * stronghold)])
  return pairs([[ItemEnums.GOLD, 100 + 20 * stronghold], Get.summons(2), Get.fragmentChests(1)])
}

export const levelRows = levels.map(({ row }) => row)
export const strongholdWaves = levels.map(({ wave }) => wave)

/** The storeys of the abyss in which each blessing acts: a mountain for the first, then ever shorter stretches. */
const STOREYS = [
  [1, 1, 20],
  [2, 1, 10],
  [2, 11, 20],
  [3, 1, 10],
  [3, 11, 20],
  [4, 1, 10],
  [4, 11, 20],
  [5, 1, 5],
  [5, 6, 10],
  [5, 11, 15],
  [5, 16, 20],
] as const

/** What else the map gains with some of them: an icon, and what it says. */
const GAINS: Readonly<Record<number, [icon: string, text: string][]>> = {
  1: [['icon_dashijie_husong', '护送之路']],
}

export const strongholdRows = regions.map(({ name }, index): StrongholdRow => {
  const id = index + 1
  const [mountain, first, last] = STOREYS[index]!
  const blessing = skills[index]!
  const effect = blessingText(blessing).replace(/。$/, '')
  const storeys = `归墟·${pagodas[mountain - 1]!.name}${first}至${last}层`
  const newTeams = teamRows.filter(team => team.parameter === id)
  return {
    id,
    name,
    levelId: [mountain * 1000 + first, mountain * 1000 + last + 1],
    Blessings: [blessing.id],
    text1: `<color=#ffe2a0>${blessing.name}</color>  ${storeys}内，全队${effect}`,
    text2: `${blessing.name}：全队${effect}`,
    picture: `wz_dashijie_diming${id}`,
    illustrate: [
      ['icon_dashijie_zhufu', '归墟加持'],
      ...newTeams.map((team): [string, string] => ['icon_dashijie_tansuo', `探索·${team.name}`]),
      ...(GAINS[id] ?? []),
    ],
    rollCall: `img_dashijie_judian${id}`,
    norms: '0.7',
    reward: pairs([[ItemEnums.GOLD, 200 + 50 * index], Get.summons(3 + Math.floor(index / 2)), Get.fragmentChests(2)]),
  }
})

/** The first place of each band of ranks, and what it gets. */
export const rankingRows: StrongholdRankingRow[] = strongholdRows.flatMap(({ id }) =>
  rankRanges(1, 2, 3, 10, 99_999).map((ranking, band) => ({
    id: id * 10 + band + 1,
    strongholdId: id,
    ranking,
    reward: pairs([[ItemEnums.GOLD, (5 - band) * (40 + 10 * id)], Get.essence((5 - band) * (5 + 5 * id))]),
  })),
)
