/*
 * Lookup tables that lead from an activity or a page number to the window that shows it. The first
 * map gives just a window, while the other two give a page with its window, its name id and, where
 * it has one, its red dot. The two fund windows appear both in the activity map, under templates 8
 * and 20, and in the fund pages, under activities 8001 and 20001, so a changed window id concerns
 * both places.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import type { WindowId } from '#koru/ui/window.ts'
import { type RedDotKey, RedDotKeys } from '#managers/RedDotKeys.ts'
import type { Num } from '#types'

/** Activity template -> its window. Templates without one are no pages of the activity hall. */
export const activityUIMap: Readonly<Partial<Record<Num, WindowId>>> = {
  0: UIEnums.CELEBRATIONSIGNIN,
  1: UIEnums.NEWBIEGIFTACTY,
  3: UIEnums.GUIXUACTIVITY,
  4: UIEnums.ZANDORACTIVITY,
  5: UIEnums.HEROCOLLECT,
  6: UIEnums.WARORDERACTIVITY,
  7: UIEnums.PERMANENTCARACTY,
  8: UIEnums.GRADEFUNDACTY,
  9: UIEnums.WEEKLYCARDACTIVITY,
  10: UIEnums.MONTHCARDACTY,
  11: UIEnums.ACTIVITYWORLDBOSS,
  12: UIEnums.PRIVILEGECARDACTY,
  13: UIEnums.CELEBRATIONGROWTASK,
  14: UIEnums.CELEBRATIONCHALLENGE,
  15: UIEnums.ACTICITYTREASUREHUNTING,
  16: UIEnums.HEROWARORDERACTY,
  17: UIEnums.COMBATPOWERACTY,
  18: UIEnums.TENTHOUSANDLOTTERYACT,
  19: UIEnums.REWARDTOTALACTY,
  20: UIEnums.GUIXUFUNDACTY,
  21: UIEnums.CALLACTIVITY,
  22: UIEnums.QUESTUINACTY,
  23: UIEnums.ARENAACTIVITY,
  25: UIEnums.DAILYMUSTBUYACTY,
  26: UIEnums.ACTIVITYRECHARGEREWARD,
  27: UIEnums.ACTIVITYTEMPLATE,
  28: UIEnums.ACTIVITYTEMPLATE,
  29: UIEnums.ASCENDINGSTARACTY,
  30: UIEnums.ACTIVITYREWARDRETRIEVE,
  31: UIEnums.NEWHEROACTYMAIN,
  32: UIEnums.NEWHEROACTYSIGNIN,
  33: UIEnums.NEWHEROACTYSUMMON,
  34: UIEnums.NEWHEROACTYTRIAL,
  35: UIEnums.NEWHEROACTYPACKAGE,
  36: UIEnums.NEWHEROACTYWEEKLYCARD,
  37: UIEnums.NEWHEROACTYWEALFARE,
  38: UIEnums.NEWHEROACTYSHOP,
  42: UIEnums.LAXINACTY,
  44: UIEnums.EVERYDAYRESACT,
}

/** A page of the top-up window. */
export interface PayTab {
  moduleName: WindowId
  nameId: number
  /**
   * May be absent: page 3 below has no red dot, so code that reads this must allow for undefined.
   */
  red?: RedDotKey
}

/**
 * The keys are page numbers, not positions, and 2 is not among them. The type does not mark
 * entries as optional, unlike that of fundTabs, so a caller with an arbitrary number has to check
 * the result itself.
 */
export const _payUIMap: Readonly<Record<Num, PayTab>> = {
  1: { moduleName: UIEnums.PAYGIFTPACK, nameId: 1858, red: RedDotKeys.PAYGIFTPACK },
  3: { moduleName: UIEnums.PAY, nameId: 1859 },
  4: { moduleName: UIEnums.PAYREWARD, nameId: 1860, red: RedDotKeys.PAYREWARD },
}

/** Activity -> the page that its fund adds. */
export const fundTabs: Readonly<Partial<Record<number, PayTab>>> = {
  8001: { moduleName: UIEnums.GRADEFUNDACTY, nameId: 2000, red: RedDotKeys.GRADEFUNDACT },
  20001: { moduleName: UIEnums.GUIXUFUNDACTY, nameId: 2001, red: RedDotKeys.GUIXUFUNDACT },
}
