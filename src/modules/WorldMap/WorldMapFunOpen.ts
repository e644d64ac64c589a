/*
 * Plays the unlock animation for a prize, lets a ball of light fly to the button that the prize
 * names, then closes and sends the player there. `announce`, `fly` and `hide` follow one another,
 * but a tap on the backdrop goes to `hide` at once. Sending the player on happens in `hide`, so it
 * works the same on either way.
 */
import { SktBase } from '#common/SktBase.ts'
import { type Node, Skeleton, Sprite, stage, tween } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Layer } from '#koru/ui/window.ts'
import { Tool } from '#koru/utils/Tool.ts'
import type { Row } from '#model/db.ts'
import { UserModel } from '#model/UserModel.ts'

const UNLOCK_SOUND = 3021
const FLIGHT_SECONDS = 1

/** Announces a feature that was won on the map: its light flies to the button, and the player follows. */
export class WorldMapFunOpen extends UIBase {
  protected override layer = Layer.MAIN
  private prize: Row<'WorldfunctionDB'> | undefined

  override init(): void {
    this.openOn('WORLDMAPFUNOPEN', this.announce)
    this.tap('dk_common_menhei80', this.hide)
  }

  private announce(prize: Row<'WorldfunctionDB'>): void {
    this.prize = prize
    ResMgr.loadImage(`icon/${prize.icon}`, this.need('icon', Sprite))
    for (const name of ['XGNKQ_Shang', 'XGNKQ_Xia']) this.need(name, Skeleton).setAnimation(0, 'animation')
    this.need('XGNKQ_Xia', Skeleton).setCompleteListener(this.whileOpen(this.fly))
    MsgMgr.emit('SOUND', UNLOCK_SOUND)
  }

  private fly(): void {
    const path = this.prize?.path
    const target = path ? stage.canvas.find(path) : undefined
    // A prize without a path, or whose button is not on the canvas right now, skips the flight.
    if (!target) {
      this.hide()
      return
    }
    this.need('dk_common_menhei80', Sprite).enabled = false
    for (const name of ['XGNKQ_Shang', 'XGNKQ_Xia', 'icon']) this.need(name).active = false
    // The button hangs under another parent, so its origin is taken to world coordinates and from
    // there into this node's, in which the ball moves.
    const { x, y } = this.node.toLocal(target.toWorld(0, 0))
    const ball = this.node.add(SktBase.create('effect/XGNKQ_GuangQiu', true, '', false))
    ball.angle = Tool.getTwoPointAngle(ball, { x, y })
    tween<Node>(ball)
      .to(FLIGHT_SECONDS, { x, y })
      .call(() => {
        ball.destroy()
        this.hide()
      })
      .start()
  }

  override hide(): void {
    const { prize } = this
    // Cleared before closing, so a second `hide`, say a tap during the flight and then the
    // flight's end, finds no prize and sends the player on only once.
    this.prize = undefined
    super.hide()
    if (prize) UserModel.instance.itemWay(prize.getWayID)
  }
}
