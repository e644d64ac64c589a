/*
 * Turns one list of four bosses into the rows that their fights need: the fights, their monster
 * waves, the rewards for damage and for the guild's daily rank, and the chest with its way and
 * contents. `copies` is the shared source, and an entry's position in it decides its ids, its
 * shown drops and its number of chests. Fights, waves and tiers find each other by number alone,
 * so all three have to build the id from FIRST_ID and index in the same way.
 */
import type { DropRow } from '#db/dropDB.ts'
import type { GuildCopyRow } from '#db/GuildCopyDB.ts'
import type { GuildCopyRankingRow } from '#db/GuildCopyRankingDB.ts'
import type { GuildCopyRewardRow } from '#db/GuildCopyRewardDB.ts'
import type { ItemsRow } from '#db/itemsDB.ts'
import type { MonsterWaveRow } from '#db/MonsterWaveDB.ts'
import { Feature } from '#enums/Feature.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import type { Pair } from '#model/db.ts'
import { GuildCopyType } from '#modules/guild/guildBoss/rules.ts'
import { place } from '../../itemWays.ts'
import { BOSS_MUSIC, powerFor, rankRanges, waveOf } from '../bosses/stages.ts'
import { guildBosses } from './monsters.ts'

// The bosses of a guild: the first can always be fought, the others are opened by its leaders for its activity.

const { GONGHUIBI, GOLD, COIN, EXPDAN, UPDAN } = ItemEnums
/** The guild's activity is shown with the picture of this item. */
const ACTIVITY = 55_001
const FIRST_ID = 55_300
const FIGHT_SECONDS = 60
/**
 * The number is also the id of the first boss's fight, but here it is an item's id, shared by the
 * chest's icon, its way and its drop row.
 */
const BOSS_CHEST = 55_301

/**
 * Moving an entry changes the ids of its fight, wave and tiers. `tiers` holds damages in rising
 * order, one for each entry of CHESTS.
 */
const copies = [
  {
    boss: guildBosses[0],
    level: 20,
    ground: 'xianmeng1',
    price: 0,
    tiers: [4000, 8000, 15_000, 25_000, 45_000, 80_000],
  },
  {
    boss: guildBosses[1],
    level: 32,
    ground: 'xianmeng2',
    price: 200,
    tiers: [10_000, 20_000, 35_000, 60_000, 100_000, 180_000],
  },
  {
    boss: guildBosses[2],
    level: 44,
    ground: 'xianmeng3',
    price: 400,
    tiers: [20_000, 40_000, 70_000, 120_000, 200_000, 350_000],
  },
  {
    boss: guildBosses[3],
    level: 56,
    ground: 'xianmeng4',
    price: 600,
    tiers: [40_000, 80_000, 140_000, 240_000, 400_000, 700_000],
  },
]

/**
 * A price of 0 makes a fight that is always open, and its cost becomes the pair [0, 0]. The second
 * boss costs 200 activity and has the id 55302, which is its wave's id too.
 */
export const guildBossRows: GuildCopyRow[] = copies.map(({ boss, level, ground, price }, index) => ({
  id: FIRST_ID + index + 1,
  type: price ? GuildCopyType.OPENED : GuildCopyType.ALWAYS,
  MonsterinFormation: [[boss.id, level]],
  BattlePower: powerFor(level),
  monsterIcon: `Monster_${boss.key}`,
  proportion: 10_000,
  sceneImage: ground,
  openConsume: [[price ? ACTIVITY : 0, price]],
  dropShow: [
    [BOSS_CHEST, index + 1],
    [GONGHUIBI, 50 * (index + 1)],
  ],
  monsterWaveID: [FIRST_ID + index + 1],
  time: FIGHT_SECONDS,
  sceneSoundID: BOSS_MUSIC,
}))

export const guildBossWaves: MonsterWaveRow[] = copies.map(({ boss, level }, index) =>
  waveOf(FIRST_ID + index + 1, level, boss),
)

/** Each damage that a fight passes drops so many chests. */
const CHESTS = [1, 1, 1, 2, 2, 3]

/**
 * Steps of 20 leave each boss room for 20 tiers: the third boss has 55360 to 55365. From the third
 * boss on the chests are doubled, so its last tier brings 3 * 2 = 6.
 */
export const guildBossTiers: GuildCopyRewardRow[] = copies.flatMap(({ tiers }, index) =>
  tiers.map((condition, tier) => ({
    id: FIRST_ID + 20 * (index + 1) + tier,
    copyId: FIRST_ID + index + 1,
    condition,
    reward: [[BOSS_CHEST, (CHESTS[tier] ?? 1) * (index > 1 ? 2 : 1)]],
    icon: BOSS_CHEST,
  })),
)

/** By the guild's rank of a day, to each member who fought. */
export const guildBossRankRewards: GuildCopyRankingRow[] = rankRanges(1, 2, 3, 5, 10, 20).map((ranking, band) => {
  // The first band gets 300 and 60, the sixth 50 and 10; a seventh would come down to 0 of both.
  const reward: Pair[] = [
    [GONGHUIBI, 300 - 50 * band],
    [GOLD, 60 - 10 * band],
  ]
  return { id: band + 1, ranking, reward }
})

export const guildBossItems: ItemsRow[] = [
  {
    id: BOSS_CHEST,
    name: '首领宝匣',
    type: 7,
    quality: 4,
    bagType: 1,
    icon: `Item_${BOSS_CHEST}`,
    type2text: '礼包',
    desc: '从仙盟首领身上掉落，打开可得仙盟币和养成材料。',
    param: [BOSS_CHEST],
    effectPlay: '',
    quickUse: 1,
    ItemGetWay: [BOSS_CHEST],
  },
]

export const guildBossWays = [place(BOSS_CHEST, '仙盟首领', Feature.GUILD, UIEnums.GUILDBOSS)]

/**
 * One item stands here twice with different counts, so the entries can't be keyed by item. The
 * third numbers add up to 148, not to 100.
 */
export const guildBossDrops: DropRow[] = [
  {
    id: BOSS_CHEST,
    droptype: 1,
    itemid: [
      [GONGHUIBI, 20, 40],
      [GONGHUIBI, 40, 15],
      [COIN, 5000, 30],
      [EXPDAN, 1000, 30],
      [UPDAN, 5, 25],
      [GOLD, 10, 8],
    ],
  },
]
