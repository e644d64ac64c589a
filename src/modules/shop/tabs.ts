/*
 * Ties each shop tab to its label, page, currency and feature in one constant table. A row's
 * position, `tab` and `page` are three separate numbers: the fifth row is tab 9 with page 10. Find
 * a row by its field, not by its index.
 */
import { Feature } from '#enums/Feature.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { ShopPage } from './rules.ts'

/** In the order of the tab column. */
export const SHOP_TABS = [
  { tab: 1, label: '日常', page: 1, currency: ItemEnums.COIN, feature: Feature.DAILY_SHOP },
  { tab: 2, label: '竞技', page: ShopPage.ARENA, currency: ItemEnums.ARENAMONEY, feature: Feature.ARENA_SHOP },
  { tab: 3, label: '归墟', page: 4, currency: ItemEnums.GUIXUBI, feature: Feature.GUIXU_SHOP },
  { tab: 4, label: '仙盟', page: ShopPage.GUILD, currency: ItemEnums.GONGHUIBI, feature: Feature.GUILD_SHOP },
  { tab: 9, label: '昆仑', page: 10, currency: ItemEnums.CHANGSHENGYU, feature: Feature.KUNLUN },
  { tab: 5, label: '蓬莱', page: 3, currency: ItemEnums.YUBI, feature: Feature.PENGLAI_SHOP },
  { tab: 6, label: '群英', page: 6, currency: ItemEnums.YUZHU, feature: Feature.COMPETITION_SHOP },
  { tab: 7, label: '英雄', page: ShopPage.HEROES, currency: ItemEnums.JINGPO, feature: Feature.HERO_SHOP },
  { tab: 8, label: '神兵', page: ShopPage.WEAPONS, currency: ItemEnums.SHENCUI, feature: Feature.ARTIFACT_WORKSHOP },
  { tab: 10, label: '道韵', page: 11, currency: ItemEnums.HUADAOSHI, feature: Feature.SECRET_REALM },
] as const

/**
 * `as const` keeps the literal values, so this union follows the table by itself when a row
 * changes.
 */
export type ShopTab = (typeof SHOP_TABS)[number]
