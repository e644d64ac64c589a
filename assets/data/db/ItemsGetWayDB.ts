/*
 * Collects the ways in which a player can obtain something, each with its text, the feature that
 * gates it and the window that it opens. The general ways are written out here through the helpers
 * `place`, `purchase` and `usual`, while features contribute theirs from their own folders. Both
 * sets end up in one table, so an id has to be unique across this list and the lists of the
 * features. Other tables refer to a way by that id, as `getWayID` of `PrivilegeExhibitionDB` does.
 */
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import type { Links, Pair } from '#model/db.ts'
import { StepKind } from '#modules/taskguide/StepKind.ts'
import type { Num } from '#types'
import { place, purchase, usual } from '../itemWays.ts'
import { type RowList, table } from '../table.ts'

/** Where something is to be had, and the way there. */
export interface ItemsGetWayRow {
  /**
   * Other tables hold this number, so changing it breaks their references; the order of the list
   * carries no meaning, and ids such as 122 or 20027 stand between small ones.
   */
  id: number
  /** 1 a place, 3 use another item, 4 buy it, 5 a page of the hero window. */
  type: number
  desc: string
  /** Feature that must be open; 0 for none. */
  functionId: number
  /** Activity template that must run; 0 for none. */
  activeId: number
  /** Window without "prefab/", and its page after "_". */
  droptype: string
  droptype1: Pair[]
  droptype2: number[]
  /** 0: other windows close first. */
  closeJudge: number
  /** Where the finger points on the way, step by step: window, `StepKind`, path. */
  guide: Num[][]
}

/**
 * Only the columns that point to other tables or hold pairs are named; `functionId` takes its
 * values from the `Feature` enum instead.
 */
export const links: Links<ItemsGetWayRow> = { droptype1: 'pairs', droptype2: 'ShopDB' }

/**
 * Spreads come first in each entry so that the columns written after them win: way 13 takes all of
 * `place(13, …)` and then replaces its `guide`. The mapped entry near the middle yields three ways
 * from one line: tabs 1, 2 and 3 become ids 41, 42 and 43, each passing its tab on to `place` and
 * setting `closeJudge` to 1, so that other windows stay open.
 */
