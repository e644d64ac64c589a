/*
 * Presents one artifact at a time: its picture pops up, then badge, name, hero and description
 * follow in a staggered entrance. present() fills the texts and moves each part to its starting
 * pose, and enter() plays the way back once the picture has loaded. A tap on the background closes
 * the window and runs the callback of the event, or else emits SUMMONRESULTCONTINUES.
 */
import { Label, Sprite, tween } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { showRoundHead } from '#modules/summon/looks.ts'
import { heroOfItem } from '#modules/summon/rules.ts'
import type { Events } from '#types'
import { artifactPicture } from './looks.ts'

/** What follows the picture, each after its delay: marks shrink onto their places, texts slide down to theirs. */
const ENTRANCES = [
  { path: 'badge', delay: 0.066, slides: false },
  { path: 'name', delay: 0.133, slides: true },
  { path: 'new', delay: 0.2, slides: false },
  { path: 'head', delay: 0.266, slides: true },
  { path: 'desc', delay: 0.266, slides: true },
] as const
const ENTRANCE_SECONDS = 0.1
const SLIDE = 45
const BOB = { height: 10, seconds: 1 }

/** Presents an artifact that the player has for the first time. A tap goes on to whatever waits for it. */
export class NewWeaponTip extends UIBase {
  protected override undisturbed = true
  private readonly picture = this.need('picture')

  override init(): void {
    this.openInTurn('NEWWEAPONTIP', this.present)
  }

  private present({ itemId, cb }: Events['NEWWEAPONTIP'][0]): void {
    const hero = heroOfItem(itemId)
    // Bound before the check for a hero and before the picture loads, so the window can be left in
    // either case.
    this.tap('bg', () => {
      this.hide()
      if (cb) cb()
      else MsgMgr.emit('SUMMONRESULTCONTINUES')
    })
    this.need('name', Label).text = DBMgr.row('itemsDB', itemId)?.name ?? ''
    // Without a hero only the name is set and no entrance is played.
    if (!hero) return
    this.need('desc', Label).text = DBMgr.getLang(2213 /* …的专属神兵 */, hero.alias)
    showRoundHead(this.need('head'), hero)
    this.picture.opacity = 0
    for (const { path, slides } of ENTRANCES) {
      const node = this.need(path)
      // Texts start 45 above their place and marks at twice their size, all invisible. enter()
      // subtracts the same 45: a text at y 100 waits at 145 and ends at 100 again.
      Object.assign(node, { opacity: 0 }, slides ? { y: node.y + SLIDE } : { scale: 2 })
    }
    ResMgr.loadImage(artifactPicture(itemId), this.need('picture', Sprite), () => this.enter())
  }

  private enter(): void {
    tween(this.picture)
      .to(0.166, { scale: 1.2, opacity: 255 }, 'cubicInOut')
      .to(0.2, { scale: 1 }, 'cubicInOut')
      .start()
    for (const { path, delay, slides } of ENTRANCES) {
      const node = this.need(path)
      const entrance = tween(node)
        .delay(delay)
        .to(ENTRANCE_SECONDS, { opacity: 255, scale: 1, y: node.y - (slides ? SLIDE : 0) }, 'cubicInOut')
      // The description ends at 0.266 + 0.1 = 0.366 seconds, just when the picture has finished
      // its 0.166 + 0.2, so the bobbing does not overlap the pop.
      if (path === 'desc') entrance.call(() => this.bob())
      entrance.start()
    }
  }

  private bob(): void {
    const { height, seconds } = BOB
    // Each round goes up and down by the same height, so the picture does not drift however long
    // it repeats.
    tween(this.picture)
      .repeat(bob => bob.by(seconds, { y: height }, 'sineInOut').by(seconds, { y: -height }, 'sineInOut'))
      .start()
  }
}
