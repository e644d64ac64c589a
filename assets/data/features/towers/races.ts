/*
 * Lays out every floor of the five race towers and derives all of their tables from that one list.
 * `floors` settles level, ids and whether a keeper waits, and the exports below then filter or map
 * it into waves, robot teams, chapter rows and boss rewards. Since they share the same entries,
 * the ids by which the rows refer to each other agree. Module constants steer the whole, so
 * changing one of them moves all five towers.
 */
import type { RaceBossRewardRow } from '#db/RaceBossRewardDB.ts'
import type { RaceChapterRow } from '#db/RaceChapterDB.ts'
import type { RacePagodaRow } from '#db/RacePagodaDB.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { StoreyType } from '#modules/guixu/StoreyType.ts'
import * as Get from '../../mainLine/loot.ts'
import { pairs } from '../../mainLine/rewards.ts'
import { waveRow } from '../../mainLine/rows.ts'
import { FIGHT_SECONDS, monsterLevelAt, robotTeam, teamPowerAt } from './enemies.ts'
import { towerKeepers } from './monsters.ts'

// The towers of the races: made-up teams, and on every fifth floor, as on the first, the tower's keeper.

const TOWERS = [
  { race: 1, name: '神族塔', days: [1, 6, 7] },
  { race: 3, name: '人族塔', days: [2, 6, 7] },
  { race: 4, name: '妖族塔', days: [3, 6, 7] },
  { race: 5, name: '鬼族塔', days: [4, 6, 7] },
  { race: 6, name: '魔族塔', days: [5, 6, 7] },
] as const
/**
 * Days count from 1, so `day - 1` picks the character and 7 gives 日. For days 1, 6 and 7 the text
 * becomes 周一、六、日开启.
 */
const WEEKDAYS = '一二三四五六日'
const FLOORS = 40
const BOSS_EVERY = 5
/** Above these floors, the team needs one more hero of the race. */
const STRICTER_ABOVE = [0, 10, 25]
const [FIRST_LEVEL, LEVELS_PER_FLOOR] = [20, 1.2]
/**
 * Race and floor are added as `race * 100 + layer`, so ids run from 521101 to 521640. A tower of
 * 100 floors or more would run into the numbers of the next race.
 */
const FIRST_WAVE_ID = 521_000
const { GOLD, COIN, GUIXUBI, CHOUKA } = ItemEnums

const pagodaOf = (race: number) => race * 100 + 1

export const racePagodas: RacePagodaRow[] = [
  {
    id: 1,
    pagodaId: 1,
    name: '归墟',
    condition: [1, 2, 3, 4, 5, 6, 7],
    conditionTxt: '',
    layer: 0,
    sceneImage: [],
    rewardPreview: pairs([
      [GUIXUBI, 1],
      [GOLD, 1],
      [CHOUKA, 1],
    ]),
  },
  ...TOWERS.map(({ race, name, days }) => ({
    id: pagodaOf(race),
    pagodaId: pagodaOf(race),
    name,
    layer: FLOORS,
    rewardPreview: [],
    condition: [...days],
    conditionTxt: `周${days.map(day => WEEKDAYS[day - 1]).join('、')}开启`,
    sceneImage: [`zzt_ta${race}a`, `zzt_ta${race}b`],
  })),
]

const floors = TOWERS.flatMap(({ race, name }) =>
  Array.from({ length: FLOORS }, (_, index) => {
    const layer = index + 1
    // Rounded only after multiplying, so the fractions do not pile up: floor 1 has level 20, floor
    // 2 has 21 (21.2), floor 40 has 67 (66.8).
    const level = Math.round(FIRST_LEVEL + index * LEVELS_PER_FLOOR)
    // That gives nine keeper floors in each tower, 1, 5, 10 and so on to 40, and leaves 31 for
    // robot teams.
    const hasKeeper = layer === 1 || layer % BOSS_EVERY === 0
    const wave = hasKeeper
      ? waveRow(FIRST_WAVE_ID + race * 100 + layer, { monsters: [towerKeepers[race]] }, monsterLevelAt(level))
      : undefined
    // Floor 5 of race 1 gets 101005. Neighbouring floors differ by exactly 1, on which `frontId`
    // and `postpositionId` rely.
    return { id: pagodaOf(race) * 1000 + layer, pagodaId: pagodaOf(race), race, name, layer, level, wave }
  }),
)

/**
 * An empty list in place of a missing wave makes `flatMap` drop that floor.
 */
export const raceWaves = floors.flatMap(({ wave }) => wave ?? [])
/**
 * Robot teams take the floor's own id, which is what `RobotID` falls back to below when there is
 * no wave.
 */
export const raceRobots = floors.filter(({ wave }) => !wave).map(({ id, level }) => robotTeam(id, level))

/**
 * The first and last floors have no neighbour on one side and get 0 there. The heroes required are
 * counted from the thresholds lying below the floor: one up to floor 10, two from 11, three from
 * 26.
 */
export const raceFloorRows = floors.map(
  ({ id, pagodaId, race, layer, level, wave }): RaceChapterRow => ({
    id,
    pagodaId,
    layer,
    type: wave ? StoreyType.BOSS : StoreyType.ROBOTS,
    frontId: layer > 1 ? id - 1 : 0,
    postpositionId: layer < FLOORS ? id + 1 : 0,
    condition: [[race, STRICTER_ABOVE.filter(floor => layer > floor).length]],
    BattlePower: teamPowerAt(level),
    RobotID: wave?.id ?? id,
    MonsterinFormation: wave?.monsterID.map(monster => [monster, monsterLevelAt(level)]) ?? [],
    clearanceReward: pairs([
      [COIN, 3000 + 200 * layer],
      [GOLD, 10],
      wave ? Get.fortuneFruit(4 + layer) : Get.destinyStones(20 + 2 * layer),
    ]),
    sceneImage: 'zhongzuta',
    sceneSoundID: 2003,
    time: FIGHT_SECONDS,
    powerVerity: 0,
  }),
)

/**
 * Floor 1 has a keeper but no entry here, because 1 is not a multiple of 5, which leaves eight
 * rewards for each tower. Floor 5 brings fragment chests and 50 stones, floor 10 summons and 100.
 * Row ids count on through all towers, so adding a floor or reordering `TOWERS` shifts the later
 * ones.
 */
export const raceBossRewardRows = floors
  .filter(({ layer }) => layer % BOSS_EVERY === 0)
  .map(
    ({ id, pagodaId, name, layer }, index): RaceBossRewardRow => ({
      id: index + 1,
      pagodaId,
      name: `通关${name}第${layer}层`,
      raceTowerId: id,
      BossReward: pairs([layer % 10 ? Get.fragmentChests(2) : Get.summons(3), Get.destinyStones(10 * layer)]),
    }),
  )
