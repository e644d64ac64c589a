import { Sprite, type TouchInfo } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { KunlunAsImmortal } from '../KunlunAsImmortal.ts'
import { KunlunModel } from '../KunlunModel.ts'
import { showReset } from './refresh.ts'

// The ascent by itself: after each outcome it goes on to the next tollgate, up to one with a boss.

const HEROES = 3

const canGoOn = () => Boolean(KunlunModel.nextId) && !KunlunModel.getisBoss(KunlunModel.nextId)

/** A tap switches it on or off. Without one this is the moment after an outcome. */
export function autoHandler(screen: KunlunAsImmortal, tap?: TouchInfo): void {
  if (!screen._isClick) return
  if (tap) {
    if (!SceneModel.funOpen(Feature.KUNLUN_AUTO, true)) return
    screen._isAuto = !KunlunModel.isAuto
    KunlunModel.isAuto = screen._isAuto
  } else screen._isAuto = KunlunModel.isAuto
  if (screen._isAuto && canGoOn()) screen.startGame()
  else stopHere(screen)
  if (KunlunModel.fightState) screen.initAutoBtn()
}

export function stopHere(screen: KunlunAsImmortal): void {
  screen._isAuto = KunlunModel.isAuto = false
  screen.restoreAutoUltimate()
  showTotal()
}

/** In the background the badge tells, and the total waits until the player comes. */
function showTotal(): void {
  if (KunlunModel.istrusteeship) return
  if (KunlunModel.touchNode?.valid) KunlunModel.touchNode.active = false
  if (KunlunModel.tempReward) UIMgr.show(UIEnums.KUNLUNAUTOREWARD)
}

/** A strong hero has passed all that he could. */
export function endSprint(screen: KunlunAsImmortal): void {
  screen._isClick = true
  if (KunlunModel.isAuto && canGoOn()) {
    screen.startGame()
    return
  }
  stopHere(screen)
  screen.need('go/btnStart').active = !KunlunModel.isMax
  showReset(screen)
  screen.initAutoBtn()
}

export function initAutoBtn(screen: KunlunAsImmortal): void {
  if (!screen.valid) return
  const button = screen.need('go/btnAuto')
  const isBarred = !canGoOn() || !SceneModel.funOpen(Feature.KUNLUN_AUTO) || screen._dieList.length >= HEROES
  const frame = isBarred ? 'btn_kldx_zdtzhui' : KunlunModel.isAuto ? 'btn_kldx_zdtz' : 'btn_kldx_zdtz2'
  button.need('', Sprite).src = `ui/xunxian#${frame}`
  const [running] = button.children
  if (running) running.active = !isBarred && KunlunModel.isAuto
}

export function sendToBackground(tap?: TouchInfo): void {
  if (KunlunModel.touchNode?.valid && KunlunModel.touchNode.active) KunlunModel.trusteeshipHandler?.(tap)
}
