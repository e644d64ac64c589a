/*
 * Presents a newly gained hero with a scene chosen by his quality. Windows of this kind open in
 * turn, and closing one either runs the callback that came with it or sends an event that lets the
 * summoning go on. The figure is first set large, then shrinks to its normal scale, and only when
 * that is done do the name panel and the sound follow. Closing is not tied to this chain but to a
 * timer of its own.
 */
import { Label, Skeleton, Sprite, tween } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Layer } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Events } from '#types'
import { HeroSound } from './effects.ts'
import * as looks from './heroLooks.ts'

/** By quality: the scene, the badge, and the number in the names of the bar and of the tags' frames. */
const STYLES: Readonly<Record<number, readonly [scene: string, badge: string, variant: number]>> = {
  3: ['bg_soushen_lanka', 'icon_soushen_xiyouda', 1],
  4: ['bg_soushen_zhika', 'icon_soushen_shishida', 2],
  5: ['bg_soushen_chengka', 'icon_soushen_chuanshuoda', 3],
}
const LEGENDARY = 5
/** The figure springs in from so many times its size. */
const FIGURE = { x: 55, firstScale: 2.5, seconds: 0.25 }
const INFO_SECONDS = 0.5
const CLOSABLE_AFTER = 1

/** Welcomes a hero of high quality. A tap goes on to whatever waits for it. */
export class NewHeroTip extends UIBase {
  protected override layer: string = Layer.MAIN
  protected override undisturbed = true
  private readonly info = this.need('info')

  override init(): void {
    this.openInTurn('NEWHEROTIP', this.welcome)
  }

  private welcome({ id, cb }: Events['NEWHEROTIP'][0]): boolean {
    const role = DBMgr.row('RoleDB', id)
    if (!role) return false
    this.showWho(role)
    this.springIn(role)
    this.need('ChouKa_light', Skeleton).setAnimation(0, `ChouKa_light_${role.quality}`, true)
    this.need('uiEft_hdmkrk_up').active = role.quality >= LEGENDARY
    // The tap is bound only after one second, so a player who is still tapping from before does
    // not dismiss the hero unseen.
    this.scheduleOnce(() => this.tap('bg', () => this.close(cb)), CLOSABLE_AFTER)
    return true
  }

  private showWho(role: looks.Role): void {
    // The lookup is asserted to succeed, so framedQuality must give 3, 4 or 5; another value would
    // make the destructuring throw.
    const [scene, badge, variant] = STYLES[looks.framedQuality(role)]!
    this.need('bg', Sprite).src = `imgs/${scene}`
    looks.showPictures(this.info, {
      bg: `ui/summon#dk_soushen_butiao${variant}`,
      icon_soushen_chuanshuoda: `ui/summon#${badge}`,
      heroname: looks.nameImageOf(role),
      racial: looks.raceBadgeOf(role),
      occupation: looks.jobIconOf(role),
    })
    this.info.need('lb_name', Label).text = role.name
    for (const n of [1, 2]) {
      const words = role.heroSymbol[n - 1]
      const frame = this.info.need(`dk_soushen_dingwei${n}`, Sprite)
      // Both numbers go into the picture's name: variant 2 and the first tag give
      // dk_soushen_dingwei2_1. Only the first two words of heroSymbol have a place here.
      frame.src = `ui/summon#dk_soushen_dingwei${variant}_${n}`
      frame.node.active = words !== undefined
      this.info.need(`lb_heroSymbol${n}`, Label).text = words ?? ''
    }
  }

  private springIn(role: looks.Role): void {
    const figure = this.need('hero', Skeleton)
    const { x, y } = looks.bigFigurePlace(role)
    const scale = looks.bigFigureScale(role)
    // Place and scale are set before the figure is shown, so that it does not appear at its final
    // size first. With a normal scale of 0.4 it starts at 1 and springs back to 0.4.
    figure.node.place(FIGURE.x + x, y)
    figure.node.scale = FIGURE.firstScale * scale
    looks.showBigFigure(figure, role, () =>
      tween(figure.node)
        .to(FIGURE.seconds, { scale }, 'elasticOut')
        .call(() => this.showInfo())
        .start(),
    )
  }

  private showInfo(): void {
    MsgMgr.emit('SOUND', HeroSound.NEW_HERO)
    // Only the targets are given here; both moves start from wherever the nodes stand at that
    // moment.
    tween(this.info).to(INFO_SECONDS, { y: 0 }, 'elasticOut').start()
    tween(this.need('xin')).to(INFO_SECONDS, { scale: 1 }, 'elasticOut').start()
  }

  private close(next: (() => void) | undefined): void {
    // The window hides first, so that the next step does not begin underneath it.
    this.hide()
    if (next) next()
    else MsgMgr.emit('SUMMONRESULTCONTINUES')
  }
}
