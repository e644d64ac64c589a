import { UIMgr } from '#koru/manager/UIMgr.ts'
import { GuideMgr } from '#managers/GuideMgr.ts'
import { PlotMgr } from '#managers/PlotMgr.ts'

/**
 * Lines that run over the screen wait while a story plays, and while a window is not to be disturbed. A newcomer sees none
 * before the tutorial lets go of him: they would cover what it points at.
 */
export function mayLinesRun(): boolean {
  const isStoryOn = PlotMgr.ploting || PlotMgr.isSkip
  const isLed = GuideMgr.isLeading && !GuideMgr.isWaiting
  return !isStoryOn && !isLed && !UIMgr.openWindows.some(window => window.isUndisturbed)
}
