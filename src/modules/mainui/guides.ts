import { ForceGuide } from '#common/ForceGuide.ts'
import { PrefaceGuide } from '#common/PrefaceGuide.ts'
import { RectGuide } from '#common/RectGuide.ts'
import { SPSkillGuide } from '#common/SPSkillGuide.ts'
import { UnforceGuide } from '#common/UnforceGuide.ts'
import { clone, type Node } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { GuideMgr } from '#managers/GuideMgr.ts'
import type { Events } from '#types'

/** The main screen, or what stands in for it. */
interface Host {
  readonly node: Node
}

/** The main screen shows what the tutorial points out. */
export function hostGuides(node: Node): void {
  // a return to the login screen may have cut a step short
  GuideMgr.pause = false
  GuideMgr.guiding = false
  new ForceGuide(node.need('guide'), node.need('bottom/test'))
  MsgMgr.on('UNFORCE_GUIDE', step => unforceGuide({ node }, step))
  MsgMgr.on('SPSKILLGUIDE', step => spSkillGuide({ node }, step))
  MsgMgr.on('RECTGUIDE', step => rectGuide({ node }, step))
  MsgMgr.on('PREFACEGUIDE', hint => prefaceGuide({ node }, hint))
}

export function unforceGuide({ node }: Host, step: Events['UNFORCE_GUIDE'][0]): void {
  new UnforceGuide(step, clone(node.need('guide/talk')))
}

export function spSkillGuide({ node }: Host, step: Events['SPSKILLGUIDE'][0]): void {
  node.add(new SPSkillGuide(step))
}

export function rectGuide({ node }: Host, step: Events['RECTGUIDE'][0]): void {
  node.add(new RectGuide(step)).z = node.need('guide').z
}

export function prefaceGuide({ node }: Host, hint: Events['PREFACEGUIDE'][0]): void {
  new PrefaceGuide(node.need('guide'), hint)
}
