/*
 * Describes the guild's activity as an item, and the places in the guild to which a player can be
 * led.
 */
import type { ItemsGetWayRow } from '#db/ItemsGetWayDB.ts'
import type { ItemsRow } from '#db/itemsDB.ts'
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { GUILD_POINTS } from '#modules/Daily/kinds.ts'
import { place } from '../../itemWays.ts'

export const hallItems: ItemsRow[] = [
  {
    id: GUILD_POINTS,
    name: '仙盟活跃',
    type: 1,
    quality: 3,
    bagType: 0,
    icon: 'Item_55001',
    type2text: '活跃',
    desc: '成员每获得一点，仙盟便增加一点经验与活跃。',
    param: [],
    effectPlay: '',
    quickUse: 0,
    ItemGetWay: [55001],
  },
]

/**
 * The item's `ItemGetWay` names 55001, so that id has to stay the same in both lists.
 */
export const hallWays: ItemsGetWayRow[] = [
  place(55001, '仙盟', Feature.GUILD, UIEnums.GUILDMAINUI),
  place(55002, '仙盟任务', Feature.GUILD, UIEnums.DAILY, 3),
]
