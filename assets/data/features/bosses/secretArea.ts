/*
 * Turns the areas and each race's keepers into the rows of the chaos secret area while the module
 * loads. One flat list of stages is computed first, and both the stage rows and the bosses with
 * their waves derive from it, so ids and levels agree across the tables. Each boss row also points
 * to the hoard wave of its area. Ids are built from positions, so reordering areas or keepers
 * changes them.
 */
import type { DropRow } from '#db/dropDB.ts'
import type { SecretareaCheckpointsRow } from '#db/SecretareaCheckpointsDB.ts'
import type { SecretareaMonsterRow } from '#db/SecretareaMonsterDB.ts'
import type { SecretareaRewardRow } from '#db/SecretareaRewardDB.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import type { Pair } from '#model/db.ts'
import { HOARD, HOARD_BARS, RARE_DROP, STAR } from '#modules/HunDun/drops.ts'
import { hoarder, secretAreaBosses } from './monsters.ts'
import { areas } from './secretAreas.ts'
import { BOSS_MUSIC, powerFor, upTo, waveOf } from './stages.ts'

// The chaos secret area: three areas with a ladder of stages for each race. Stage 2305 is the fifth of race 3 in area 2.

const STAGES = 6
const FIGHT_SECONDS = 120
const KEY_ITEM = 53001
/**
 * Needs a character for each stage: with STAGES above six, the names would contain "undefined".
 */
const NUMERALS = '一二三四五六'
const STARS_TO_GO_ON = 2
const { GOLD, COIN, CHOUKA, JINGPO, SHENCUI, SOULSPAR, SHENQI_DEW, SHENQI_CORE, UPDAN } = ItemEnums
const [FRAGMENT_CHEST, TREASURE_CHEST, FINE_SOUL_BAG] = [7030, 7040, 7262]

/** What each race's keepers are rich in. */
const TREASURES: readonly ((step: number) => Pair)[] = [
  step => [UPDAN, 8 + 2 * step],
  step => [JINGPO, 10 + 3 * step],
  step => [SOULSPAR, 80 + 20 * step],
  step => [SHENCUI, 8 + 2 * step],
  step => [SHENQI_DEW, 10 + 3 * step],
]

const stages = areas.flatMap(({ level }, areaIndex) =>
  secretAreaBosses.flatMap((keepers, typeIndex) =>
    upTo(STAGES).map(stage => {
      const [area, type] = [areaIndex + 1, typeIndex + 1]
      const id = 1000 * area + 100 * type + stage
      // Counts on across the areas, so deeper ones give more: stage 5 of area 2 is 6 + 5 = 11,
      // worth 4000 + 800 * 11 = 12,800 COIN.
      const step = STAGES * areaIndex + stage
      // Area 1 ends at level 26 + 10 = 36, just below the 38 where area 2 begins.
      const bossLevel = level + 2 * (stage - 1)
      return { area, type, stage, id, step, keepers, level: bossLevel }
    }),
  ),
)

/**
 * Later stages name id - 1 in their precondition, which relies on a race's stages having
 * consecutive ids; the first has none before it and gets [0].
 */
export const areaStageRows = stages.map(
  ({ area, type, stage, id, step, keepers, level }): SecretareaCheckpointsRow => ({
    ID: id,
    group: area,
    type,
    name: `${areas[area - 1]!.name}·第${NUMERALS[stage - 1]}重`,
    pointName: `第${NUMERALS[stage - 1]}重`,
    precondition: stage > 1 ? [2, id - 1, STARS_TO_GO_ON] : [0],
    precondition2: `击败首领|${STAR.heroes}名英雄全部存活|${STAR.seconds}秒内获胜`,
    dropshow: [[COIN, 4000 + 800 * step], TREASURES[type - 1]!(step)],
    dropshow1: [
      [FRAGMENT_CHEST, 1],
      [FINE_SOUL_BAG, 1],
      [CHOUKA, 1],
    ],
    expenditem: [[KEY_ITEM, 1]],
    BattlePower: powerFor(level),
    scenebuff: [],
    scenedesc: '',
    roleFormation: keepers.map(keeper => [keeper.id, level]),
    sceneImage: `mijing${area}`,
    sceneSoundID: [BOSS_MUSIC],
    time: FIGHT_SECONDS,
    powerVerity: 0,
    wintype: [0],
    winmanifestation: [1, FINE_SOUL_BAG, CHOUKA],
  }),
)

const bosses = stages.flatMap(({ area, type, stage, id, keepers, level }) =>
  keepers.map((keeper, turn) => {
    // For turn 1 of stage 2305 this is 5,310,000 + 23,050 + 1 = 5,333,051. The turn takes the last
    // digit, so ids stay distinct for up to ten keepers.
    const wave = waveOf(5_310_000 + 10 * id + turn, level, keeper)
    // The group leaves the stage out: that same keeper has 231 in all six stages.
    const row: SecretareaMonsterRow = {
      id: 10 * id + turn,
      group: 100 * area + 10 * type + turn,
      scID: id,
      MonsterinFormation: [[keeper.id, level]],
      monsterWaveID: [wave.id],
      proportion: 10_500 + 500 * stage,
      flip: 1,
      conceal: hoardWaveId(area),
    }
    return { row, wave }
  }),
)

/**
 * Must stay a function declaration: the bosses above call it while the module loads, before a
 * const defined here could be read.
 */
function hoardWaveId(area: number): number {
  return 5_300_000 + area
}

/**
 * One hoard serves all stages of an area, at the area's base level. The two fields follow the
 * spread so that they win over the wave's own.
 */
const hoards = areas.map(({ level }, index) => ({
  ...waveOf(hoardWaveId(index + 1), level, hoarder),
  monsterLifebar: [HOARD_BARS],
  droptime: 1,
}))

export const areaBossRows = bosses.map(({ row }) => row)
export const areaWaves = [...bosses.map(({ wave }) => wave), ...hoards]

export const areaDrops: DropRow[] = [
  {
    id: RARE_DROP,
    droptype: 6,
    itemid: [
      [FRAGMENT_CHEST, 1, 3000],
      [FINE_SOUL_BAG, 1, 1500],
      [CHOUKA, 1, 800],
    ],
  },
  {
    id: HOARD,
    droptype: 0,
    itemid: [
      [COIN, 3000, 50],
      [GOLD, 5, 30],
      [SHENQI_CORE, 1, 10],
      [TREASURE_CHEST, 1, 10],
    ],
  },
]

const STAGES_TO_BEAT = [5, 10, 15, 20, 25, 30]

/** Beaten stages count for every area alike, so the deeper ones ask for more of them. */
export const areaRewardRows: SecretareaRewardRow[] = areas.flatMap(({ name }, areaIndex) =>
  STAGES_TO_BEAT.map((stagesToBeat, index) => {
    // The third reward of area 2 is step 6 + 2 + 1 = 9: 130 GOLD for 45 stages, plus two KEY_ITEM
    // because its index is even.
    const step = STAGES_TO_BEAT.length * areaIndex + index + 1
    return {
      id: 100 * (areaIndex + 1) + index + 1,
      SecretareaID: areaIndex + 1,
      par: stagesToBeat + 30 * areaIndex,
      name: `${name}：通关${stagesToBeat + 30 * areaIndex}个关卡`,
      Reward: [[GOLD, 40 + 10 * step], index % 2 ? [CHOUKA, 1 + areaIndex] : [KEY_ITEM, 1 + areaIndex]],
    }
  }),
)
