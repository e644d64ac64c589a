/*
 * Builds the rows of three weekly events from one list of descriptions, `events`. Each exported
 * table walks that list and turns an event's wheels, offers and tickets into rows that carry the
 * event's activity id. Row ids come from the event's position through `idsFrom` plus an offset
 * inside the event, so order and list lengths matter. Two currencies run through the tables: the
 * event's own one, won on the wheels and spent in the redemption, and the store coins, won from
 * tasks, packs and ranks and spent in the shop.
 */
import type { ActivityRow } from '#db/activityDB.ts'
import type { ActivityShopRow } from '#db/activityShopDB.ts'
import type { ItemsGetWayRow } from '#db/ItemsGetWayDB.ts'
import type { PackageRow } from '#db/packageDB.ts'
import type { StoreGradesRow } from '#db/StoreGradesDB.ts'
import type { StoreGradesRewardRow } from '#db/StoreGradesRewardDB.ts'
import type { StoreRankingRewardsRow } from '#db/StoreRankingRewardsDB.ts'
import type { TaskRow } from '#db/TaskDB.ts'
import { Circulate } from '#enums/Circulate.ts'
import { Feature } from '#enums/Feature.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { HOUR } from '#koru/utils/time.ts'
import type { Pair } from '#model/db.ts'
import { activity, activityGoods } from '../../activities.ts'
import { task } from '../../dailyTasks.ts'
import { DAILY, ONCE } from '../../goods.ts'
import { place } from '../../itemWays.ts'
import * as Get from '../../mainLine/loot.ts'
import { pack } from '../../products.ts'

// The store rotation: three events that take turns by the week, one for each kind of summon.

const { FLYBI, HEROBI, GUBAOBI, DUANZAOBI } = ItemEnums
/**
 * Start of the row ids. The events take 56200, 56250 and 56300 as their first ones.
 */
const FIRST_ID = 56_200
/** Room for the rows of one event in any table. */
const IDS_PER_EVENT = 50

/**
 * `FLYBI` is shared by the three events, unlike the redemption currency, which each event names
 * for itself.
 */
const storeCoins = (count: number): Pair => [FLYBI, count]

interface Offer {
  goods: Pair
  /**
   * How many times the offer can be redeemed. It is combined with `ONCE`.
   */
  limit: number
}
const offer = (goods: Pair, limit: number): Offer => ({ goods, limit })

/**
 * What differs between the events. Everything the three share, such as tier prices, shop layout
 * and rank bands, stands in the functions below.
 */
interface StoreEvent {
  /**
   * Id of the activity. The rows of the other tables point back to it.
   */
  id: number
  name: string
  /** Kinds of its tasks and of its milestones. */
  kinds: readonly [tasks: number, milestones: number]
  /**
   * Goal of the task chain that counts draws. It must be a goal that `task` accepts.
   */
  draw: 'summon' | 'treasureDraw' | 'artifactSummon'
  /** "求仙{}次". */
  deed: string
  /** Texts of its wheel tasks. */
  texts: readonly [onPage: number, onScreen: number]
  /** Its redemption currency, and how many of it are worth one of the hero event's. */
  currency: number
  /**
   * Multiplies winnings and redemption prices alike, so the balance between them stays the same.
   * With 5, a task of the first wheel gives 20 × 5 = 100 and an offer of the first tier costs 30 ×
   * 5 = 150.
   */
  worth: number
  /**
   * Gives `count` of the event's own summon item. The functions below take it out of the event and
   * call it alone, so it must not rely on `this`.
   */
  ticket(count: number): Pair
  /** Points from one milestone to the next: their bar is even. */
  milestone: number
  /** Draws since the turn began that each wheel asks for. */
  wheels: readonly (readonly number[])[]
  /**
   * Tiers from cheapest to dearest, with three offers in each. A fourth offer would get the id of
   * the next tier's first one, and a sixth tier would need a sixth entry in `TIER_PRICES`.
   */
  redemption: readonly (readonly Offer[])[]
  /** The best of its shop. */
  finest: Pair
}

/**
 * The position in this list decides the row ids. An event put in front or between would shift the
 * ids of those after it, so a new one belongs at the end. Each wheel has three targets, and the
 * third is the one rewarded with the event's ticket instead of coins.
 */
