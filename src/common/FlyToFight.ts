import { type Node, tween } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { SktBase } from './SktBase.ts'

const ORB = 'effect/jueseqiu'
/** Seconds between two nodes that leave, and in which each fades. */
const TURN_SECONDS = 0.2
const FLIGHT_SECONDS = 0.3
const ORB_TIMEOUT = 999

/** Turns a node into an orb at the height `y` of `parent`, and flies that to a point. Higher indexes leave later. */
export function FlyToFight(node: Node, index: number, parent: Node, y: number, targetX: number, targetY: number): void {
  const { x } = node
  const showOrb = (loop: boolean, animation: string) => {
    const orb = parent.add(SktBase.create(ORB, loop, animation))
    orb.place(x, y)
    return orb
  }
  const fly = () => {
    const orb = showOrb(true, 'xunhuan')
    orb.timeout = ORB_TIMEOUT
    MsgMgr.emit('PLOTSOUND', 'jinruditu')
    tween<Node>(orb)
      .to(FLIGHT_SECONDS, { x: targetX, y: targetY, scale: 0 })
      .call(() => orb.destroy())
      .start()
  }
  tween(node)
    .delay(TURN_SECONDS * index)
    .to(TURN_SECONDS, { opacity: 0 })
    .call(() => {
      if (parent.valid) showOrb(false, 'chuxian').completedCallBack = fly
    })
    .start()
}