const own: ItemsGetWayRow[] = [
  { ...usual, id: 1, type: 1, desc: '闯荡主线关卡', droptype: 'HangUp', guide: [['HangUp', StepKind.PATH, 'MainUI/bottom/btnfight']] },
  place(2, '日常任务', Feature.DAILY_TASKS, UIEnums.DAILY),
  place(3, '仙阁求仙', Feature.HERO_SUMMON, UIEnums.SUMMON),
  purchase(4, 1),
  purchase(122, 22),
  purchase(123, 23),
  place(5, '归墟探险', Feature.GUIXU, UIEnums.GUIXU),
  {
    ...place(6, '英雄养成', 0, UIEnums.HEROLIST),
    guide: [['HeroList', StepKind.LOWEST_MAIN_HERO, 'HeroList/herolist/hero{}'], ['Hero', StepKind.PATH, 'Hero/rightpanel/infos/btnup']],
  },
  place(7, '英雄派遣', Feature.DISPATCH, UIEnums.PAIQIAN),
  place(8, '斗法台', Feature.ARENA, UIEnums.ARENA),
  place(9, '历练副本', Feature.DAILY_DUNGEONS, UIEnums.DAILYCOPY),
  place(10, '充值', Feature.RECHARGE, UIEnums.PAY),
  { ...usual, id: 11, type: 5, desc: '神兵养成', functionId: Feature.ARTIFACTS, droptype: 'yibao/yibao' },
  { ...usual, id: 120, type: 5, desc: '服用灵丹', functionId: Feature.PILLS, droptype: 'hero/HeroPill' },
  place(12, '云游商人', Feature.TRADER, UIEnums.TRADER),
  { ...place(13, '快速战斗', Feature.QUICK_BATTLE, UIEnums.FASTPANEL), guide: [['FastPanel', StepKind.PATH, 'FastPanel/btn']] },
  place(14, '神兵召唤', Feature.ARTIFACT_SUMMON, UIEnums.WEAPONSUMMON),
  { ...place(15, '挂机收益', Feature.IDLE_INCOME, UIEnums.HANGUPPROFIT), guide: [['HangUpProfit', StepKind.PATH, 'HangUpProfit/btn_lingqu_guaji']] },
  { ...usual, id: 16, type: 1, desc: '关卡宝箱', droptype: 'HangUp', guide: [['HangUp', StepKind.STRIP_BOX]] },
  place(17, '转换满星英雄的碎片', Feature.HERO_SHOP, UIEnums.WORKSHOPHERO),
  place(18, '分解多余的神兵', Feature.ARTIFACT_WORKSHOP, UIEnums.WORKSHOPYIBAO),
  place(19, '工坊合成', 0, UIEnums.WORKSHOPCOMPOSE),
  place(21, '坊市·日常', Feature.SHOP, UIEnums.SHOP),
  { ...place(22, '英雄装备', 0, UIEnums.HEROEQUIP), guide: [['HeroEquip', StepKind.PATH, 'HeroEquip/rightpanel/infos/pulic_btn_yellow']] },
  place(23, '英雄升星', 0, UIEnums.HEROSTARUP),
  place(24, '打开背包里的英雄碎片匣', 0, UIEnums.NEWBAG),
  place(25, '好友', Feature.FRIENDS, UIEnums.FRIEND),
  place(27, '坊市·英雄', Feature.HERO_SHOP, UIEnums.SHOP, 7),
  place(28, '坊市·神兵', Feature.ARTIFACT_WORKSHOP, UIEnums.SHOP, 8),
  place(50, '神器', Feature.ACTIVE_TREASURES, UIEnums.ACTIVEGUBAO),
  place(60, '英雄神魂', Feature.SOULS, UIEnums.HEROSOUL),
  place(61, '铸魂', Feature.SOULS, UIEnums.SOULCAST),
  place(62, '神魂分解', Feature.SOULS, UIEnums.SOULTRANSMUTATION),
  purchase(63, 61),
  purchase(64, 62),
  purchase(65, 63),
  place(20027, '混沌迷宫', Feature.CHAOS_LABYRINTH, UIEnums.CHAOSLABYRINTHSELECT),
  purchase(32, 2),
  purchase(33, 3, '仙玉兑换一万铜钱'),
  purchase(34, 4, '仙玉兑换五千经验丹'),
  purchase(36, 6),
  purchase(37, 7),

  place(40, '古宝寻访', Feature.TREASURE_DRAW, UIEnums.GUBAOCALL),
  ...[1, 2, 3].map(tab => ({ ...place(40 + tab, '天火合成', Feature.TREASURES, UIEnums.GUBAOUPGRADEITEMCAST, tab), closeJudge: 1 })),
  purchase(44, 40),
  place(45, '古宝炼化', Feature.TREASURE_CULTIVATION, UIEnums.GUBAO),

  place(80, '演武阁', 0, UIEnums.FIGHTGUIDE),

  place(70, '灵兽仙山·仙圃采集', Feature.CREATURES, UIEnums.CREATURMAINUI),
  place(71, '灵兽仙山·放生灵兽', Feature.CREATURES, UIEnums.CREATURMAINUI),
  purchase(72, 70),
  purchase(73, 71),
  purchase(74, 72),
  place(75, '灵兽仙山', Feature.CREATURES, UIEnums.CREATURMAINUI),
  place(76, '灵兽仙山·祀兽台', Feature.CREATURES, UIEnums.CREATURLVUP),
]

/**
 * Vite resolves this pattern at build time, so it has to remain a literal string. `eager` loads
 * the modules together with this one, and `import: 'rows'` yields their `rows` export directly
 * instead of the whole module. The single `*` matches one folder level: a feature takes part by
 * having the file directly in its folder, with no registration here.
 */
const ofFeatures = import.meta.glob<RowList<ItemsGetWayRow>>('../features/*/ItemsGetWayDB.ts', { eager: true, import: 'rows' })

/**
 * The glob result is keyed by path, and only its values matter. Each feature's list becomes an
 * argument of its own after `own`; if no feature had such a file, `own` alone would be passed.
 */
export const rows = table<ItemsGetWayRow>('ItemsGetWayDB', own, ...Object.values(ofFeatures))
