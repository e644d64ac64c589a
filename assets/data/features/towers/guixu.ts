/*
 * Builds the hundred storeys of the abyss, twenty on each of five mountains, with their enemies
 * and rewards. `storeys` settles number, type, level and waves of each one first, and the waves,
 * made-up teams, chapter rows and boss rewards are all drawn from it, which keeps their ids in
 * agreement. `step` counts through all mountains from 0 to 99 and is also the index in `storeys`,
 * so the order of that list matters.
 */
import type { GuixuBossRewardRow } from '#db/GuixuBossRewardDB.ts'
import type { GuixuChapterRow } from '#db/GuixuChapterDB.ts'
import type { GuixuPagodaRow } from '#db/GuixuPagodaDB.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { StoreyType } from '#modules/guixu/StoreyType.ts'
import type { Loot } from '../../mainLine/chapter.ts'
import { chapters, monstersOf } from '../../mainLine/index.ts'
import * as Get from '../../mainLine/loot.ts'
import type { Monster } from '../../mainLine/monster.ts'
import { pairs } from '../../mainLine/rewards.ts'
import { waveRow } from '../../mainLine/rows.ts'
import { FIGHT_SECONDS, inTurn, lineUp, monsterLevelAt, robotTeam, teamPowerAt } from './enemies.ts'
import { abyssDwellers, abyssLords } from './monsters.ts'

// The five mountains of the abyss. Every fifth storey has a boss, and the third after it a made-up team.

const NAMES = ['岱舆', '员峤', '方壶', '瀛洲', '尾闾']
const LAYERS = 20
const BOSS_EVERY = 5
const ROBOT_AT = 3
const [FIRST_LEVEL, LEVELS_PER_STOREY] = [6, 0.68]
const FIRST_WAVE_ID = 520_000
const MUSIC = [2002, 2003]
const { GUIXUBI, GOLD, COIN, EXPDAN, UPDAN } = ItemEnums

export const pagodas: GuixuPagodaRow[] = NAMES.map((name, index) => ({ id: index + 1, name, layer: LAYERS }))

/**
 * Bosses stand on 5, 10, 15 and 20, made-up teams on 8, 13 and 18. Storey 3 stays plain, because
 * the teams only begin after the first boss.
 */
function typeOf(layer: number): number {
  if (layer % BOSS_EVERY === 0) return StoreyType.BOSS
  return layer % BOSS_EVERY === ROBOT_AT && layer > BOSS_EVERY ? StoreyType.ROBOTS : StoreyType.PLAIN
}

/** What the currents have carried in from a chapter of the main line fights beside the abyss's own. */
function wavesOf(pagoda: number, layer: number): Monster[][] {
  const { crab, fish, eel } = abyssDwellers
  // Mountains count from 1 and the list from 0, so the first mountain draws on the second chapter.
  // The chapter needs at least one minion, elite and boss, or `stranger` finds nobody.
  const drifted = monstersOf(inTurn(chapters, pagoda))
  const stranger = (rank: Monster['rank'], turn: number) =>
    inTurn(
      drifted.filter(one => one.rank === rank),
      turn,
    )
  // Has to come before the next line, since 20 is a multiple of 5 too: the top belongs to a lord
  // of the abyss, while 5, 10 and 15 get a boss of the chapter.
  if (layer === LAYERS) return [[inTurn(abyssLords, pagoda - 1)]]
  if (layer % BOSS_EVERY === 0) return [[stranger('boss', layer / BOSS_EVERY - 1)]]
  const leader = layer % 2 ? eel : stranger('elite', layer / 2)
  return [
    [crab, stranger('minion', layer), fish],
    [leader, stranger('minion', layer + 1)],
  ]
}

