import { text } from '#art/style.ts'
import { Component } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { type LineUp, lacksHero, onHeroTouch, showMarks, showTeamCell } from '#modules/summon/wish/controls.ts'
import { HeavenlyGateSummonModel as Model } from './HeavenlyGateSummonModel.ts'
import { isWished } from './toggleWish.ts'

/** A recommended line-up, whose three heroes become the wishes at one tap. */
export class HeavenlyGateTeamItem extends Component implements ListCell<LineUp> {
  private heroes: readonly number[] = []
  /** The finger that is down has opened a hero's tip, so its lifting is no tap. */
  private wasLongPress = false

  override onLoad(): void {
    this.node.on('touchstart', () => {
      this.wasLongPress = false
    })
    this.node.on('touchend', this.choose, this)
  }

  showItem(lineUp: LineUp): void {
    this.heroes = lineUp.hero
    this.need('explain').color = Model.isTeamHeroWishList(this.heroes) ? text.warning : text.onPaper
    showTeamCell(this.node, lineUp, (head, hero) => {
      const selected = isWished(DBMgr.idToItemId(hero))
      showMarks(head, { noHave: lacksHero(hero) && !selected, selected })
      // a tap on a head rises to the cell
      onHeroTouch(head, hero, undefined, () => {
        this.wasLongPress = true
      })
    })
  }

  private choose(): void {
    if (this.wasLongPress || Model.isTeamHeroWishList(this.heroes)) return
    Model.tempWishMap = Object.fromEntries(this.heroes.map((hero, index) => [index + 1, DBMgr.idToItemId(hero) ?? 0]))
    MsgMgr.emit('HEAVENLYGATESETWISH')
  }
}
