import { ForceGuide } from '#common/ForceGuide.ts'
import { PrefaceGuide } from '#common/PrefaceGuide.ts'
import { RectGuide } from '#common/RectGuide.ts'
import { SPSkillGuide } from '#common/SPSkillGuide.ts'
import { UnforceGuide } from '#common/UnforceGuide.ts'
import { clone } from '#engine'
import { GuideMgr } from '#managers/GuideMgr.ts'
import type { MainUI } from '#src/MainUI.ts'
import type { Events } from '#types'

// The main screen shows what the tutorial points out.

export function hostForcedGuide(screen: MainUI): void {
  // a return to the login screen may have cut a step short
  GuideMgr.pause = false
  GuideMgr.guiding = false
  new ForceGuide(screen.need('guide'), screen._bottom.need('test'))
}

export function unforceGuide(screen: MainUI, step: Events['UNFORCE_GUIDE'][0]): void {
  new UnforceGuide(step, clone(screen._talkpfb))
}

export function spSkillGuide(screen: MainUI, step: Events['SPSKILLGUIDE'][0]): void {
  screen.node.add(new SPSkillGuide(step))
}

export function rectGuide(screen: MainUI, step: Events['RECTGUIDE'][0]): void {
  screen.node.add(new RectGuide(step)).z = screen.need('guide').z
}

export function prefaceGuide(screen: MainUI, hint: Events['PREFACEGUIDE'][0]): void {
  new PrefaceGuide(screen.need('guide'), hint)
}
