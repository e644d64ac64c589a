import type { ActivityRow } from '#db/activityDB.ts'
import type { ActivityShopRow } from '#db/activityShopDB.ts'
import type { DaoYunDayRankRewardRow } from '#db/DaoYunDayRankRewardDB.ts'
import type { DaoYunSecretRealmInfoRow } from '#db/DaoYunSecretRealmInfoDB.ts'
import type { DaoYunSecretRealmRankRewardRow } from '#db/DaoYunSecretRealmRankRewardDB.ts'
import type { DaoYunSecretRealmRewardRow } from '#db/DaoYunSecretRealmRewardDB.ts'
import { Circulate } from '#enums/Circulate.ts'
import { Feature } from '#enums/Feature.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import type { Pair } from '#model/db.ts'
import { activity, activityGoods } from '../../activities.ts'
import { DAILY, ONCE } from '../../goods.ts'
import { realmBosses } from './monsters.ts'
import { BOSS_MUSIC, bossInfoOf, powerFor, rankRanges, upTo, waveOf } from './stages.ts'

// The secret realm: four beasts, each at seven difficulties. Row 203 is the second beast at the third difficulty.

const { HUADAOSHI, DAOYUNJINGSHI, DUANZAOBI, GOLD, SHENCUI, SOULSPAR } = ItemEnums
const [LEGEND_SHARD, MYTH_SHARD, LEGEND_SOULS, HERO_CARD] = [167, 168, 7263, 7024]

/** The level of the beasts at each difficulty. Nobody fells them at the last one, the endless. */
const LEVELS = [32, 39, 44, 50, 56, 63, 72]
const FIGHT_SECONDS = 90
/** The figures of the four beasts differ in size, and all are to fill the screen. */
const FIGURE_SCALES = [7000, 10_000, 8500, 10_000]
/** Ten-thousandths of the beast's health. */
const MILESTONES = [1000, 2500, 4500, 7000, 10_000]
const ENDLESS_MILESTONES = [200, 600, 1200, 2500, 5000, 8000]

function milestoneReward(hard: number, step: number): Pair {
  const last = hard < LEVELS.length ? MILESTONES.length - 1 : ENDLESS_MILESTONES.length - 1
  if (step === last) return [DAOYUNJINGSHI, Math.ceil(hard / 2)]
  const rewards: Pair[] = [
    [HUADAOSHI, 20 + 10 * hard],
    [DUANZAOBI, 60 + 20 * hard],
    [SHENCUI, 20 + 10 * hard],
    [HUADAOSHI, 40 + 10 * hard],
    [SOULSPAR, 200 + 50 * hard],
  ]
  return rewards[step]!
}

const stages = realmBosses.flatMap((beast, index) =>
  LEVELS.map((level, step) => {
    const [copyId, hard] = [index + 1, step + 1]
    const id = 100 * copyId + hard
    const wave = waveOf(533_000 + id, level, beast)
    const targetDamagePer = hard < LEVELS.length ? MILESTONES : ENDLESS_MILESTONES
    const row: DaoYunSecretRealmRewardRow = {
      id,
      copyId,
      hard,
      copyName: beast.name,
      monsterWaveID: [wave.id],
      targetDamagePer,
      hardReward: targetDamagePer.map((_, milestone) => milestoneReward(hard, milestone)),
      hardPicture: `dk_yslx_nandu${hard}`,
      copyNamePicture: `wz_dymj_yishou${copyId}`,
      mainSceneImage: `bg_dymj_beijing${copyId}`,
      bosspicture: [beast.key, `uiEft_dymj_yishou${copyId}`],
      figureScale: FIGURE_SCALES[index] ?? 10_000,
      sceneImage: `yishou${copyId}`,
      sceneSoundID: BOSS_MUSIC,
      time: FIGHT_SECONDS,
      BattlePower: powerFor(level),
      BattlePowerSuppress: 0,
    }
    const info: DaoYunSecretRealmInfoRow = { id, bossName: beast.name, ...bossInfoOf(beast) }
    return { row, info, wave }
  }),
)

export const realmRows = stages.map(({ row }) => row)
export const realmInfoRows = stages.map(({ info }) => info)
export const realmWaves = stages.map(({ wave }) => wave)

/** Half of the beast's health at each difficulty; at the endless one, where half is out of reach, less. */
export const realmDayRows: DaoYunDayRankRewardRow[] = LEVELS.map((_, index) => {
  const hardId = index + 1
  return {
    id: hardId,
    hardId,
    hardPer: hardId < LEVELS.length ? 5000 : 1000,
    hardReward: [
      [HUADAOSHI, 10 + 5 * hardId],
      [GOLD, 10 + 10 * hardId],
    ],
  }
})

const RANKS = rankRanges(1, 2, 3, 10, 20, 50, 100)

export const realmRankRows: DaoYunSecretRealmRankRewardRow[] = upTo(realmBosses.length).flatMap(copy =>
  RANKS.map((ranking, band) => {
    const share = 0.75 ** band
    const reward: Pair[] = [
      [HUADAOSHI, 10 * Math.round(60 * share)],
      [DAOYUNJINGSHI, Math.ceil(12 * share)],
      [GOLD, 10 * Math.round(50 * share)],
    ]
    return { id: 100 * copy + band + 1, copy, ranking, reward }
  }),
)

/** A term lasts a week. In the second of three all players stand around the beast, and both teams strike from its sides. */
const terms = [41_001, 46_001, 47_001].map(id =>
  activity(id, '异兽来袭', {
    days: 7,
    circulate: Circulate.SECRET_REALM,
    label: 'an_zhucheng_hsbz',
    unlockId: Feature.SECRET_REALM,
    stage: id === 46_001 ? 2 : 1,
  }),
)

export const realmActivities: ActivityRow[] = terms

const SHOP = 106
/** The event's limits begin anew with each term. */
const EVENT_LIMIT = 5

type Offer = readonly [
  commodity: Pair,
  price: number,
  limitType: number,
  limit: number,
  more?: Partial<ActivityShopRow>,
]
const offers: Offer[] = [
  [[DAOYUNJINGSHI, 1], 0, DAILY, 1],
  [[LEGEND_SOULS, 1], 320, EVENT_LIMIT, 2, { bubble: 1 }],
  [[MYTH_SHARD, 10], 240, EVENT_LIMIT, 3, { bubble: 1, discount: 8 }],
  [[DAOYUNJINGSHI, 5], 250, EVENT_LIMIT, 4],
  [[LEGEND_SHARD, 20], 120, EVENT_LIMIT, 5],
  [[SHENCUI, 100], 80, DAILY, 2],
  [[DUANZAOBI, 300], 50, DAILY, 3],
  [[HERO_CARD, 1], 1200, ONCE, 1],
  [[SOULSPAR, 500], 60, 0, 0],
]

export const realmGoods: ActivityShopRow[] = terms.flatMap(({ id: term }, index) =>
  offers.map(([commodity, price, limitType, limitQuantity, more], place) =>
    activityGoods(53_301 + 100 * index + place, term, commodity, price ? [HUADAOSHI, price] : undefined, {
      shopId: SHOP,
      limitType,
      limitQuantity,
      ...more,
    }),
  ),
)
