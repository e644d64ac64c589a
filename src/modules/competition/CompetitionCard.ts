/*
 * Deals a row of cards, sends the place of the tapped one to the server, and turns all of them
 * over with the reply. The reply's ids are matched to the cards by index, so an id belongs to the
 * card in the same place, whichever was chosen. Cards that weren't chosen then offer a buy button,
 * which sends that card's id in a second request. isTurned and turnedAt guard the first request
 * against repeated taps.
 */
import { smallIconOf } from '#common/costs.ts'
import { ItemView } from '#common/ItemView.ts'
import { Label, type Node, Skeleton, Sprite, tween } from '#engine'
import { Http } from '#koru/net/Http.ts'
import { TimeMgr } from '#koru/ticker/TimeMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { isRecent } from '#utils/isRecent.ts'
import { cardPrice } from './rules.ts'

const DEAL = { seconds: 0.3, gap: 274 } as const
const TURN_PAUSE_MS = 3000
const SHOW_FRONT_MS = 300

const showReward = (reward: ById<number>) =>
  TipMgr.modifyRewardDataTip(reward, undefined, 1, SceneModel.gubaoMarkupType.COMPETITION)

/** After a series the player turns one of three cards, and may buy what the other two turn out to be. */
export class CompetitionCard extends UIBase {
  protected override undisturbed = true
  private readonly cards = this.need('cards').children
  private turnedAt = 0
  private isTurned = false

  override init(): void {
    this.popup = Entrance.NONE
    // The way out stays hidden until the turn has either succeeded or been refused.
    this.need('btn').active = false
    this.tap('btn', this.hide)
    const [item, count] = cardPrice()
    for (const [index, card] of this.cards.entries()) {
      card.name = `card${index}`
      card.need('front/buy/icon', Sprite).src = smallIconOf(item)
      card.need('front/buy/num', Label).text = count
      for (const part of ['front', 'effect']) card.need(part).active = false
      card.place(0, 0)
      card.scale = 0
      // The cards start stacked and unscaled in the middle and slide apart: index 0 goes to x =
      // -274, index 1 stays at 0, index 2 goes to 274.
      tween(card)
        .to(DEAL.seconds, { scale: 1, x: DEAL.gap * (index - 1) })
        .start()
      this.tapRequest(card, () => this.cardHandler(index))
    }
  }

  cardHandler(position: number): void {
    // A refused turn leaves isTurned false, so the player can try again after the pause of 3000
    // ms; a successful one blocks further turns for good.
    if (this.isTurned || isRecent(this.turnedAt, TURN_PAUSE_MS)) return
    this.turnedAt = Date.now()
    const refused = () => {
      // Whoever can't turn a card gets it by mail, and must be able to leave.
      if (this.valid) this.need('btn').active = true
    }
    const turned = ({ rewardIdList, rewardMap }: { rewardIdList: number[]; rewardMap: ById<number> }) => {
      // The reward is shown even if the window has gone in the meantime; just the drawing of the
      // cards needs it to be valid.
      showReward(rewardMap)
      if (this.valid) this.turn(position, rewardIdList)
    }
    Http.send(13677, { position }, turned, 0, refused)
  }

  private turn(chosen: number, ids: readonly number[]): void {
    this.isTurned = true
    this.need('btn').active = true
    for (const [index, card] of this.cards.entries()) {
      const id = ids[index] ?? 0
      // Only the first entry of the row's reward is drawn; a missing row or an empty reward gives
      // item 0 with count 0.
      const [item = 0, count = 0] = DBMgr.row('ArenaMultiRewardDB', id)?.reward[0] ?? []
      Object.assign(ItemView.in(card.need('front/item')), { id: item, num: count })
      const buy = card.need('front/buy')
      buy.active = index !== chosen
      this.tapRequest(buy, () => this.goldHandler(buy, id))
      for (const part of ['front', 'back']) card.need(part).active = false
      const effect = card.need('effect', Skeleton)
      effect.node.active = true
      effect.setAnimation(0, 'fan2')
    }
    // The fronts were hidden above while 'fan2' starts, and come back after 300 ms, filled in
    // already.
    TimeMgr.setTimeout(this.whileOpen(this.showFronts), SHOW_FRONT_MS)
  }

  private showFronts(): void {
    for (const card of this.cards) {
      card.need('front').active = true
      card.need('effect', Skeleton).setAnimation(0, 'fan3', true)
    }
  }

  goldHandler(buy: Node, id: number): void {
    const [item, count] = cardPrice()
    if (!TipMgr.checkItem(item, count)) return
    // Hidden before sending, so that a second tap can't buy the same card twice; the failure
    // callback brings the button back.
    buy.active = false
    Http.send(
      13678,
      { id },
      ({ rewardMap }) => showReward(rewardMap),
      0,
      this.whileOpen(() => {
        buy.active = true
      }),
    )
  }
}
