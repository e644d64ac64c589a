/*
 * Builds the table rows of the new-hero event around one hero, `FEATURED`: activities, summon
 * pools with their drops, daily rewards, packs, shop goods and the tally item. Short reward lists
 * are mapped to rows, and a row's id and day come from its place in the list. Tables refer to each
 * other by number: pools name drops, the tally names the ways to get it, and the week card names
 * its pricing. The same number, such as 56001, may stand in several tables, where it means a
 * different row in each. `tickets` and `tallies` are the two currencies that tie the pages
 * together, and the trial uses them too.
 */
import type { ActivityRow } from '#db/activityDB.ts'
import type { ActivityShopRow } from '#db/activityShopDB.ts'
import type { CallRow } from '#db/CallDB.ts'
import type { DropRow } from '#db/dropDB.ts'
import type { ItemsGetWayRow } from '#db/ItemsGetWayDB.ts'
import type { ItemsRow } from '#db/itemsDB.ts'
import type { NewHeroActivityMoneyRow } from '#db/newHeroActivityMoneyDB.ts'
import type { NewHeroActivitySignRow } from '#db/newHeroActivitySignDB.ts'
import type { NewHeroActivityWeekRow } from '#db/newHeroActivityWeekDB.ts'
import type { RoleRow } from '#db/RoleDB.ts'
import { Feature } from '#enums/Feature.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import type { Pair } from '#model/db.ts'
import { activity, activityGoods } from '../../activities.ts'
import { DAILY, ONCE } from '../../goods.ts'
import { chiyou } from '../../heroes/chiyou.ts'
import { heroes } from '../../heroes/index.ts'
import { cardItem, fragmentItem, roleRow, weaponItem } from '../../heroes/rows.ts'
import { place } from '../../itemWays.ts'
import * as Get from '../../mainLine/loot.ts'
import { pack, pricing } from '../../products.ts'

// The new-hero event. Another hero takes its place with another `FEATURED`.

const FEATURED = chiyou
/**
 * Length of the root activity and of its pages alike. The sign-in and week-card lists hold seven
 * entries to match, and changing this number does not lengthen or shorten them.
 */
const DAYS = 7
/** Draws of the event's summon that make one exchange. */
const EXCHANGE_DRAWS = 100
/** `parameter1` of the activities that are pages of the event's window. */
const PAGE_GROUP = 6
/**
 * Root of the event. The other activities name it as `parentAId` through `part`, while its own row
 * puts 0 there.
 */
const MAIN_ACTIVITY = 31001
/**
 * Sign-in and welfare rows take 100 times their activity id plus a number, which leaves 1 to 99
 * for the rows of one activity. The trial builds its ids the same way.
 */
const [SIGN_IN, SUMMON, TRIAL] = [32001, 33001, 34001]
/**
 * `STAR_UP` here and `TRIAL` above are written again as numbers in trial.ts. Both places must hold
 * the same ids, or the trial and the star gifts would no longer belong to these activities.
 */
const [STAR_UP, PACKS, WEEK_CARD, WELFARE, SHOP] = [29001, 35001, 36001, 37001, 38001]

const { GOLD, LIMITDRAWTICKET } = ItemEnums
/** What the event's shop takes. */
const WAR_TALLY = 56001
/**
 * A pair is an item id followed by a count. The same helper serves for rewards and for the cost of
 * a draw.
 */
export const tickets = (count: number): Pair => [LIMITDRAWTICKET, count]
export const tallies = (count: number): Pair => [WAR_TALLY, count]
const fragments = (count: number): Pair => [fragmentItem(FEATURED), count]

// --- activities: all of them begin and end together

const part = { days: DAYS, unlockId: Feature.NEW_HERO_EVENT, parentAId: MAIN_ACTIVITY }
/**
 * Makes one page of the event's window. `more` is spread last, so it can override the shared
 * fields as well as add its own, as the week card does with its pricing.
 */
