import { platform, stage } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { num } from '#utils/num.ts'
import type { KunlunAsImmortal } from '../KunlunAsImmortal.ts'
import { KunlunModel } from '../KunlunModel.ts'
import { isBossGate, type Tollgate } from '../rules.ts'
import { stopHere } from './automatic.ts'
import { chosenHeroes } from './heroList.ts'
import { showReset } from './refresh.ts'

const HEROES = 3
const OVERLAY = 'prefab/xunxian/KunlunAuto'
/** Where the device keeps until when a run begins without the question. */
const ASKED_UNTIL = 'kunlun'
const DAYS_UNASKED = 7

/** Leads the first hero to the next guard. */
export function startGame(screen: KunlunAsImmortal): void {
  if (!screen._isClick) return
  const gate = KunlunModel.getRobotActorId()
  if (chosenHeroes(screen).length < HEROES) refuse(screen, 2111 /* 请先选出三名登仙英雄 */)
  else if (!screen._gubaoId) refuse(screen, 2149 /* 请先选择一件随行神器 */)
  else if (screen._dieList.length >= HEROES) endRun(screen)
  else if (!gate || screen.isChangeTeamData) stopHere(screen)
  else begin(screen, gate)
}

function refuse(screen: KunlunAsImmortal, text: 2111 | 2149): void {
  TipMgr.langTip(text)
  stopHere(screen)
}

function begin(screen: KunlunAsImmortal, gate: Tollgate): void {
  if (KunlunModel.fightState || Date.now() <= num(platform.storage.get(ASKED_UNTIL) || 0)) {
    launchWalk(screen, gate)
    return
  }
  // Who calls the question off has begun nothing that could go on by itself.
  const { isAuto } = KunlunModel
  KunlunModel.isAuto = false
  askFirst(() => {
    if (!screen.valid) return
    KunlunModel.isAuto = isAuto
    launchWalk(screen, gate)
  })
}

function endRun(screen: KunlunAsImmortal): void {
  if (KunlunModel.touchNode?.valid) KunlunModel.touchNode.active = false
  KunlunModel.isAuto = false
  KunlunModel.isAllDie = true
  screen.initAutoBtn()
}

/** From here on the heroes can't be exchanged. */
function askFirst(launch: () => void): void {
  UIMgr.dispatch(UIEnums.KUNLUNTIP, 'KUNLUNTIP', {
    txt: DBMgr.getLang(2325 /* 启程后阵容将<colo… */),
    timeTip: DAYS_UNASKED,
    timeLab: DBMgr.getLang(2326 /* 七日内不再提示 */),
    tag: ASKED_UNTIL,
    cb: launch,
  })
}

function launchWalk(screen: KunlunAsImmortal, gate: Tollgate): void {
  screen._isClick = false
  KunlunModel.isAllDie = false
  screen.need('go/btnStart').active = false
  showReset(screen)
  if (KunlunModel.isAuto) showOverlay()
  screen.initAutoBtn()
  screen.roleAnim(() => startDuel(screen, gate))
}

/** The button that sends the ascent to the background lies over everything, a duel included. */
function showOverlay(): void {
  if (KunlunModel.touchNode?.valid) {
    KunlunModel.touchNode.active = KunlunModel.isAuto
    return
  }
  ResMgr.loadPrefab(OVERLAY, prefab => {
    if (KunlunModel.touchNode?.valid || !KunlunModel.kunlunInfo) return
    KunlunModel.touchNode = stage.canvas.add(ResMgr.instantiatePrefab(prefab))
    KunlunModel.touchNode.active = KunlunModel.isAuto
  })
}

/** Hands over to the battle, with a copy of the row: the duel notes its own state there. */
function startDuel(screen: KunlunAsImmortal, gate: Tollgate): void {
  const battleList = [...screen._battlist]
  // In the background the shared line-up belongs to whatever team the player puts together.
  if (!KunlunModel.istrusteeship) UserModel.instance.battleList = [...battleList]
  SceneModel.kunlun = {
    ...gate,
    battleList,
    kunLunHeroMap: KunlunModel.kunLunHeroMap,
    enemyMap: {},
    dieList: [...screen._dieList],
    isStop: true,
  }
  screen._isClick = true
  SceneModel.auto1 = KunlunModel.isAuto || (!isBossGate(gate) && screen.hasAutoUltimate)
  MsgMgr.emit('STARTGAME')
  if (KunlunModel.istrusteeship) screen.hide()
}
