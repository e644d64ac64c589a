/*
 * Replays a touch on a guide's copy as events on the real target, then stops the original touch.
 * The marks are carried over first, so that handlers of the sent events find them set.
 */
import { marks, Node, type TouchInfo } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { GuideStep, GuideTarget } from '#managers/guide/steps.ts'
import { SkillIcon } from '../SkillIcon.ts'
import { nodeOf } from './Aim.ts'

const SKILLS = 'Hero/OccupationSkillFitoutTip/scrollview/view/content'
const FIRST_SKILL = 'Game/ui/btns/skill1'

/** The finger on a copy becomes one on the target itself, as if nothing had lain over it. */
export function forward(touch: TouchInfo, target: GuideTarget, { node, data }: GuideStep): void {
  const { base, lastId } = marks(node)
  const to = nodeOf(target)
  Object.assign(marks(touch), { guide: true, guideres: target })
  marks(target).base = base
  marks(to).lastId = lastId
  if (to.valid) {
    // A SkillIcon gets the touchend alone.
    if (!(target instanceof SkillIcon) && to.hears('touchstart')) touch.sendTo(to, 'touchstart')
    touch.sendTo(to, 'touchend')
  }
  touch.stop()
  // This part runs even if the target's node was no longer valid and got no events.
  const guided = nodeOf(node)
  if (data.funparams.includes(SKILLS)) {
    MsgMgr.emit('OCCUPATIONSKILLFITOUTTIPGUIDE', base instanceof Node ? base : guided)
  } else if (data.funparams[0] === FIRST_SKILL) guided.find('dk_zhandou_ewjn')?.emit('touchend', touch)
}