const page = (id: number, name: string, sort: number, more: Partial<ActivityRow> = {}) =>
  activity(id, name, { ...part, parameter1: PAGE_GROUP, sort, ...more })

/**
 * In these rows `part` comes before the row's own fields, so the later ones win: the root resets
 * its parent to 0 and the summon replaces the unlock id. The `sort` numbers of the five pages run
 * from 1 to 5 without a gap.
 */
export const newHeroActivities: ActivityRow[] = [
  activity(MAIN_ACTIVITY, '混世兵主', { ...part, parentAId: 0, param: [FEATURED.id] }),
  activity(SIGN_IN, '七日签到', part),
  activity(SUMMON, '搜神台', { ...part, unlockId: Feature.NEW_HERO_SUMMON, param: [FEATURED.id, EXCHANGE_DRAWS] }),
  activity(TRIAL, '兵主试炼', part),
  page(PACKS, '限时礼包', 1),
  page(STAR_UP, '升星好礼', 2),
  page(WEEK_CARD, '兵主周卡', 3, { pricingId: 56001 }),
  page(WELFARE, '累充福利', 4),
  page(SHOP, '兵主宝库', 5),
]

/** The event's title picture shows the hero as this role. It belongs to no roster and to no pool. */
export const portraitRoles: RoleRow[] = [
  { ...roleRow(FEATURED), id: 1058, objectType: 5, drawing: `${FEATURED.key}_chuzheng` },
]

// --- the summon

const oneOf = (id: number, itemid: DropRow['itemid']): DropRow => ({ id, droptype: 0, itemid })
/**
 * The featured hero is left out by comparing objects, so `FEATURED` must be the very object that
 * `heroes` holds. A copy of it would stay in this list and turn up in drop 56002 as well.
 */
const otherLegends = heroes.filter(hero => hero.quality === 'orange' && hero !== FEATURED)

/**
 * The pools below refer to the first four rows by id, so these ids must change together with them.
 * Within 56001 and 56002 the entries carry equal numbers, which favours neither the hero over his
 * weapon nor one legend over another.
 */
export const newHeroDrops: DropRow[] = [
  oneOf(56001, [
    [cardItem(FEATURED), 1, 100],
    [weaponItem(FEATURED), 1, 100],
  ]),
  oneOf(
    56002,
    otherLegends.map(hero => [cardItem(hero), 1, 100]),
  ),
  // What an exchange gives: the hero first, then his fragments
  oneOf(56003, [[cardItem(FEATURED), 1, 100]]),
  oneOf(56004, [[fragmentItem(FEATURED), 40, 100]]),
  // The free box of a day
  { id: 56005, droptype: 5, itemid: [tallies(10), Get.coins(5000)] },
]

/**
 * `role` pairs a drop id with its share. The shares add up to 10000, so 300 for the featured drop
 * is 3 percent of the sum and 400 for the other legends is 4 percent. Changing one share means
 * balancing another to keep that sum. The two pools differ in id, exchange drop and condition,
 * nothing else.
 */
const newHeroPool = (id: number, minimumGuarantee1: number, condition: number): CallRow => ({
  id,
  cardType: SUMMON,
  racialType: 0,
  onState: 1,
  role: [
    [56001, 300],
    [56002, 400],
    [5301, 800],
    [5202, 2000],
    [5201, 6500],
  ],
  consumeOne: [tickets(1)],
  consumeTen: [tickets(10)],
  timeOpen: 0,
  timeClose: 0,
  guarantee: 60,
  minimumGuarantee1,
  condition,
})

/** The first exchange leads from the first pool to the second one. */
export const newHeroPools: CallRow[] = [newHeroPool(56001, 56003, 1), newHeroPool(56002, 56004, 2)]

// --- its pages

const SIGN_IN_REWARDS: Pair[][] = [
  [tickets(1), Get.coins(20000)],
  [tallies(40), Get.essence(20)],
  [tickets(2), Get.hourglasses(1)],
  [tallies(60), Get.jade(100)],
  [tickets(2), Get.summons(2)],
  [tallies(80), Get.fragmentChests(5)],
  [tickets(5), fragments(20), Get.jade(200)],
]

