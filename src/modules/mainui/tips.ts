import { marks, type Node, platform, RichText } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { GuildDuelModel } from '#modules/guild/guiildDuel/GuildDuelModel.ts'
import { TianDaoTaskModel } from '#modules/tianDaoTask/TianDaoTaskModel.ts'
import type { MainUI } from '#src/MainUI.ts'
import type { Num } from '#types'

declare module '#types' {
  interface Events {
    /** A finger points at the button of the title tasks, until the next touch. */
    TIANDAOGUIDE: [button: Node]
    CLOSETIANDAOGUIDE: []
  }
}

declare module '#src/engine/marks.ts' {
  interface Marks {
    /** The reward that the tip of the title tasks names. */
    itemId?: Num
  }
}

/** `tipType` of a title. */
const TitleTip = { ALWAYS: 1, WHILE_NEW: 2 } as const
const TEN_PULLS = 10
const CLAIM_TITLE_TEXT = 2404

/** The player has been in a window once; kept on this device. */
const hasEntered = (key: string) => platform.storage.get(`${key}${UserModel.instance.uId}`) === '1'

export function underlinedName(item: Num = 0): string {
  return `<u>${DBMgr.data.itemsDB[item]?.name ?? ''}</u>`
}

/** Tells what the next title brings, and that it can be claimed once its tasks are done. */
export function updateTianDaoTip(screen: MainUI): void {
  if (!screen.valid) return
  const { maxTianDaoId } = UserModel.instance
  const [button, tip] = [screen._uiLeft.need('btnTianDao'), screen._tianDaoTip]
  if (maxTianDaoId >= (DBMgr.tiandaoTaskArr.at(-1)?.id ?? 0)) button.active = false
  const next = DBMgr.data.TiandaoTaskDB[maxTianDaoId + 1]
  if (!next) return
  const item = next.reward[0]?.[0]
  const say = (text: Num) => {
    tip.need('label', RichText).text = DBMgr.getLang(text, underlinedName(item))
    marks(tip).itemId = item
  }
  const isDue =
    next.tipType === TitleTip.ALWAYS || (next.tipType === TitleTip.WHILE_NEW && SceneModel.isTianDaoCurLogin)
  tip.active = isDue && hasEntered('TianDaoFirstEnter')
  if (button.active && next.enterTipsId) say(next.enterTipsId)
  TianDaoTaskModel.checkIsShowGuide(() => {
    if (!screen.valid) return
    say(CLAIM_TITLE_TEXT)
    screen._isShowGuide = true
    screen.openTiandaoGuide()
  }, next)
}

export function openTiandaoGuide(screen: MainUI): void {
  const button = screen._uiLeft.need('btnTianDao')
  if (screen._isShowGuide && button.active) screen.scheduleOnce(() => MsgMgr.emit('TIANDAOGUIDE', button))
}

export function on_tianDaoTip_tap(screen: MainUI): void {
  const { itemId } = marks(screen._tianDaoTip)
  if (itemId) TipMgr.itemTip(itemId)
}

export function updateWorldStrongholdTip(screen: MainUI): void {
  const isOpen = SceneModel.funOpen(Feature.STRONGHOLDS) && SceneModel.funOpen(Feature.WORLD_MAP)
  screen._bottom.need('right/btn_main_zandor/shUnlockTip').active = isOpen && !hasEntered('TianTaiEnter')
}

export function refreshGuildQipao(screen: MainUI): void {
  const saying = (words: string) => (isOn: boolean) => {
    if (!screen.valid) return
    // he may have left the guild before the answer
    screen._guildBubble.active = isOn && UserModel.instance.inGang
    screen._guildBubbleLbl.text = words
  }
  if (!UserModel.instance.inGang) screen._guildBubble.active = false
  else if (SceneModel.funOpen(Feature.GUILD_BUBBLE)) {
    GuildDuelModel.refreshBubble(saying('激战中...'), saying('拍卖中...'))
  }
}

/** With tickets for ten summons, a tip on the view button leads to the city, and one there to the building. */
export function isShowTenLinkTip(screen: MainUI): void {
  const user = UserModel.instance
  const isAvailable = user.getItemNum(ItemEnums.CHOUKA) >= TEN_PULLS && user.getSelfSettingVal('callRed')
  screen._tenLinkTip1.active = isAvailable && screen._hangup.isShow
  screen._tenLinkTip2.active = isAvailable
}
