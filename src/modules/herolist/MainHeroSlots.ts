/*
 * Fills the places of the main heroes from `UserModel` and turns touches on them into global
 * messages or a call of `onAdd`. `onLoad` connects the touches, while `show` redraws the places
 * and the shared values, so it has to be called again whenever the list changes. Drawing and
 * tapping both look the hero up at that moment, so a tap acts on the present list even if the
 * picture is older.
 */
import { LongPress } from '#common/press.ts'
import { Component, inRect, Label, marks, type Node, type Point, Skeleton } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedStyleMgr } from '#managers/RedStyleMgr.ts'
import { ownedHero } from '#managers/red/heroes.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { HeroEffect, playEffect } from '#modules/hero/effects.ts'
import { levelText, showLargeStars, showSmallFigure } from '#modules/hero/heroLooks.ts'
import { MAIN_HERO_COUNT } from '#modules/hero/levelRules.ts'

/**
 * Gives undefined for a place past the end of the list, which is looked up as id 0, unless that
 * hero is owned and has a row in `RoleDB`.
 */
function mainHeroAt(place: number) {
  const id = UserModel.instance.mainHeroList[place] ?? 0
  const [hero, role] = [ownedHero(id), DBMgr.data.RoleDB[id]]
  return hero && role && { hero, role }
}

/** The places of the main heroes in the roster, and the values that all other heroes have from them. */
export class MainHeroSlots extends Component {
  /** The plus of a free place was tapped. */
  onAdd: (() => void) | undefined
  /**
   * Places count from 0 but the nodes from 1: place 0 is `hero1`.
   */
  private readonly slots = Array.from({ length: MAIN_HERO_COUNT }, (_, place) => this.need(`hero${place + 1}`))

  override onLoad(): void {
    for (const [place, slot] of this.slots.entries()) {
      const onPress = () => MsgMgr.emit('HEROITEMSTART', slot.need('have/hero'))
      slot.need('have/click').use(LongPress, { seconds: SceneModel.downtime, onPress })
      slot.need('zhuli/btn_yxlb_jia').on('touchend', () => this.onAdd?.())
      slot.on('touchend', () => {
        const main = mainHeroAt(place)
        if (main) MsgMgr.emit('HEROITEM', main.hero, main.role)
      })
    }
  }

  /** The place that lies at a point of the world. */
  placeAt(point: Point): number | undefined {
    const { x, y } = this.node.toLocal(point)
    const place = this.slots.findIndex(slot => inRect(slot.bounds, x, y))
    // `findIndex` gives -1 for a point outside the slots; where slots overlap, the first one wins.
    return place < 0 ? undefined : place
  }

  /** A light greets the `newcomer`. */
  show(newcomer?: number): void {
    for (const [place, slot] of this.slots.entries()) this.showSlot(slot, place, newcomer)
    const { mainHeroList, shareHeroLv, shareWeaponLv, shareEquipscore } = UserModel.instance
    for (const [n, value] of [shareHeroLv, shareWeaponLv, shareEquipscore].entries()) {
      this.need(`lv${n + 1}`, Label).text =
        mainHeroList.length >= MAIN_HERO_COUNT ? value : DBMgr.getLang(1057 /* 无 */)
    }
  }

  private showSlot(slot: Node, place: number, newcomer: number | undefined): void {
    const main = mainHeroAt(place)
    const have = slot.need('have')
    have.active = main !== undefined
    slot.need('zhuli').active = !main
    // A free place ends here, so the nodes under the hidden `have` keep their former contents.
    if (!main) return
    const { hero, role } = main
    const figure = have.need('hero', Skeleton)
    marks(slot).base = role
    Object.assign(marks(figure.node), { base: role, heroid: role.id, Spine: `role/${role.actorID}` })
    // The scale is stored in ten-thousandths: 12000 gives 1.2, and a missing value gives 1.
    figure.node.scale = (role.roleScale[1] ?? 10_000) / 10_000
    showSmallFigure(figure, role)
    have.need('lv', Label).text = levelText(hero.lv)
    have.need('name', Label).text = role.alias
    showLargeStars(have.need('stars'), hero.starLv)
    RedStyleMgr.heroCarRedSyle(role.id, have.need('red'))
    // `newcomer` is compared with the hero's id, not with the place.
    if (role.id === newcomer) playEffect(HeroEffect.NEW_MAIN_HERO, have, figure.node)
  }
}
