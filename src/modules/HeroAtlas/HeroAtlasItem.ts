/*
 * Draws one hero of the atlas list, with at most one of two buttons: to collect him or to raise
 * his page. `showItem` reads the records as they are at that moment, so the cell has to be shown
 * again after a raise. The role it keeps serves the touch handlers and the delayed picture. Either
 * button opens the hero's page, while a touch on a cell without a button brings up his tip.
 */
import { Component, Label, type Node, Sprite, stopTweens, tween } from '#engine'
import type { ListCell } from '#koru/ui/cells.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { framedQuality, type Role, raceBadgeOf, showLargeStars, showPictures } from '#modules/hero/heroLooks.ts'
import { int } from '#utils/num.ts'
import { atlasRow } from './atlasRules.ts'
import { canRaise, openPage, recordOf } from './pages.ts'

/** Endings of the frames, by quality. */
const FRAME_COLORS: Readonly<Record<number, string>> = { 3: 'lan', 4: 'zhi', 5: 'cheng' }
const BREATH_SECONDS = 1

/** A hero's page in the atlas: grey until he is collected. */
export class HeroAtlasItem extends Component implements ListCell<Role> {
  private readonly activateButton = this.need('btn_tujian_jihuo')
  private readonly raiseButton = this.need('btn_tujian_shengji')
  #role: Role | undefined

  override onLoad(): void {
    this.activateButton.on('touchend', this.jihuoHandler, this)
    this.raiseButton.on('touchend', this.shengjiHandler, this)
    this.node.on('touchend', this.itemHandler, this)
  }

  showItem(role: Role): void {
    const record = recordOf(role)
    const quality = framedQuality(role)
    this.#role = role
    this.need('lb_1', Label).text = role.alias
    this.need('lb_1').color = SceneModel.heroQualityMap[quality]?.color ?? ''
    showPictures(this.node, {
      racialType: raceBadgeOf(role),
      nameBg: `ui/HeroAtlas#dk_tujian_name_${FRAME_COLORS[quality]}`,
      'mask/ground': `ui/HeroAtlas#dk_tujian_di_${FRAME_COLORS[quality]}`,
    })
    // The record decides between the buttons, so they exclude each other. An owned hero without a
    // record gets this one; with level 2 and 3 stars he gets the other, and with level 3 and 3
    // stars neither.
    this.activateButton.active = !record && canRaise(role)
    this.raiseButton.active = record !== undefined && canRaise(role)
    for (const name of ['stars', 'dk_tujian_xxdi', 'mask/heroImg']) this.need(name).active = record !== undefined
    this.need('state', Label).text = record ? '已收集' : '暂未获得'
    // `hasButton` reads the two buttons, so they must have been set above.
    this.need('state').active = !this.hasButton
    this.need('mask/heroImgGray').active = !record
    this.need('mask/ground', Sprite).grey = !record
    showLargeStars(this.need('stars'), record?.aLv ?? 0)
    this.setHeroNodeView(this.need(record ? 'mask/heroImg' : 'mask/heroImgGray'), role)
    this.showBreatheEffect()
  }

  private setHeroNodeView(figure: Node, role: Role): void {
    // Level 1's row gives the figure's size and place at any level, and before he is collected. A
    // proportion of 8500 makes a scale of 0.85; without a row the scale is 1 and nothing is
    // mirrored.
    const { proportion = 10_000, direction = true, deviation = [] } = atlasRow(role.id, 1) ?? {}
    figure.scale = proportion / 10_000
    if (!direction) figure.scaleX *= -1
    figure.place(int(deviation[0]), int(deviation[1]))
    this.scheduleOnce(() => {
      // By now the cell may show another hero, whose picture a late one must not replace.
      if (role === this.#role) figure.need('', Sprite).src = `roleBig/${role.drawing}`
    })
  }

  private get hasButton(): boolean {
    return this.activateButton.active || this.raiseButton.active
  }

  private showBreatheEffect(): void {
    const light = this.need('breatheImg')
    // a refresh doesn't interrupt the breath
    if (light.active === this.hasButton) return
    // An endless breath would go on changing the opacity that is set below.
    stopTweens(light)
    light.active = this.hasButton
    light.opacity = 255
    if (!light.active) return
    tween(light)
      .repeat(breath => breath.to(BREATH_SECONDS, { opacity: 0 }).to(BREATH_SECONDS, { opacity: 255 }))
      .start()
  }

  private jihuoHandler(): void {
    openPage(this.#role)
  }

  private shengjiHandler(): void {
    openPage(this.#role)
  }

  private itemHandler(): void {
    if (this.#role && !this.hasButton) TipMgr.heroTip(this.#role.id, undefined, true)
  }
}