/**
 * The place in the list decides the day, so reordering the rewards moves them to other days. The
 * third entry has index 2 and becomes id 3200103 for day 3.
 */
export const signInDays: NewHeroActivitySignRow[] = SIGN_IN_REWARDS.map((reward, index) => ({
  id: 100 * SIGN_IN + index + 1,
  day: index + 1,
  reward,
}))

/**
 * One entry a day, with the free reward first and the paid one second. Over the seven days the
 * paid side adds up to 10 tickets: 2 on days 1, 3 and 5, and 4 on day 7.
 */
const WEEK_CARD_REWARDS: [free: Pair[], pay: Pair[]][] = [
  [[Get.coins(10000)], [tickets(2), Get.jade(120)]],
  [[Get.jade(30)], [tallies(60), Get.jade(120)]],
  [[tallies(20)], [tickets(2), Get.jade(120)]],
  [[Get.essence(10)], [tallies(60), Get.jade(120)]],
  [[tallies(20)], [tickets(2), Get.jade(120)]],
  [[Get.jade(50)], [tallies(80), Get.jade(120)]],
  [[tickets(1)], [tickets(4), fragments(10)]],
]

/**
 * Ids start at the activity id itself, without the factor of 100 used for the sign-in: day 1 is
 * 36001 and day 7 is 36007.
 */
export const weekCardDays: NewHeroActivityWeekRow[] = WEEK_CARD_REWARDS.map(([free, pay], index) => ({
  ID: WEEK_CARD + index,
  day: index + 1,
  free,
  pay,
}))

/**
 * The week card's activity refers to this row through `pricingId`, so the two ids must stay equal.
 */
export const newHeroPricings = [pricing(56001, '兵主周卡', 30)]

/** The first reward is shown large. */
const WELFARE_REWARDS: [yuan: number, reward: Pair[]][] = [
  [6, [tickets(1), Get.jade(30), Get.coins(10000)]],
  [6, [tallies(40), Get.jade(30), Get.coins(10000)]],
  [12, [tickets(2), Get.jade(60), Get.essence(10)]],
  [12, [tallies(60), Get.jade(60), Get.essence(10)]],
  [18, [tickets(2), Get.jade(90), Get.essence(20)]],
  [18, [tallies(80), Get.jade(90), Get.essence(20)]],
  [30, [tickets(4), Get.jade(150), Get.essence(30)]],
]

/**
 * Rows of type 1 use `day1` and a sum of money, one for each entry of the list: the third gets id
 * 3700103, day 3 and 12 yuan. The closing row of type 2 uses `day2` instead and leaves the other
 * two at 0. Its number 99 keeps it clear of ids added to the list later.
 */
export const welfareRewards: NewHeroActivityMoneyRow[] = [
  ...WELFARE_REWARDS.map(([money, reward], index) => ({
    id: 100 * WELFARE + index + 1,
    type: 1,
    day1: index + 1,
    money,
    day2: 0,
    reward,
  })),
  { id: 100 * WELFARE + 99, type: 2, day1: 0, money: 0, day2: 5, reward: [fragments(40), tickets(5), tallies(200)] },
]

/**
 * Spread first into the options of each pack, which ties them to the packs page.
 */
const ofEvent = { type: 8, getActivityId: PACKS }

/**
 * A pack carries `yuan` when it is sold for money and `nonPay` when it costs items. 56001 has
 * neither of the two.
 */