const events: readonly StoreEvent[] = [
  {
    id: 24_001,
    name: '求仙盛会',
    kinds: [23, 26],
    draw: 'summon',
    deed: '求仙{}次',
    texts: [56_201, 56_202],
    currency: HEROBI,
    worth: 1,
    ticket: Get.summons,
    milestone: 250,
    wheels: [
      [5, 10, 20],
      [30, 45, 60],
      [80, 100, 130],
      [160, 200, 250],
    ],
    redemption: [
      [offer(Get.summons(1), 5), offer(Get.essence(20), 5), offer(Get.coins(30000), 5)],
      [offer(Get.summons(2), 4), offer(Get.fragmentChests(2), 4), offer(Get.hourglasses(2), 3)],
      [offer(Get.fragmentChests(5), 3), offer(Get.scrollPages(40), 3), offer(Get.marrow(2), 2)],
      [offer(Get.summons(10), 2), offer(Get.essence(200), 2), offer(Get.fragmentChests(10), 2)],
      [offer(Get.invitations(1), 1), offer(Get.summons(20), 1), offer(Get.marrow(10), 1)],
    ],
    finest: Get.invitations(1),
  },
  {
    id: 24_002,
    name: '寻宝盛会',
    kinds: [24, 27],
    draw: 'treasureDraw',
    deed: '寻宝{}次',
    texts: [56_203, 56_204],
    currency: GUBAOBI,
    worth: 1,
    ticket: Get.treasureMaps,
    milestone: 200,
    wheels: [
      [5, 10, 20],
      [30, 40, 50],
      [65, 80, 100],
      [120, 150, 180],
    ],
    redemption: [
      [offer(Get.treasureMaps(1), 5), offer(Get.jadeEssence(10), 5), offer(Get.coins(30000), 5)],
      [offer(Get.treasureMaps(2), 4), offer(Get.treasureDew(10), 4), offer(Get.jadeEssence(25), 3)],
      [offer(Get.treasureShards(2), 3), offer(Get.primalCrystals(10), 3), offer(Get.treasureDew(25), 2)],
      [offer(Get.treasureMaps(10), 2), offer(Get.treasureShards(5), 2), offer(Get.primalCrystals(30), 2)],
      [offer(Get.treasureShards(15), 1), offer(Get.treasureMaps(20), 1), offer(Get.primalCrystals(80), 1)],
    ],
    finest: Get.treasureShards(10),
  },
  {
    id: 24_003,
    name: '锻造盛会',
    kinds: [25, 28],
    draw: 'artifactSummon',
    deed: '锻造神兵{}次',
    texts: [56_205, 56_206],
    currency: DUANZAOBI,
    worth: 5,
    ticket: Get.artifactCrystals,
    milestone: 100,
    wheels: [
      [3, 6, 10],
      [15, 20, 30],
      [40, 50, 65],
      [80, 100, 120],
    ],
    redemption: [
      [offer(Get.artifactCrystals(1), 5), offer(Get.essence(20), 5), offer(Get.coins(30000), 5)],
      [offer(Get.artifactCrystals(2), 4), offer(Get.destinyStones(2), 4), offer(Get.hourglasses(2), 3)],
      [offer(Get.artifactCrystals(4), 3), offer(Get.fragmentChests(5), 3), offer(Get.destinyStones(5), 2)],
      [offer(Get.artifactCrystals(8), 2), offer(Get.soulCrystals(300), 2), offer(Get.destinyStones(10), 2)],
      [offer(Get.artifactCrystals(20), 1), offer(Get.destinyStones(30), 1), offer(Get.soulCrystals(800), 1)],
    ],
    finest: Get.artifactCrystals(15),
  },
]

/**
 * Offsets added to this must stay below `IDS_PER_EVENT`. The largest ones are 32: the third task
 * of the fourth wheel is 30 + 2, and the last step of the fifth chain is 10 + 20 + 2. Different
 * tables may use the same offset, since their ids are counted apart.
 */
const idsFrom = (index: number) => FIRST_ID + IDS_PER_EVENT * index

/** A turn lasts a game week. Ranks are settled on Sunday at nine in the evening; what is left is time to claim. */
const HOURS_AFTER_SETTLEMENT = 8

/**
 * The three rows share the same `circulate` value and the same timing, and differ in id and name.
 */
export const storeActivities: ActivityRow[] = events.map(({ id, name }) =>
  activity(id, name, {
    days: 7,
    byWeek: true,
    settlingTime: HOURS_AFTER_SETTLEMENT * HOUR,
    circulate: Circulate.STORE_ROTATION,
    unlockId: Feature.STORE_ROTATION,
  }),
)

// --- wheels, milestones and tasks

