/*
 * Plays the introduction of a duel: the first hero of the line-up slides in from the left, the
 * guard from the right, and both leave again. Showing it sets isStop on the duel, and only the end
 * of the leaving animation calls beginDuel, which lifts it. The steps follow each other through
 * tweens, from show to enter, leave and finish, so a break in that chain would leave the fighters
 * standing.
 */
import { Label, type Node, Skeleton, Sprite, tween } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { KunlunFight } from '#model/scene/modes.ts'
import { showImage } from '#utils/showImage.ts'
import { AscentWindow } from './AscentWindow.ts'
import { beginDuel } from './duel.ts'
import { KunlunModel } from './KunlunModel.ts'

const SHOW_DELAY_MS = 500
/**
 * Counted from the start of the entry, so it includes the 0.27 seconds of sliding in and knocking.
 * Leaving adds about 0.37, which makes some 1.63 seconds from entry to fight.
 */
const STAY_SECONDS = 1.26
const SPINE_SPEED = 1.5
const PANEL = { away: 703, there: 383, enter: 0.1, leave: 0.2, knock: 20, knockSeconds: 0.083 }
const PICTURE = { delay: 0.033, away: 320, enter: 0.1, knock: 40, knockSeconds: 0.116 }
/** The guards before the bosses are drawn larger. */
const TALL_GUARD = { place: 9, raised: 60, x: 120 }

type Role = NonNullable<(typeof DBMgr.data.RoleDB)[string]>

/** Shows who meets whom, in place of a curtain. The fighters stand still until it has gone. */
export class kunlunDuijue extends AscentWindow {
  private readonly own = this.need('own')
  private readonly rival = this.need('rival')

  override show(): void {
    const { kunlun } = SceneModel
    if (this.isShow || !kunlun) return
    kunlun.isStop = true
    this.showDuel(kunlun)
    const light = this.need('spine', Skeleton)
    light.timeScale = SPINE_SPEED
    light.setAnimation(0, 'animation')
    super.show()
    // The window may have been hidden during the delay; then nothing slides in.
    SceneModel.delayShow(this.node, SHOW_DELAY_MS, () => this.isShow && this.enter())
  }

  private showDuel(duel: KunlunFight): void {
    const [hero = ''] = duel.battleList ?? []
    const own = DBMgr.data.RoleDB[hero]
    const guard = DBMgr.data.RoleDB[KunlunModel.getHeroId(duel)]
    if (own) showSide(this.own, own, own.alias, 1)
    if (guard) showSide(this.rival, guard, duel.RobotID.length ? guard.alias : guard.name, -1)
    this.rival.need('view/img').y = this.isTallGuard ? TALL_GUARD.raised : 0
  }

  private get isTallGuard(): boolean {
    // Looks at the last two digits of the next tollgate's id: 109 and 209 are tall guards, 110 is
    // not.
    return (KunlunModel.nextId ?? 0) % 100 === TALL_GUARD.place
  }

  /**
   * The side is the sign of x. The hero's panel goes from -703 to -383, is knocked to -363 and
   * returns to -383; the guard's mirrors it. The two relative steps cancel out, so the panel ends
   * exactly at its place.
   */
  private enter(): void {
    for (const [panel, side] of [
      [this.own, -1],
      [this.rival, 1],
    ] as const) {
      const { away, there, enter, knock, knockSeconds } = PANEL
      panel.x = side * away
      panel.opacity = 0
      tween(panel)
        .to(enter, { x: side * there, opacity: 255 })
        .by(knockSeconds, { x: -side * knock })
        .by(knockSeconds, { x: side * knock })
        .start()
      // The picture moves inside its panel with a short delay of its own. A tall guard's comes to
      // rest at 120 instead of 0.
      slidePicture(panel.need('view/img'), side, side === 1 && this.isTallGuard ? TALL_GUARD.x : 0)
    }
    tween(this.node)
      .delay(STAY_SECONDS)
      .call(() => this.leave())
      .start()
  }

  /**
   * Both panels take equally long, so one of them is enough to report the end; a call from each
   * would begin the duel twice.
   */
  private leave(): void {
    for (const [panel, side] of [
      [this.rival, 1],
      [this.own, -1],
    ] as const) {
      const { away, leave, knock, knockSeconds } = PANEL
      tween(panel)
        .by(knockSeconds, { x: -side * knock })
        .by(knockSeconds, { x: side * knock })
        .to(leave, { x: side * away, opacity: 0 })
        .call(() => panel === this.own && this.finish())
        .start()
    }
  }

  private finish(): void {
    beginDuel()
    this.hide()
  }
}

function showSide(panel: Node, { drawing, towards: [facing = 1] = [] }: Role, name: string, direction: number): void {
  const picture = panel.need('view/img', Sprite)
  showImage(picture, `roleBig/${drawing}`)
  // The absolute value makes this repeatable: a second show doesn't turn the picture round again.
  // A guard drawn with facing -1 gets -1 * -1, a positive scale; without a facing 1 is assumed.
  picture.node.scaleX = direction * facing * Math.abs(picture.node.scaleX)
  panel.need('name', Label).text = name
}

function slidePicture(picture: Node, side: number, x: number): void {
  const { delay, away, enter, knock, knockSeconds } = PICTURE
  // Starts outside on the panel's own side, and the knocks of 40 cancel out, so it ends at the
  // given x.
  picture.x = side * away
  picture.opacity = 0
  tween(picture)
    .delay(delay)
    .to(enter, { x, opacity: 255 })
    .by(knockSeconds, { x: -side * knock })
    .by(knockSeconds, { x: side * knock })
    .start()
}