const storeys = pagodas.flatMap(({ id: pagodaId }) =>
  Array.from({ length: LAYERS }, (_, index) => {
    const [layer, step] = [index + 1, (pagodaId - 1) * LAYERS + index]
    const type = typeOf(layer)
    // Level 6 at the start, 20 at the foot of the second mountain (6 + 20 * 0.68 = 19.6) and 73 at
    // the very top.
    const level = Math.round(FIRST_LEVEL + step * LEVELS_PER_STOREY)
    const waves = type === StoreyType.ROBOTS ? [] : wavesOf(pagodaId, layer)
    // Each storey has room for two wave ids: step 1 owns 520,002 and 520,003. A third wave would
    // take the first id of the next storey.
    return {
      id: pagodaId * 1000 + layer,
      pagodaId,
      layer,
      step,
      type,
      level,
      waves,
      waveRows: waves.map((monsters, wave) =>
        waveRow(FIRST_WAVE_ID + step * 2 + wave, { monsters }, monsterLevelAt(level)),
      ),
    }
  }),
)

export const guixuWaves = storeys.flatMap(storey => storey.waveRows)
export const guixuRobots = storeys
  .filter(({ type }) => type === StoreyType.ROBOTS)
  .map(({ id, level }) => robotTeam(id, level))

export const storeyRows = storeys.map(
  ({ id, pagodaId, layer, step, type, level, waves, waveRows }): GuixuChapterRow => {
    // The last wave goes first, so the leader heads the list. `reverse` works in place, hence the
    // copy. The set drops a monster that comes twice, and the cut to four leaves out the fish when
    // all five differ.
    const enemies = [...new Set([...waves].reverse().flat())].slice(0, 4)
    const isBoss = type === StoreyType.BOSS
    // Plain storeys 1, 4, 7, 16 and 19 show the leader's companion for a change. A made-up team
    // has no monsters, so nothing is found here and `actorID` falls back on the first hero of
    // `lineUp(id)`, the same line-up that `robotTeam` makes from this id.
    const shown = type === StoreyType.PLAIN && layer % 3 === 1 ? enemies[1] : enemies[0]
    // `postpositionId` leads across mountains, from 1020 to 2001, and is 0 after the last storey.
    return {
      id,
      pagodaId,
      layer,
      type,
      postpositionId: storeys[step + 1]?.id ?? 0,
      BattlePower: teamPowerAt(level),
      clearanceReward: pairs([
        [GOLD, isBoss ? 40 : 10],
        [GUIXUBI, 40 + 2 * step],
        [COIN, 1000 + 100 * step],
        [EXPDAN, 200 + 20 * step],
      ]),
      timeReward: pairs([[GUIXUBI, 2 + Math.floor(step / 2)]]),
      everydayReward: pairs([
        [GUIXUBI, 20 * pagodaId + 2 * layer],
        [UPDAN, 2 * pagodaId + Math.floor(layer / BOSS_EVERY)],
      ]),
      MonsterinFormation: enemies.map(monster => [monster.id, monsterLevelAt(level)]),
      monsterWaveID: waveRows.map(wave => wave.id),
      RobotID: type === StoreyType.ROBOTS ? id : 0,
      actorID: (shown ?? lineUp(id)[0]!).key,
      proportion: isBoss ? 48 : 62,
      time: FIGHT_SECONDS,
      powerVerity: 0,
      sceneImage: pagodaId % 2 ? 'guixu' : 'haiyan',
      sceneSoundID: MUSIC,
    }
  },
)

const BOSS_PRIZES: ((pagoda: number) => Loot)[] = [
  pagoda => Get.summons(pagoda),
  pagoda => Get.fragmentChests(1 + pagoda),
  pagoda => Get.essence(20 * pagoda),
  pagoda => Get.summons(3 + 2 * pagoda),
]

/**
 * Four bosses to a mountain meet four prizes, so each prize keeps its storey and the last one
 * falls to the top. Row 6 is storey 10 of mountain 2: `fragmentChests(3)` and 200 GUIXUBI. Another
 * number of bosses or prizes would shift this.
 */
export const bossRewardRows = storeys
  .filter(({ type }) => type === StoreyType.BOSS)
  .map(
    ({ id, pagodaId, layer }, index): GuixuBossRewardRow => ({
      id: index + 1,
      name: `通关${NAMES[pagodaId - 1]}第${layer}层`,
      GuixuChapterId: id,
      BossReward: pairs([inTurn(BOSS_PRIZES, index)(pagodaId), [GUIXUBI, 100 * pagodaId]]),
    }),
  )