export const wheelTasks: StoreGradesRow[] = events.flatMap(({ id, wheels, texts, currency, worth, ticket }, index) =>
  wheels.flatMap((targets, wheel) =>
    targets.map((parameter, step) => ({
      id: idsFrom(index) + 10 * wheel + step,
      getActivityId: id,
      wheel: wheel + 1,
      parameter,
      describe: texts[0],
      describe2: texts[1],
      reward: [[currency, 20 * (wheel + 1) * worth], step === 2 ? ticket(wheel + 1) : Get.coins(10000 * (wheel + 1))],
    })),
  ),
)

/**
 * One row for each wheel, with rewards that grow with its number: the second wheel of the first
 * event gives 100 currency, 4 tickets and 200 jade. At a worth of 1 the four wheels bring 50 × (1
 * + 2 + 3 + 4) = 500 of the currency, and their twelve tasks bring another 20 × 3 × 10 = 600.
 */
export const wheelRewards: StoreGradesRewardRow[] = events.flatMap(({ id, wheels, currency, worth, ticket }, index) =>
  wheels.map((_, wheel) => ({
    id: idsFrom(index) + wheel,
    getactivityID: id,
    round: wheel + 1,
    reward: [[currency, 50 * (wheel + 1) * worth], ticket(2 * (wheel + 1)), Get.jade(100 * (wheel + 1))],
  })),
)

/**
 * The length of this list is also the number of milestones. At 250 points a step, the fifth one of
 * the first event asks for 1250.
 */
const MILESTONE_COINS = [40, 80, 120, 200, 300]

/** Steps of one chain: each shows once the one before it is claimed. */
const chains = ({ draw, deed }: StoreEvent) =>
  [
    ['login', '盛会期间登录{}天', [1, 3, 5, 7]],
    [draw, `盛会期间${deed}`, [5, 20, 50, 100]],
    ['idleClaim', '领取挂机收益{}次', [3, 10, 20]],
    ['quickBattle', '快速战斗{}次', [2, 6, 12]],
    ['purchase', '在坊市购买{}次', [2, 8, 16]],
  ] as const

/**
 * Milestones and chain steps share one id range: milestones take the offsets from 0, chains start
 * at 10.
 */
export const storeTasks: TaskRow[] = events.flatMap((event, index) => {
  const { kinds, milestone, ticket } = event
  const first = idsFrom(index)
  const milestones = MILESTONE_COINS.map((coins, step) =>
    task(first + step, kinds[1], 'storePoints', milestone * (step + 1), '盛会积分达到{}', [storeCoins(coins)]),
  )
  // A chain has room for five steps before it meets the next one. The third step of the last chain
  // in the first event gets 56200 + 10 + 5 × 4 + 2 = 56232, pays 30 store coins and 15000 coins,
  // and has group 5. The first two chains, for logging in and drawing, give a ticket in place of
  // the coins.
  const steps = chains(event).flatMap(([goal, name, targets], chain) =>
    targets.map((target, step) =>
      task(
        first + 10 + 5 * chain + step,
        kinds[0],
        goal,
        target,
        name,
        [storeCoins(10 * (step + 1)), chain < 2 ? ticket(1) : Get.coins(5000 * (step + 1))],
        { largeGroup: chain + 1 },
      ),
    ),
  )
  return [...milestones, ...steps]
})

// --- redemption, shop and packs

const TIER_PRICES = [30, 60, 120, 240, 480]

/**
 * Turns tiers into goods with ids 0 to 14 above `first`. The third tier of the forging event costs
 * 120 × 5 = 600. The parameter `place` is the offer's position here and hides the imported
 * function of that name.
 */
const redemption = ({ id, redemption: tiers, currency, worth }: StoreEvent, first: number) =>
  tiers.flatMap((offers, tier) =>
    offers.map(({ goods, limit }, place) =>
      activityGoods(first + 3 * tier + place, id, goods, [currency, TIER_PRICES[tier]! * worth], {
        grade: tier + 1,
        limitType: ONCE,
        limitQuantity: limit,
      }),
    ),
  )

/**
 * Each entry lists goods, price in `FLYBI`, limit type, limit and an optional discount. A price of
 * 0 becomes `undefined`, which means the goods carry no price. The discount changes no price here:
 * five tickets stand at 160 with an 8, which is eight tenths of five single ones at 40.
 */
