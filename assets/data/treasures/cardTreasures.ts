/*
 * Lists the treasures that come with the two paid cards; list.ts adds them to `specials`. What the
 * treasures of a card have in common, the way to get them and the time they last, is spread into
 * each entry from `lifetime` or `privilege`. `Special` is imported as a type only, so there is no
 * circle between the two modules when they are loaded.
 */
import { ItemEnums } from '#enums/ItemEnums.ts'
import { DAY } from '#koru/utils/time.ts'
import { dailyGift, extraDraws } from './charms.ts'
import type { Special } from './list.ts'

// The treasures that come with paid cards. Those of the privilege card are held for as long as it runs.

const [DISPATCH_CHARM, HOURGLASS] = [11, 7023]

/** Rows of `ItemsGetWayDB`. */
export const PRIVILEGE_CARD_WAY = 58_100
export const LIFETIME_CARD_WAY = 58_101

export const PRIVILEGE_DAYS = 30

/**
 * There is no `time`, so these are kept for ever. `ways` must be there, or they would count as
 * sold by the shop.
 */
const lifetime = { ways: [LIFETIME_CARD_WAY] }
/**
 * `Special` measures `time` in seconds, so `DAY` has to as well: 30 days are 2,592,000.
 */
const privilege = { ways: [PRIVILEGE_CARD_WAY], time: PRIVILEGE_DAYS * DAY }

/**
 * The spread stands last in each entry and would replace a `ways` written above it. The ids must
 * stay clear of those in list.ts, where 304 is followed by 309.
 */
export const lifetimeTreasures: readonly Special[] = [
  {
    id: 305,
    key: 'fusangzhi',
    name: '扶桑枝',
    grade: 'orange',
    gives: ['atk', 'hp'],
    perk: dailyGift('金乌栖枝', ItemEnums.EXPDAN, 5000, '经验丹'),
    lore: '十日栖息的神木，折下的枝条仍留着日光的暖意。',
    ...lifetime,
  },
  {
    id: 306,
    key: 'langhuance',
    name: '琅嬛玉册',
    grade: 'purple',
    gives: ['hp', 'magicDef'],
    perk: extraDraws('按图索骥', 1),
    lore: '天帝藏书之地的目录，凡间宝物的下落都记在上面。',
    ...lifetime,
  },
  {
    id: 307,
    key: 'yuegui',
    name: '月中桂',
    grade: 'purple',
    gives: ['magicDef', 'atk'],
    perk: dailyGift('桂子飘香', ItemEnums.JINGPO, 15, '精魄'),
    lore: '吴刚日日砍伐，它便日日重生；落下的桂子能养魂魄。',
    ...lifetime,
  },
  {
    id: 308,
    key: 'zhulongdeng',
    name: '烛龙灯',
    grade: 'orange',
    gives: ['physicsDef', 'hp'],
    perk: dailyGift('烛照九阴', HOURGLASS, 1, '两小时沙漏'),
    lore: '烛龙衔来的灯火，睁眼为昼，闭眼为夜。',
    ...lifetime,
  },
]

/**
 * The numbers and the item's name in each perk are shown to the player, and the name is written by
 * hand, so it has to change together with the item.
 */
export const privilegeTreasures: readonly Special[] = [
  {
    id: 311,
    key: 'jubaopen',
    name: '聚宝盆',
    grade: 'purple',
    gives: ['hp', 'atk'],
    perk: dailyGift('取之不竭', ItemEnums.COIN, 20_000, '铜钱'),
    lore: '放进一枚铜钱，隔夜便是满满一盆。',
    ...privilege,
  },
  {
    id: 312,
    key: 'xunlongpan',
    name: '寻龙盘',
    grade: 'purple',
    gives: ['atk', 'magicDef'],
    perk: extraDraws('望气寻龙', 1),
    lore: '盘上的针不指南北，只指宝气升起的地方。',
    ...privilege,
  },
  {
    id: 313,
    key: 'yujingping',
    name: '玉净瓶',
    grade: 'blue',
    gives: ['magicDef', 'hp'],
    perk: dailyGift('甘露常盈', ItemEnums.YUJING, 40, '玉精'),
    lore: '瓶中甘露倒不尽，滴在石上便凝成玉精。',
    ...privilege,
  },
  {
    id: 314,
    key: 'qingniaoxin',
    name: '青鸟信',
    grade: 'blue',
    gives: ['physicsDef', 'atk'],
    perk: dailyGift('殷勤探看', DISPATCH_CHARM, 2, '派遣符'),
    lore: '西王母的青鸟衔着它往来三山，从不误时。',
    ...privilege,
  },
  {
    id: 315,
    key: 'qiuxianling',
    name: '登仙帖',
    grade: 'orange',
    gives: ['hp', 'physicsDef'],
    perk: dailyGift('仙门有约', ItemEnums.CHOUKA, 1, '求仙令'),
    lore: '持帖之人，求仙阁日日为他多留一炷香。',
    ...privilege,
  },
]
