/*
 * Draws one hero, owned or in fragments, and turns touches on the card into events for the roster.
 * showItem fills the card and leaves the hero's id in the node's marks, where the drag picks it
 * up. Owned heroes show their own level and stars, others the starting values under a lock. lvup
 * plays the change of the shared level on a card that is already filled.
 */
import { LongPress } from '#common/press.ts'
import { Component, Label, marks, type Node, Sprite, stopTweens, tween } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { RedStyleMgr } from '#managers/RedStyleMgr.ts'
import { heroCompose, ownedHero } from '#managers/red/heroes.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { HeroRecord } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { HeroEffect, playEffect } from '#modules/hero/effects.ts'
import { fragmentProgress } from '#modules/hero/fragments.ts'
import {
  framedQuality,
  jobIconOf,
  levelText,
  type Role,
  showLargeStars,
  showPictures,
} from '#modules/hero/heroLooks.ts'

declare module '#types' {
  interface Events {
    /** A card or a main hero's figure is held long enough to be dragged. */
    HEROITEMSTART: [pressed: Node]
    /** The finger was lifted on it. */
    HEROITEM: [hero: HeroRecord | undefined, role: Role]
  }
}

/**
 * Width of the full fragment bar; showFragments takes a share of it.
 */
const BAR_WIDTH = 236
/** The level's place on the card, and how it swells before it changes. */
const LEVEL = { y: -38, swollen: { scale: 1.5, y: 0 }, seconds: 0.3 }

/** A hero's card in the roster. */
export class HerolistItem extends Component implements ListCell<Role> {
  /** The tutorial's copy of a card, which only stands for it. */
  guide = false
  /**
   * Place in the list's data, by which the roster sorts and finds its cards.
   */
  position = 0
  private readonly level = this.need('lb_1', Label)
  #role: Role | undefined

  override onLoad(): void {
    // guide is looked up at the press, so it can be set after the card has loaded.
    const onPress = () => this.guide || MsgMgr.emit('HEROITEMSTART', this.node)
    this.node.use(LongPress, { seconds: SceneModel.downtime, onPress })
    this.node.on('touchend', this.tapHandler, this)
  }

  private tapHandler(): void {
    const role = this.#role
    if (!role) return
    const hero = ownedHero(role.id)
    // A hero who can neither be opened nor composed only gets his tip, even on the tutorial's
    // copy. All other taps go to the roster.
    if (!hero && !heroCompose(role.id)) TipMgr.heroTip(role.id)
    else if (!this.guide) MsgMgr.emit('HEROITEM', hero, role)
  }

  showItem(role: Role, position = 0): void {
    const hero = ownedHero(role.id)
    const frame = `ui/public2#${SceneModel.heroListQuality[framedQuality(role)]}`
    const picture = `icon/${role.card}`
    this.#role = role
    this.position = position
    this.node.name = `${position}`
    // HeroDrag reads heroid when a press begins; without it nothing would be lifted.
    Object.assign(marks(this.node), { base: role, heroid: role.id })
    marks(this.need('img')).Image = picture
    showPictures(this.node, {
      img: picture,
      job: jobIconOf(role),
      zi: `ui/public#${SceneModel.zis[role.racialType]}`,
      dk_yxlb_yxkp: frame,
      dk_yxlb_yxkp2: `${frame}2`,
    })
    // A hero who isn't owned has no record, so the stars he begins with are shown.
    showLargeStars(this.need('stars'), hero?.starLv ?? role.InitialStar)
    this.showLevel()
    this.need('lb_2', Label).text = role.alias
    this.need('lab_tx', Label).text = SceneModel.battleSymbol(role.battleSymbol[0] ?? 0) ?? ''
    this.need('lock').active = !hero
    // Both signs lie inside the lock and exclude each other, so on an owned hero's card neither is
    // seen.
    this.need('lock/can').active = heroCompose(role.id)
    this.need('lock/no').active = !heroCompose(role.id)
    RedStyleMgr.heroCarRedSyle(role.id, this.need('red'))
    this.showFragments(role)
  }

  private showLevel(): void {
    const { node } = this.level
    // The card may be filled again while its level is swelling. Stopping the tween and resetting
    // size and height keeps it from staying large.
    stopTweens(node)
    node.scale = 1
    node.y = LEVEL.y
    // Looked up afresh at each call, with 1 for a hero who isn't owned.
    this.level.text = levelText(ownedHero(this.#role?.id)?.lv ?? 1)
  }

  private showFragments(role: Role): void {
    const { count, share, text } = fragmentProgress(role)
    const bar = this.need('nomax/bar', Sprite)
    bar.src = `ui/public#btn_common_jdtx${RedMgr.heroStarUp(RedMgr.HEROSTARUP, role.id) ? 2 : 3}`
    // Half the fragments give a bar of 118. Without any the bar is hidden.
    bar.node.width = count ? BAR_WIDTH * share : 0
    bar.node.active = count > 0
    this.need('nomax/lb_3', Label).text = text
  }

  /** The card takes the level that the main heroes share. */
  lvup(): void {
    playEffect(HeroEffect.SHARED_LEVEL, this.node, { x: 0, y: 0 })
    // The old number swells to one and a half times its size within 0.3 seconds. Then showLevel
    // sets it back and writes the level that is stored by now.
    tween(this.level.node)
      .to(LEVEL.seconds, LEVEL.swollen)
      .call(() => this.showLevel())
      .start()
  }
}