const shop = ({ id, ticket, finest }: StoreEvent, first: number) =>
  (
    [
      [Get.coins(20000), 0, DAILY, 1],
      [finest, 600, ONCE, 1],
      [ticket(5), 160, ONCE, 4, 8],
      [ticket(1), 40, DAILY, 2],
      [Get.fragmentChests(3), 90, ONCE, 5],
      [Get.jade(100), 60, ONCE, 5],
      [Get.hourglasses(1), 20, DAILY, 2],
      [Get.essence(50), 50, ONCE, 10, 9],
      [Get.dispatchCharms(1), 15, DAILY, 2],
      [Get.coins(50000), 25, 0, 0],
    ] as const
  ).map(([goods, price, limitType, limitQuantity, discount = 0], place) =>
    activityGoods(first + place, id, [...goods], price ? [FLYBI, price] : undefined, {
      limitType,
      limitQuantity,
      discount,
    }),
  )

/**
 * The shop starts at offset 20, clear of the fifteen redemption offers, and its ten goods end at
 * 29.
 */
export const storeGoods: ActivityShopRow[] = events.flatMap((event, index) => [
  ...redemption(event, idsFrom(index)),
  ...shop(event, idsFrom(index) + 20),
])

/**
 * Five packs for each event, at offsets 0 to 4. The event's ticket fills the four larger ones, so
 * the same layout serves all three events.
 */
export const storePacks: PackageRow[] = events.flatMap(({ id, ticket }, index) => {
  const first = idsFrom(index)
  const ofEvent = { getActivityId: id }
  return [
    pack(first, '每日小礼', [storeCoins(20), Get.coins(10000)], { ...ofEvent, icon: 'libao_store1', quotaType: 1 }),
    pack(first + 1, '雅士锦盒', [storeCoins(60), ticket(3)], {
      ...ofEvent,
      icon: 'libao_store2',
      nonPay: [Get.jade(480)],
      number: 3,
    }),
    pack(first + 2, '珍玩锦盒', [storeCoins(100), ticket(5), Get.jade(60)], {
      ...ofEvent,
      icon: 'libao_store3',
      yuan: 6,
      number: 2,
    }),
    pack(first + 3, '奇珍宝匣', [storeCoins(400), ticket(15), Get.jade(300)], {
      ...ofEvent,
      icon: 'libao_store4',
      yuan: 30,
      number: 2,
    }),
    pack(first + 4, '镇阁宝匣', [storeCoins(1000), ticket(40), Get.jade(680)], {
      ...ofEvent,
      icon: 'libao_store5',
      yuan: 68,
      number: 2,
    }),
  ]
})

// --- ranks

const LAST_RANKS = [1, 2, 3, 10, 20, 50, 100]

/**
 * Each band begins one rank after the end of the band before it. The first has none before it, so
 * the fallback 0 makes it rank 1 alone, and the fourth runs from 4 to 10. The last ranks must stay
 * in rising order for the bands to join without overlap.
 */
export const storeRankRewards: StoreRankingRewardsRow[] = events.flatMap(({ id, ticket }, index) =>
  LAST_RANKS.map((last, band) => {
    // Seven tenths of the band before. For the fourth band it is 0.343, which gives 10 ×
    // round(27.44) = 270 store coins, 11 tickets and 340 jade. Tickets are rounded up, so a low
    // band still gets at least one.
    const share = 0.7 ** band
    return {
      id: idsFrom(index) + band,
      getactivityId: id,
      ranking: [(LAST_RANKS[band - 1] ?? 0) + 1, last],
      reward: [
        storeCoins(10 * Math.round(80 * share)),
        ticket(Math.ceil(30 * share)),
        Get.jade(10 * Math.round(100 * share)),
      ],
    }
  }),
)

/**
 * One way serves the whole rotation, since it leads to the store window and not to a single event.
 */
export const storeWays: ItemsGetWayRow[] = [place(FIRST_ID, '奇珍阁', Feature.STORE_ROTATION, UIEnums.STOREACTIVITY)]

/**
 * The `{0}` has no dollar sign, so it stays in the text as a placeholder for the number to be
 * filled in later.
 */
const target = (color: string) => `<color=${color}>{0}</color>`

/**
 * The keys must match the `texts` of the events. Odd ids are the texts for the page and even ids
 * those for the screen, with a different colour for each.
 */
export const storeTexts = {
  56201: { content: `盛会期间累计求仙${target('#b0630d')}次` },
  56202: { content: `求仙${target('#f2d38a')}次` },
  56203: { content: `盛会期间累计寻宝${target('#b0630d')}次` },
  56204: { content: `寻宝${target('#f2d38a')}次` },
  56205: { content: `盛会期间累计锻造神兵${target('#b0630d')}次` },
  56206: { content: `锻造神兵${target('#f2d38a')}次` },
}
