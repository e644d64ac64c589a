/*
 * Hides the main view, lets a dark figure of the boss appear while the backdrop shakes, and then
 * brings the main view in as the figure fades. The animations all start together and are held in
 * step only by their delays, so a changed time in one must be matched in the others.
 */
import { Skeleton, tween } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { int } from '#utils/num.ts'
import type { HunDunDifficulty } from './HunDunDifficulty.ts'

const ROAR = 3028
/**
 * In seconds, but for the scale. The figure fades in from 0.7 to 1.7 and stands for 2.3 - 0.7 - 1
 * = 0.6 more; `end` must not come before `from` plus `fade`.
 */
const SHADOW = { from: 0.7, fade: 1, end: 2.3, scale: 0.5 }
const SHAKE = { from: 0.5, step: 0.05, times: 12, pixels: 8 }
const SLIDE = { seconds: 0.3, way: 500 }

/** Whoever comes for the first time sees the boss's shadow before the boss. */
export function playReveal(screen: HunDunDifficulty, boss: Row<'SecretareaMonsterDB'> | undefined): void {
  const role = DBMgr.data.RoleDB[int(boss?.MonsterinFormation[0]?.[0])]
  const [reveal, main] = [screen.node.need('reveal'), screen.mainView]
  const shadow = reveal.need('shadow', Skeleton)
  // This must come before anything is hidden, or a missing role would leave the main view
  // invisible.
  if (!role) return
  reveal.active = true
  main.opacity = 0
  shadow.node.opacity = 0
  shadow.node.scale = SHADOW.scale
  ResMgr.loadSpine(`role/${role.actorID}`, shadow, () => shadow.setAnimation(0, 'wait', true))
  screen.scheduleOnce(() => MsgMgr.emit('SOUND', ROAR), SHADOW.from)
  tween(shadow.node)
    .delay(SHADOW.from)
    .to(SHADOW.fade, { opacity: 255 })
    .delay(SHADOW.end - SHADOW.from - SHADOW.fade)
    .to(SLIDE.seconds, { scale: 1, opacity: 0 })
    .call(() => {
      reveal.active = false
    })
    .start()
  shake(screen)
  tween(main).delay(SHADOW.end).to(SLIDE.seconds, { opacity: 255 }).start()
  for (const [path, side] of [
    ['tabs', -1],
    ['right', 1],
  ] as const) {
    const part = main.need(path)
    const { x } = part
    // The part jumps outwards by 500 and glides back to the place read just before, the tabs from
    // the left and the other from the right.
    part.x = x + side * SLIDE.way
    tween(part).delay(SHADOW.end).to(SLIDE.seconds, { x }, 'sineOut').start()
  }
}

function shake(screen: HunDunDifficulty): void {
  const backdrop = screen.node.need('bg')
  const sway = tween(backdrop).delay(SHAKE.from)
  // Even turns go to -8 and odd ones to 8. After twelve steps a last one returns the backdrop to
  // 0, at 0.5 + 13 * 0.05 = 1.15 seconds.
  for (let turn = 0; turn < SHAKE.times; turn++) sway.to(SHAKE.step, { x: turn % 2 ? SHAKE.pixels : -SHAKE.pixels })
  sway.to(SHAKE.step, { x: 0 }).start()
}
