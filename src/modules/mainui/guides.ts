import { ForceGuide } from '#common/ForceGuide.ts'
import { PrefaceGuide } from '#common/PrefaceGuide.ts'
import { RectGuide } from '#common/RectGuide.ts'
import { SPSkillGuide } from '#common/SPSkillGuide.ts'
import { UnforceGuide } from '#common/UnforceGuide.ts'
import { clone, type Node } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { GuideMgr } from '#managers/GuideMgr.ts'

/** The main screen shows what the tutorial points out. */
export function hostGuides(screen: Node): void {
  const layer = screen.need('guide')
  // a return to the login screen may have cut a step short
  GuideMgr.pause = false
  GuideMgr.guiding = false
  new ForceGuide(layer, screen.need('bottom/test'))
  MsgMgr.on('UNFORCE_GUIDE', step => void new UnforceGuide(step, clone(layer.need('talk'))))
  MsgMgr.on('RECTGUIDE', step => {
    screen.add(new RectGuide(step)).z = layer.z
  })
  MsgMgr.on('SPSKILLGUIDE', step => void screen.add(new SPSkillGuide(step)))
  MsgMgr.on('PREFACEGUIDE', hint => void new PrefaceGuide(layer, hint))
}