export const newHeroPacks = [
  pack(56001, '每日战鼓', [tickets(1), Get.coins(5000)], { ...ofEvent, quotaType: 1 }),
  pack(56002, '求仙小匣', [tickets(3), tallies(20)], { ...ofEvent, quotaType: 1, number: 2, nonPay: [Get.jade(450)] }),
  pack(56003, '求仙大匣', [tickets(10), tallies(80)], { ...ofEvent, number: 3, nonPay: [Get.jade(1400)] }),
  pack(56004, '先锋礼包', [tickets(3), Get.jade(60), tallies(30)], { ...ofEvent, yuan: 6, number: 2, label: '300' }),
  pack(56005, '破阵礼包', [tickets(12), Get.jade(300), tallies(120)], {
    ...ofEvent,
    yuan: 30,
    number: 3,
    label: '400',
  }),
  pack(56006, '兵主礼包', [tickets(30), fragments(20), tallies(300)], {
    ...ofEvent,
    yuan: 98,
    number: 3,
    label: '450',
  }),
  pack(56007, '九黎厚礼', [tickets(60), Get.jade(1980), fragments(40)], {
    ...ofEvent,
    yuan: 198,
    quotaType: 0,
    label: '500',
  }),
]

/**
 * Most of these cost tallies. The exceptions are 56007, which takes 160 of `GOLD`, and 56008,
 * which passes no price at all. 56006 sets no limit. Buying the fragments up to their limit gives
 * 8 × 5 = 40 fragments for 8 × 50 = 400 tallies.
 */
export const newHeroGoods: ActivityShopRow[] = [
  activityGoods(56001, SHOP, fragments(5), tallies(50), { limitType: ONCE, limitQuantity: 8 }),
  activityGoods(56002, SHOP, [weaponItem(FEATURED), 1], tallies(300), { limitType: ONCE, limitQuantity: 1 }),
  activityGoods(56003, SHOP, tickets(1), tallies(40), { limitType: ONCE, limitQuantity: 10 }),
  activityGoods(56004, SHOP, Get.essence(20), tallies(20), { limitType: DAILY, limitQuantity: 5 }),
  activityGoods(56005, SHOP, Get.fragmentChests(2), tallies(20), { limitType: DAILY, limitQuantity: 5 }),
  activityGoods(56006, SHOP, Get.coins(10000), tallies(10)),
  activityGoods(56007, SHOP, tickets(1), [GOLD, 160], { limitType: DAILY, limitQuantity: 5 }),
  activityGoods(56008, SHOP, Get.hourglasses(1), undefined, { limitType: DAILY, limitQuantity: 1 }),
]

/**
 * Copies the way and adds the activity number it depends on. The row passed in stays as it was.
 */
const during = (template: number, row: ItemsGetWayRow): ItemsGetWayRow => ({ ...row, activeId: template })

/**
 * The tally item below refers to these rows by id, so renumbering them means changing its lists
 * too.
 */
export const newHeroWays: ItemsGetWayRow[] = [
  during(35, place(56001, '新仙降世·限时礼包', Feature.NEW_HERO_EVENT, UIEnums.NEWHEROACTYPACKAGE)),
  during(38, place(56002, '新仙降世·兵主宝库', Feature.NEW_HERO_EVENT, UIEnums.NEWHEROACTYSHOP)),
  during(32, place(56003, '新仙降世·七日签到', Feature.NEW_HERO_EVENT, UIEnums.NEWHEROACTYSIGNIN)),
  during(34, place(56004, '新仙降世·兵主试炼', Feature.NEW_HERO_EVENT, UIEnums.NEWHEROACTYTRIAL)),
  during(33, place(56005, '新仙召唤', Feature.NEW_HERO_SUMMON, UIEnums.NEWHEROACTYSUMMON)),
]

/**
 * `ItemGetWay` leads to the trial (56004), the sign-in (56003) and the packs (56001), three places
 * that give tallies. `jump` leads to the shop (56002), where they are spent.
 */
export const newHeroItems: ItemsRow[] = [
  {
    id: WAR_TALLY,
    name: '兵主令',
    type: 2,
    quality: 4,
    bagType: 1,
    icon: `Item_${WAR_TALLY}`,
    type2text: '材料',
    desc: '兵主麾下的令牌，可在新仙降世的宝库中换取珍宝。',
    param: [],
    effectPlay: '',
    quickUse: 0,
    ItemGetWay: [56004, 56003, 56001],
    jump: 56002,
  },
]
