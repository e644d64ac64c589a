import { Feature } from '#enums/Feature.ts'
import { GrowthTab } from '#enums/GrowthTab.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import type { WindowId } from '#koru/ui/window.ts'
import { type RedDotKey, RedDotKeys } from '#managers/RedDotKeys.ts'
import type { HeroRecord } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { HeroModel } from '../HeroModel.ts'
import type { Role } from '../heroLooks.ts'

interface Tab {
  caption: string
  window: WindowId
  badge: RedDotKey
  /** Whether a hero has this tab; without it, all have. */
  shows?(role: Role): boolean
  /** Whether he may go there now. It tells the player why not. */
  opens?(hero: HeroRecord): boolean
  /** `updateHaveHeroList`'s filters and order for the window's strip. */
  list?: readonly [without: number[], order?: number]
  /** The strip greys the heroes for whom the window is locked. */
  gated?: boolean
}

export const growthTabs: Readonly<Record<GrowthTab, Tab>> = {
  1: { caption: '详情', window: UIEnums.HERO, badge: RedDotKeys.HEROUP },
  2: { caption: '装备', window: UIEnums.HEROEQUIP, badge: RedDotKeys.HEROEQUIP },
  3: {
    caption: '升星',
    window: UIEnums.HEROSTARUP,
    badge: RedDotKeys.HEROSTARUP,
    shows: ({ maxStar, InitialStar }) => maxStar > InitialStar,
    list: [[3]],
  },
  4: {
    caption: '神兵',
    window: UIEnums.YIBAO,
    badge: RedDotKeys.YIBAOTAB,
    shows: ({ weaponID }) => weaponID.length > 0,
    opens: ({ roleId }) => HeroModel.checkWeaponUnlock(roleId, true),
    list: [[4], 4],
    gated: true,
  },
  5: { caption: '神魂', window: UIEnums.HEROSOUL, badge: RedDotKeys.HEROSOUL },
  6: {
    caption: '灵丹',
    window: UIEnums.HEROPILL,
    badge: RedDotKeys.HEROPILL,
    shows: ({ id, maxStar }) => maxStar >= 2 && HeroModel.heroQualityCanEat(id),
    opens: ({ lv, starLv }) => SceneModel.funOpen(Feature.PILLS, true, lv, starLv),
    list: [[5], 6],
    gated: true,
  },
}

export const allGrowthTabs = Object.values(GrowthTab)
