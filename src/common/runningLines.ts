import { UIMgr } from '#koru/manager/UIMgr.ts'
import { PlotMgr } from '#managers/PlotMgr.ts'

/** Lines that run over the screen wait while a story plays, and while a window is not to be disturbed. */
export function mayLinesRun(): boolean {
  const isStoryOn = PlotMgr.ploting || PlotMgr.isSkip
  return !isStoryOn && !UIMgr.openWindows.some(window => window.isUndisturbed)
}
