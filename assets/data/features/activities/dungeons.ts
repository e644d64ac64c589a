/*
 * Builds the daily dungeons, their stages and the waves fought there from one short list. Each
 * dungeon is crossed with the stage names into an intermediate list, from which both the wave rows
 * and the stage rows are taken, so the wave ids in a stage match the waves that exist. Ids come
 * from positions in the lists.
 */
import type { CopyEverydayCheckpointsRow } from '#db/CopyEverydayCheckpointsDB.ts'
import type { CopyEverydayRow } from '#db/CopyEverydayDB.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { wave } from '../../mainLine/chapter.ts'
import { monsters as ofMainLine } from '../../mainLine/index.ts'
import type { Monster } from '../../mainLine/monster.ts'
import { pairs } from '../../mainLine/rewards.ts'
import { waveRow } from '../../mainLine/rows.ts'
import { teamPowerAt } from '../towers/enemies.ts'
import { keepers } from './monsters.ts'

// The daily dungeons. Stage 305 is the fifth of dungeon 3.

interface Dungeon {
  name: string
  /** What it yields, as its tab says it. */
  yields: string
  tale: string
  /** Row of `FunctionUnlockDB`. */
  feature: number
  /** Names its ground and its pictures. */
  key: string
  /**
   * Fights alone in the second wave and gives the stage its goal text.
   */
  keeper: Monster
  /** Keys of monsters of the main line. */
  guards: [string, string]
  /**
   * Level of the enemies in the first stage; the twelfth has 11 × 4 = 44 more.
   */
  firstLevel: number
  /** The item that a sweep of its first stage gives, how much of it, and how much more each further stage gives. */
  loot: [item: number, first: number, more: number]
}

const { COIN, EXPDAN, UPDAN, JINGPO, DUANZAOBI, GOLD } = ItemEnums

/**
 * The order counts: the place in this list gives the dungeon id, stage ids and wave ids, so a new
 * dungeon belongs at the end.
 */
export const dungeons: readonly Dungeon[] = [
  {
    name: '聚宝洞',
    yields: '铜钱',
    tale: '貔貅守着满洞金银，击败它便能满载而归。',
    feature: 11,
    key: 'jubaodong',
    keeper: keepers.pixiu,
    guards: ['lili', 'mingshe'],
    firstLevel: 10,
    loot: [COIN, 4000, 1500],
  },
  {
    name: '丹霞谷',
    yields: '经验丹',
    tale: '仙人弃下的丹炉仍在出丹，丹雀盘旋不去。',
    feature: 48,
    key: 'danxiagu',
    keeper: keepers.danzhuo,
    guards: ['xingxing', 'qinyuan'],
    firstLevel: 14,
    loot: [EXPDAN, 1200, 500],
  },
  {
    name: '雷泽',
    yields: '突破丹',
    tale: '泽中雷声终年不绝，历雷而出者方能破境。',
    feature: 49,
    key: 'leize',
    keeper: keepers.leizeshen,
    guards: ['xuangui', 'luoyu'],
    firstLevel: 19,
    loot: [UPDAN, 8, 3],
  },
  {
    name: '万妖冢',
    yields: '精魄',
    tale: '万妖埋骨于此，精魄夜夜浮在冢间。',
    feature: 50,
    key: 'wanyaozhong',
    keeper: keepers.baigujing,
    guards: ['guizu', 'changgui'],
    firstLevel: 24,
    loot: [JINGPO, 10, 3],
  },
  {
    name: '铸剑池',
    yields: '锻造币',
    tale: '池底沉着历代铸剑师的信物，炉灵不许旁人取走。',
    feature: 51,
    key: 'zhujianchi',
    keeper: keepers.jianling,
    guards: ['leishi', 'gudiao'],
    firstLevel: 28,
    loot: [DUANZAOBI, 20, 6],
  },
]

/**
 * Spreading the string gives ten one-character names; eleven and twelve need two characters and
 * stand apart. The length sets the number of stages.
 */
const STAGE_NAMES = [...'一二三四五六七八九十', '十一', '十二']
const LEVELS_PER_STAGE = 4
const FIGHT_SECONDS = 90
const MUSIC = [2002, 2003]
const FIRST_WAVE_ID = 570_000
/** By a stage's place from 0 on: the storey of Guixu that it asks for. */
const STOREYS_NEEDED: Readonly<Record<number, number>> = { 5: 2005, 9: 3010 }

/**
 * The first stage computed here must agree with the id formula in `stages`.
 */
export const dungeonRows = dungeons.map(
  ({ name, yields, tale, feature, key }, index): CopyEverydayRow => ({
    id: index + 1,
    name,
    explain: name,
    icon: `img_lilian_${key}`,
    desc: `${tale}\n主要产出：<color=#f2d38a>${yields}</color>`,
    parameterUnlocking: feature,
    typeUnlocking: 0,
    initialCheckpoints: (index + 1) * 100 + 1,
    freeFrequency: 2,
    payFrequency: 2,
    consume: [[GOLD, 30]],
  }),
)

const stages = dungeons.flatMap((dungeon, index) =>
  STAGE_NAMES.map((_, place) => {
    // The third dungeon has index 2, so its fifth stage, at place 4, gets 300 + 4 + 1 = 305.
    const id = (index + 1) * 100 + place + 1
    // Both keys must occur among the main line's monsters, since the assertions hide a failed
    // search.
    const [front, back] = dungeon.guards.map(key => ofMainLine.find(monster => monster.key === key)!)
    const level = dungeon.firstLevel + place * LEVELS_PER_STAGE
    const waves = [wave(front!, front!, back!), wave(dungeon.keeper)]
    // Stage 305 gets waves 573050 and 573051; the factor 10 leaves room for ten waves per stage.
    return { id, dungeon, place, level, waves: waves.map((one, k) => waveRow(FIRST_WAVE_ID + id * 10 + k, one, level)) }
  }),
)

export const dungeonWaves = stages.flatMap(({ waves }) => waves)

/**
 * Each stage names the next one in `unlocking`, and the last has 0.
 */
export const stageRows = stages.map(({ id, dungeon, place, level, waves }): CopyEverydayCheckpointsRow => {
  const [item, first, more] = dungeon.loot
  // For stage 305 this is 8 + 3 × 4 = 20, and the first clearance gives double, 40.
  const count = first + more * place
  // Reversing puts the keeper first, and the set drops the repeated front guard. toReversed
  // copies, so `monsterWaveID` keeps the order of the fight.
  const enemies = new Set(waves.toReversed().flatMap(({ monsterID }) => monsterID))
  return {
    id,
    copyEverydayId: Math.floor(id / 100),
    name: `${dungeon.name}·${STAGE_NAMES[place]}层`,
    battlePower: teamPowerAt(level),
    unlocking: place + 1 < STAGE_NAMES.length ? id + 1 : 0,
    unlockType: STOREYS_NEEDED[place] ? 1 : 0,
    unlockPar: STOREYS_NEEDED[place] ?? 0,
    firstClearanceReward: pairs([
      [GOLD, 20 + 5 * place],
      [item, 2 * count],
    ]),
    clearanceReward: pairs([[item, count]]),
    MonsterinFormation: [...enemies].map(monster => [monster, level]),
    monsterWaveID: waves.map(one => one.id),
    time: FIGHT_SECONDS,
    wintype: [0],
    RefreshMonster: [0],
    scenebuff: [],
    rankstext: `${FIGHT_SECONDS}秒内击败${dungeon.keeper.name}`,
    sceneImage: dungeon.key,
    sceneSoundID: MUSIC,
  }
})
