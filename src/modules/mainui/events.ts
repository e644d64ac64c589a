import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { MainUI } from '#src/MainUI.ts'

declare module '#types' {
  interface Events {
    /** The next end of a fight builds the strip's view anew. */
    SETHANGUPSTATE: []
    /** A checkpoint was passed without the end of a fight. */
    BACKONSTRIP: []
    /** The ascent of Kunlun has begun to go on by itself, or no longer does. */
    TRUSTEESHIP: [on: boolean]
    /** The player has another name, another frame around his portrait, or a higher title. */
    RENAMECMP: []
    HEADFRAMECHANGE: []
    TIANDAOTASKLVUPSUCESS: []
    HEROSTARUP: []
    /** The activity column was laid out anew. */
    REFRESHSHENSUO: []
    /** One of the tips on the entrances may have something else to say. */
    UPDATETIANDAOTIP: []
    UPDATEWORLDSTRONGHOLDTIP: []
    REFRESHGUILDBUBBLE: []
    REFRSHYISHOULAIXI: []
    MAIN_RERRESH_YISHOULAIXIBUBBLE: []
  }
}

/** All that the main screen hears, but for the start and the end of a fight. The return to the login ends it. */
export function listen(screen: MainUI): void {
  MsgMgr.on('FULL_SCREEN', screen.fullScreen)
  MsgMgr.on('GOMAINWAY', screen.goMianWay)
  MsgMgr.on('MAINUI', screen.mainUI)
  MsgMgr.on('MAINENTERBG', screen.mainEnter)
  MsgMgr.on('MAINBGMOVETARGET', screen.mainBgMoveTarget)
  MsgMgr.on('SETHANGUPSTATE', screen.setHangUpState)
  MsgMgr.on('BACKONSTRIP', screen.backOnStrip)
  MsgMgr.on('TRUSTEESHIP', screen.trusteeshipHandler)
  MsgMgr.on('ENDBLACK', screen.endBlack)
  MsgMgr.on('CLOSEALL', screen.closeAll)

  MsgMgr.on('UPDATETOTALFIGHT', screen.updateFight)
  MsgMgr.on('UPDATECOIN', screen.updateTop)
  MsgMgr.on('UPDATEGOLD', screen.updateTop)
  MsgMgr.on('UPDATELV', screen.updateTop)
  MsgMgr.on('HEADCHANGE', screen.updateHead)
  MsgMgr.on('HEADFRAMECHANGE', screen.updateHeadFrame)
  MsgMgr.on('RENAMECMP', screen.showName)
  MsgMgr.on('TIANDAOTASKLVUPSUCESS', screen.showName)
  MsgMgr.on('UPDATEMAINRED', screen.mainRed)
  MsgMgr.on('UPDATEFIRSTCHARGEBTN', screen.updateFcBtnActive)
  MsgMgr.on('REFRESHSHENSUO', screen.onShensuoBtn)

  MsgMgr.on('CHECKFUNOPEN', screen.checkFunOpen)
  MsgMgr.on('LOAD_MODULE_FAILED', () => TipMgr.showTip('界面加载失败，请检查网络后重试'))
  MsgMgr.on('FUNOPEN', () => UIMgr.closeAllOpen())
  MsgMgr.on('FUNCTIONOPEN', screen.functionOpen)
  MsgMgr.on('FUNICONFLY', screen.funIconFly)
  MsgMgr.on('HEROSTARUP', screen.updateFunPreBtnView)

  MsgMgr.on('WORLDCHATINIT', screen.updateChats)
  MsgMgr.on('WORLDCHAT', screen.updateChats)
  MsgMgr.on('GUILDADD', screen.gangChatInit)

  MsgMgr.on('GUIXUONHOOKREWARD', screen.updateViewGuixu)
  MsgMgr.on('GUIXUGETONHOOKREWARD', screen.getGuixuOnHookReward)
  MsgMgr.on('GUIXUGINITONHOOKREWARD', screen.initGuxueOnhook)
  MsgMgr.on('MAIN_RERRESH_ACTIVITYBOSSRANK', screen._refreshWorldBossRankTip)
  MsgMgr.on('REFRSHYISHOULAIXI', screen.refreshYiShouLaiXiBtn)
  MsgMgr.on('MAIN_RERRESH_YISHOULAIXIBUBBLE', screen.updateYiShouLaiXiTip)
  MsgMgr.on('UPDATETIANDAOTIP', screen.updateTianDaoTip)
  MsgMgr.on('UPDATEWORLDSTRONGHOLDTIP', screen.updateWorldStrongholdTip)
  MsgMgr.on('REFRESHGUILDBUBBLE', screen.refreshGuildQipao)
  for (const event of ['GUILDDUELPHASE', 'GUILDADD', 'GUILDLEFT'] as const) MsgMgr.on(event, screen.refreshGuildQipao)
  MsgMgr.on('UPDATECHOUKA', screen.isShowTenLinkTip)
  MsgMgr.on('UPDATEDAILYDOEFFECT', screen.updateDailyDoEntranceEffect)

  MsgMgr.on('RECHARGECB', screen.rechargeCb)
  MsgMgr.on('SOUND', screen.soundHandler)
  MsgMgr.on('PLOTSOUND', screen.otherSound)
  MsgMgr.on('PLOTBGM', screen.otherBgm)
}
