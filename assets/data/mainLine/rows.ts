import type { MonsterWaveRow } from '#db/MonsterWaveDB.ts'
import type { ThreadChapterRow } from '#db/ThreadChapterDB.ts'
import type { ThreadCheckpointsRow } from '#db/ThreadCheckpointsDB.ts'
import { byId } from '../byId.ts'
import { chapterGrounds, chapterMapColumns, checkpointMapColumns } from '../chapterMaps.ts'
import type { Wave } from './chapter.ts'
import { chapters, monstersOf } from './index.ts'
import type { Monster } from './monster.ts'
import { dailyIncome, idleIncome, pairs, victoryReward } from './rewards.ts'

// The rows of the main line. Checkpoint 305 is the fifth of chapter 3, and has the waves 3051, 3052...

const FIGHT_SECONDS = 120
const MUSIC = [2002, 2003]
const WaveType = { plain: 1, boss: 3 } as const
const RANKS: readonly Monster['rank'][] = ['boss', 'elite', 'minion']
/** The line-up window has room for so many enemies. */
const SHOWN_ENEMIES = 4

/** The combat power of the first three heroes at some levels, with the orders and stars that those levels take. */
const POWERS = [
  [1, 5750],
  [10, 9600],
  [11, 11800],
  [20, 15650],
  [21, 17700],
  [30, 21550],
  [31, 25150],
  [40, 29300],
  [41, 33150],
  [50, 37550],
] as const

/**
 * By chapter, what gear, titles and treasures add to that. A checkpoint's power counts it in, or whoever follows the tasks
 * would be offered to crush nearly every fight.
 */
export const BELONGINGS = [1, 1, 1.2, 1.3, 1.3, 1.3] as const

/**
 * For the same reason monsters stand above the heroes' level: by so many levels at a chapter's first and last checkpoint.
 * The last entry holds for all later chapters.
 */
const MONSTER_LEADS: readonly (readonly [first: number, last: number])[] = [
  [0, 0],
  [0, 2],
  [3, 3],
  [4, 4],
]

const between = (from: number, to: number, share: number) => from + (to - from) * share

export function powerAt(level: number, chapterId = 1): number {
  // beyond the last known level, power rises as it did before it
  const above = POWERS.findIndex(([known], index) => index > 0 && (known >= level || index === POWERS.length - 1))
  const [[low, lowPower], [high, highPower]] = [POWERS[above - 1]!, POWERS[above]!]
  const power = between(lowPower, highPower, (level - low) / (high - low)) * (BELONGINGS[chapterId - 1] ?? 1)
  return Math.floor(power / 50) * 50
}

/** The chapter's map, its chests and the ids of its checkpoints count on it. */
const CHECKPOINTS_PER_CHAPTER = 10
for (const { name, checkpoints } of chapters) {
  if (checkpoints.length !== CHECKPOINTS_PER_CHAPTER) {
    throw new Error(`The chapter ${name} has ${checkpoints.length} checkpoints; each has ${CHECKPOINTS_PER_CHAPTER}`)
  }
}

const stations = chapters.flatMap((chapter, index) => {
  const [first, second, from] = chapterGrounds[index]!
  return chapter.checkpoints.map((checkpoint, place, { length }) => {
    const share = place / (length - 1)
    const heroLevel = Math.round(between(...chapter.levels, share))
    return {
      ...checkpoint,
      id: (index + 1) * 100 + place + 1,
      chapterId: index + 1,
      ground: place + 1 < from ? first : second,
      heroLevel,
      monsterLevel: heroLevel + Math.round(between(...(MONSTER_LEADS[index] ?? MONSTER_LEADS.at(-1)!), share)),
      // The last boss of a chapter lets nobody in who hasn't raised his heroes for its first fight.
      levelToEnter: place === length - 1 ? chapter.levels[0] : 1,
    }
  })
})

type Station = (typeof stations)[number]

/** The level that the heroes should have at each checkpoint, by its id. */
export const heroLevels: Partial<Record<number, number>> = Object.fromEntries(
  stations.map(({ id, heroLevel }) => [id, heroLevel]),
)

const waveId = ({ id }: Station, index: number) => id * 10 + index + 1
const isBoss = ({ rank }: Monster) => rank === 'boss'

export function waveRow(id: number, { monsters, drops }: Wave, level: number): MonsterWaveRow {
  const hasBoss = monsters.some(isBoss)
  return {
    id,
    monsterID: monsters.map(monster => monster.id),
    monsterLevel: monsters.map(() => level),
    monsterLifebar: monsters.map(monster => (isBoss(monster) ? 3 + Math.floor(level / 10) : 1)),
    type: hasBoss ? WaveType.boss : WaveType.plain,
    debut: drops ? 1 : 0,
    appearType: [0],
    camera: hasBoss ? [1, 0] : [0],
    appearChance: 10000,
  }
}

function checkpointRow(station: Station, index: number): ThreadCheckpointsRow {
  const { id, chapterId, name, heroLevel, monsterLevel, waves, prize, chest = [] } = station
  const step = index + 1
  const strongestFirst = monstersOf({ checkpoints: [station] }).sort(
    (a, b) => RANKS.indexOf(a.rank) - RANKS.indexOf(b.rank),
  )
  return {
    id,
    chapterId,
    name: `${chapterId}-${id % 100} ${name}`,
    pointName: name,
    desc: station.story,
    ...checkpointMapColumns(id, chest.length > 0),
    monsterWaveID: waves.map((_, index) => waveId(station, index)),
    MonsterinFormation: strongestFirst.slice(0, SHOWN_ENEMIES).map(monster => [monster.id, monsterLevel]),
    time: FIGHT_SECONDS,
    BattlePower: powerAt(heroLevel, chapterId),
    BattlePowerSuppress: 0,
    sceneImage: station.ground,
    sceneSoundID: [MUSIC[(chapterId - 1) % MUSIC.length]!],
    // Victories alone bring a player far beyond this.
    leaderLv: Math.max(1, Math.floor(index / 2)),
    heroTotalLv: station.levelToEnter,
    preposition: stations[index - 1]?.id ?? 0,
    firstReward: pairs([
      ...(prize ? [prize] : []),
      ...victoryReward(step, heroLevel, stations[step]?.heroLevel ?? heroLevel),
    ]),
    timeReward: pairs(idleIncome(step)),
    dayReward: pairs(dailyIncome(step)),
    boxReward: pairs(chest),
  }
}

export const checkpointRows = byId(stations.map(checkpointRow))

export const waveRows = byId(
  stations.flatMap(station =>
    station.waves.map((one, index) => waveRow(waveId(station, index), one, station.monsterLevel)),
  ),
)

export const chapterRows = byId(
  chapters.map(
    (chapter, index): ThreadChapterRow => ({
      id: index + 1,
      name: chapter.name,
      ...chapterMapColumns(index + 1),
      quantity: [
        ['1', '30'],
        ['2', '50'],
        ['3', '20'],
      ],
      roleId: monstersOf(chapter).flatMap(({ id, rank }) => (rank === 'minion' ? id : [])),
    }),
  ),
)
