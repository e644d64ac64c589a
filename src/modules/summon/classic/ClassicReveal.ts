/*
 * Plays a pull's heroes as a chain of cards. `play` cuts off a batch, runs the opening effect and
 * starts `revealNext`, which calls itself again through each card's tween, or through a tap after
 * a new hero's big picture. When the batch is through, a tap on the overlay calls `closeBatch`,
 * which hands the rest to `play`. `isPlaying` covers the whole course.
 */
import { Component, type Node, Skeleton, tween } from '#engine'
import { ActEnums } from '#enums/ActEnums.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { TickerMgr } from '#koru/ticker/TickerMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { type Role, showPictures } from '#modules/hero/heroLooks.ts'
import { GameTool } from '#utils/GameTool.ts'
import { playOnce } from '#utils/playOnce.ts'
import type { DrawnHero } from '../messages.ts'
import { raceMarkOf } from './RaceWheel.ts'

const BATCH = 10
const PROCESS_SECONDS = 2
const POP_SECONDS = 0.1

/**
 * Just the first `Hero` in the name is replaced: `Hero12` gives `icon/HeroName12`.
 */
const nameArtOf = ({ icon }: Role) => `icon/${icon.replace('Hero', 'HeroName')}`

/** Reveals the heroes of a classic pull ten at a time; a new one gets the whole screen until a tap. */
export class ClassicReveal extends Component {
  private readonly process = this.need('process')
  private readonly overlay = this.need('cards')
  private readonly slots = this.need('cards/slots').children
  private readonly bigShow = this.need('bigHero')
  private batch: readonly DrawnHero[] = []
  private remainder: readonly DrawnHero[] = []
  /**
   * Index of the card being revealed; it equals the batch's length once all its cards have been
   * gone through.
   */
  private position = 0
  private timer = 0

  override onLoad(): void {
    this.overlay.need('bg').on('touchend', this.closeBatch, this)
    this.bigShow.need('bg').on('touchend', () => {
      this.bigShow.active = false
      this.revealNext()
    })
    // Without this the timeout could still fire and touch the nodes after the component's end.
    this.atEnd(() => TickerMgr.clearTimeout(this.timer))
  }

  get isPlaying(): boolean {
    // The overlay stays active beneath the big picture, so this holds while a new hero waits for a
    // tap.
    return this.process.active || this.overlay.active
  }

  play(heroes: readonly DrawnHero[]): void {
    // Ends the chain: after the last batch `closeBatch` passes an empty remainder.
    if (!heroes.length) return
    this.batch = heroes.slice(0, BATCH)
    this.remainder = heroes.slice(BATCH)
    // `revealNext` counts up before it reads, so -1 makes it begin with card 0.
    this.position = -1
    this.process.active = true
    playOnce(this.process.need('skt', Skeleton), 'animation')
    this.timer = TickerMgr.setTimeout(PROCESS_SECONDS, () => {
      this.process.active = false
      this.overlay.active = true
      // Slots still show the previous batch, and a shorter one would not cover them all.
      for (const slot of this.slots) slot.active = false
      this.revealNext()
    })
  }

  private revealNext(): void {
    const hero = this.batch[++this.position]
    const slot = this.slots[this.position]
    // Counting past the last hero stops the chain and leaves `position` at the batch's length,
    // which is what `closeBatch` waits for.
    if (!hero || !slot) return
    const role = DBMgr.row('RoleDB', hero.roleId)
    if (role) this.revealCard(slot, role, !!hero.addHero)
    else this.revealNext()
  }

  private revealCard(slot: Node, role: Role, isNew: boolean): void {
    showPictures(slot, {
      ground: `ui/HeroList#${SceneModel.heroListQuality[role.quality]}`,
      art: `icon/${role.card}`,
      name: nameArtOf(role),
      race: raceMarkOf(role.racialType),
    })
    GameTool.heroStar(slot.need('stars'), role.InitialStar)
    slot.need('owned').active = !isNew
    slot.active = true
    // The card grows from a tenth to one and a half times its size, then settles at 1, in 0.2
    // seconds altogether. A new hero then halts the chain until the big picture is tapped.
    slot.scale = 0.1
    tween(slot)
      .to(POP_SECONDS, { scale: 1.5 })
      .to(POP_SECONDS, { scale: 1 })
      .call(() => (isNew ? this.showBig(role) : this.revealNext()))
      .start()
  }

  private showBig(role: Role): void {
    const figure = this.bigShow.need('hero', Skeleton)
    this.bigShow.active = true
    showPictures(this.bigShow, { name: nameArtOf(role) })
    GameTool.heroStar(this.bigShow.need('stars'), role.InitialStar, 2)
    // The idle animation is set in the callback because it belongs to the skeleton that has just
    // been loaded.
    ResMgr.loadSpine(`roleBig/${role.actorID}`, figure, () => figure.setAnimation(0, ActEnums.IDLE, true))
  }

  private closeBatch(): void {
    // Taps during the reveal are ignored. In a batch of ten the position runs from 0 to 9 and
    // becomes 10 after the last card. A pull of 25 thus plays as 10, 10 and 5.
    if (this.position < this.batch.length) return
    this.overlay.active = false
    this.play(this.remainder)
  }
}
