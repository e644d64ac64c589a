/*
 * Turns a row of `ItemsGetWayDB` into navigation: a window, a page of a window, a hero page or an
 * event that others act on. `itemWay` first checks the activity that the row may depend on, then
 * announces the row and branches by its type. Places go through `goTo`, which checks the function
 * and picks the way to open them by `droptype`.
 */
import { GrowthTab } from '#enums/GrowthTab.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { showAscent } from '#modules/xunxian/showAscent.ts'
import type { Num } from '#types'
import { int } from '#utils/num.ts'
import { ActivityModel } from '../ActivityModel.ts'
import type { Row } from '../db.ts'
import { SceneModel } from '../SceneModel.ts'
import type { UserModel } from '../UserModel.ts'

declare module '#types' {
  interface Events {
    /** The player is led to a place where something is to be had. */
    TASKGUIDE: [way: Row<'ItemsGetWayDB'>]
    HANGUPTASKGUIDE: []
    TASKGUIDETARGET: []
    /** All windows close. */
    CLOSEALL: []
    MAINENTERBG: []
  }
}

const PLACE = 1
const HERO_PAGE = 5
const heroPages: Partial<Record<string, number>> = {
  'yibao/yibao': GrowthTab.ARTIFACT,
  'hero/HeroPill': GrowthTab.PILLS,
}

/** Leads the player to where an item is to be had, or tells him why he can't go there yet. */
export function itemWay(user: UserModel, id: Num): void {
  const way = DBMgr.data.ItemsGetWayDB[id]
  // An `activeId` of 0 means that the way depends on no activity. An unknown item ends here
  // without a tip.
  if (!way || (way.activeId > 0 && !isRunning(way))) return
  MsgMgr.emit('TASKGUIDE', way)
  if (way.type === PLACE) goTo(user, way)
  else if (way.type === HERO_PAGE) {
    const page = heroPages[way.droptype]
    if (page) TipMgr.showHeroCultivate(page)
  }
}

/**
 * The function is checked before the activity, so at most one of the two reasons is given.
 * `activeId` is a template, and the tip takes its name from the template's first activity.
 */
function isRunning({ functionId, activeId }: Row<'ItemsGetWayDB'>): boolean {
  if (!SceneModel.funOpen(functionId, true)) return false
  if (ActivityModel.getTemplateCurActivity(activeId)) return true
  TipMgr.langTip(2030 /* …活动未开放 */, DBMgr.activityTemplateMap[activeId]?.[0]?.name ?? '')
  return false
}

function goTo(user: UserModel, { functionId, droptype, closeJudge }: Row<'ItemsGetWayDB'>): void {
  if (!SceneModel.funOpen(functionId, true)) return
  // These two names stand for no window, so they return before a path is made of them.
  if (droptype === 'HangUp') {
    MsgMgr.emit('HANGUPTASKGUIDE')
    MsgMgr.emit('CLOSEALL')
    return
  }
  if (droptype === 'bg') {
    MsgMgr.emit('CLOSEALL')
    MsgMgr.emit('MAINENTERBG')
    return
  }
  // This has to come before the window is opened, or the new one would be closed with the rest. A
  // row with `closeJudge` leaves the open windows alone.
  if (!closeJudge) MsgMgr.emit('CLOSEALL')
  const window = `prefab/${droptype}` as const
  if (window === UIEnums.HEROLIST) UIMgr.dispatch(window, 'HEROLIST', 1)
  else if (window === UIEnums.WORLDMAP && UIMgr.isShow(window)) MsgMgr.emit('TASKGUIDETARGET')
  else if (isGuilds(droptype) && !user.inGang) TipMgr.langTip(1339 /* 请先加入仙盟 */)
  else if (window === UIEnums.KUNLUNASIMMORTAL) showAscent()
  else {
    // A number after an underscore is a page: `a/B_2` jumps to page 2 of `prefab/a/B`, while `a/B`
    // just shows `prefab/a/B`.
    const [path, page] = droptype.split('_')
    if (page === undefined) UIMgr.show(window)
    else UIMgr.jumpPage(`prefab/${path}`, int(page))
  }
}

/**
 * The alchemy window needs a guild as well, but its path doesn't contain the word that the others
 * are known by.
 */
function isGuilds(droptype: string): boolean {
  return droptype.includes('Guild') || droptype === 'alchemy/AlchemySelect'
}
