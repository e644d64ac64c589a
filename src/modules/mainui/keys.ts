/*
 * Maps single keys to speed changes and windows, heard on the canvas only in a local developer run
 * outside the native app.
 */
import { type KeyInfo, stage } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Global } from '#src/Global.ts'
import type { MainUI } from '#src/MainUI.ts'
import { settings } from '#src/settings.ts'

const RATE_STEP = 0.1

/** For developers: the speed of the game, and windows that are otherwise far away. */
const keys: Partial<Record<string, () => void>> = {
  ' ': () => Global.rate !== 1 && MsgMgr.emit('CHANGERATE', 1),
  ArrowUp: () => MsgMgr.emit('CHANGERATE', Global.rate + RATE_STEP),
  // Slowing down stops at 0: from 0.05 a step would give -0.05, which becomes 0. Speeding up has
  // no limit here.
  ArrowDown: () => MsgMgr.emit('CHANGERATE', Math.max(0, Global.rate - RATE_STEP)),
  w: () => UIMgr.show(UIEnums.SAGE),
  a: () => UIMgr.show(UIEnums.STOREACTIVITY),
  q: () => UIMgr.show(UIEnums.HEIGHVALUEUSERTIP),
  t: () => UIMgr.show(UIEnums.REQUESTTEST),
  s: () => UIMgr.show(UIEnums.HEROATTTEST),
}

export function keyDown({ key }: KeyInfo): void {
  if (Global.isLocal) keys[key]?.()
}

export function hearKeys(screen: MainUI): void {
  if (settings.developer && Global.isLocal && !Global.isNative) stage.canvas.on('keydown', screen.keyDown)
}

export function stopHearingKeys(screen: MainUI): void {
  // Has to pass the same function as hearKeys did, or the handler would stay on the canvas, which
  // outlives the screen.
  stage.canvas.off('keydown', screen.keyDown)
}
