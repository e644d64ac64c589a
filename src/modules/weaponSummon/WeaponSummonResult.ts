/*
 * Deals the drops of a draw as flying cards, lets them glow, and then offers to confirm or to draw
 * again. The WEAPONSUMMONRESULT event starts reveal(), which fills and launches the cards; the
 * last card to be dealt starts the glow, and the end of the last glow shows the buttons. Another
 * draw goes through WeaponSummonModel and comes back into reveal() in the same window. On closing
 * after such a draw, the forge is told to update itself.
 */
import { ItemView } from '#common/ItemView.ts'
import { Label, type Node, Skeleton, Sprite, tween } from '#engine'
import { GameEnum } from '#enums/GameEnum.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { spreadToEdges } from '#modules/summon/looks.ts'
import { type Price, toPrice } from '#modules/summon/rules.ts'
import type { Events } from '#types'
import { playOnce } from '#utils/playOnce.ts'
import { artifactPicture, drawResponseThen, FORGE_BUTTONS, showForgeCurrency } from './looks.ts'
import { type ForgeKind, isArtifact, isOrangeArtifact } from './rules.ts'
import { type DropList, WeaponSummonModel } from './WeaponSummonModel.ts'

type Leg = readonly [x: number, y: number, seconds: number]

/**
 * The path of one card: it appears at `from`, fades in upright on the way to `via`, and takes its
 * final tilt on the way to `to`. `slot` names the card node.
 */
interface Flight {
  slot: number
  from: readonly [x: number, y: number]
  via: Leg
  to: Leg
  angle: number
}

/**
 * A single card uses the middle slot and lands lower than it would in the fan.
 */
const ALONE: readonly Flight[] = [{ slot: 2, from: [0, -140], via: [0, 60, 0.333], to: [0, 30, 0.233], angle: 0 }]
/**
 * Ordered by slot, as drops are matched to flights by index. With five cards the last one lands
 * last, at 0.366 + 0.234 = 0.6 seconds, so the glow that it starts finds the others in place.
 */
const FAN: readonly Flight[] = [
  { slot: 0, from: [-90, -295], via: [-131, 61, 0.333], to: [-416.5, -14, 0.233], angle: 9 },
  { slot: 1, from: [-48, -266], via: [-57, 100, 0.266], to: [-212.5, 38, 0.2], angle: 6 },
  { slot: 2, from: [0, -140], via: [0, 90, 0.3], to: [0, 60, 0.2], angle: 0 },
  { slot: 3, from: [71, -283], via: [76, 101, 0.3], to: [214.5, 37.5, 0.2], angle: -6 },
  { slot: 4, from: [152, -302], via: [150, 81, 0.366], to: [417.5, -13.5, 0.234], angle: -9 },
]

/**
 * Only artifacts get a coloured frame; a purple item of another sort has the plain `daoju`.
 */
function frameOf(item: number): string {
  if (isOrangeArtifact(item)) return 'cheng'
  return isArtifact(item) && DBMgr.data.itemsDB[item]?.quality === GameEnum.ItemQualityEnum.purple ? 'zhi' : 'daoju'
}

/**
 * Unlike frameOf, this does not look up a quality: an artifact that is not orange glows purple.
 */
const glowOf = (item: number) => (isOrangeArtifact(item) ? 'orange' : isArtifact(item) ? 'purple' : 'blue')

/** Deals the drops of a draw as cards, and offers the same draw again. */
export class WeaponSummonResult extends UIBase {
  protected override undisturbed = true
  private readonly slots = FAN.map(({ slot }) => this.need(`cards/card${slot}`))
  /** The item on each slot. */
  private readonly items = new Map<Node, number>()
  /**
   * Decides which of the two draw buttons is offered, so drawing again repeats the same kind.
   */
  private callState: ForgeKind = 'one'
  /**
   * Set once a further draw has arrived. hide() then has to tell the forge, whose counters are out
   * of date by that draw.
   */
  private isAgainCall = false

  override init(): void {
    this.openOn('WEAPONSUMMONRESULT', this.fill)
    this.hear('COMMONITEMCHANGE', () => showForgeCurrency(this.node))
    this.tap('btnConfirm', this.hide)
    this.tap('huobiItem/add', () => TipMgr.itemWay(ItemEnums.DAOYUNJINGSHI))
    for (const [kind, button] of FORGE_BUTTONS) this.tap(button, () => this.onAgain(kind, button))
    // The item is looked up at the tap, so handlers bound once here also fit the cards of later
    // draws.
    for (const slot of this.slots) this.tap(slot.need('weapon'), () => TipMgr.itemTip(this.items.get(slot) ?? 0))
    spreadToEdges(this.node, [], ['huobiItem'])
  }

  private fill({ callState, dropList }: Events['WEAPONSUMMONRESULT'][0]): void {
    this.callState = callState
    this.reveal(dropList)
  }

  private showButtons(shown: boolean): void {
    this.need('btnConfirm').active = shown
    for (const [kind, button] of FORGE_BUTTONS) this.need(button).active = shown && kind === this.callState
  }

  private reveal(dropList: DropList): void {
    const drops = dropList.map(drop => toPrice(Object.entries(drop)[0]))
    // One drop flies alone, several take the fan from its first slot on. No drops give no flights,
    // and drops beyond the fifth get no card.
    const flights = (drops.length === 1 ? ALONE : FAN).slice(0, drops.length)
    showForgeCurrency(this.node)
    // Without cards no glow would ever end, so the buttons have to appear at once. Otherwise they
    // stay away until the deal is over.
    this.showButtons(!flights.length)
    // Clears the table first, since an earlier draw may have used more slots than this one.
    for (const slot of this.slots) slot.active = false
    const cards = flights.map(({ slot }) => this.need(`cards/card${slot}`))
    for (const [index, { from, via, to, angle }] of flights.entries()) {
      const card = cards[index]!
      this.showCard(card, drops[index]!)
      Object.assign(card, { active: true, opacity: 0, x: from[0], y: from[1] })
      const flight = tween(card)
        .to(via[2], { x: via[0], y: via[1], opacity: 255, angle: 0 }, 'cubicInOut')
        .to(to[2], { x: to[0], y: to[1], angle })
      // The first drop chooses the glow for the whole hand, and the last card starts it on
      // landing.
      if (card === cards.at(-1)) flight.call(() => this.glow(cards, glowOf(drops[0]![0])))
      flight.start()
    }
  }

  private glow(cards: readonly Node[], animation: string): void {
    for (const card of cards) {
      // Only the last card carries the callback, so the buttons are shown once per deal.
      playOnce(card.need('glow', Skeleton), animation, card === cards.at(-1) ? () => this.showButtons(true) : undefined)
    }
  }

  private showCard(card: Node, [item, count]: Price): void {
    const isWeapon = isArtifact(item)
    this.items.set(card, item)
    card.need('frame', Sprite).src = `ui/weaponSummon#dk_shenduanlu_${frameOf(item)}`
    card.need('name', Label).text = DBMgr.data.itemsDB[item]?.name ?? ''
    // The model replaces this list before it hands over the drops, so it belongs to the draw being
    // dealt.
    card.need('new').active = WeaponSummonModel.newWeaponList.includes(item)
    card.need('glow').active = false
    card.need('item').active = !isWeapon
    for (const part of ['weapon', 'lightBelow', 'lightAbove']) card.need(part).active = isWeapon
    if (!isWeapon) {
      Object.assign(ItemView.in(card.need('item')), { id: item, num: count })
      // An ordinary item is drawn by its ItemView and needs neither the large picture nor the
      // lights.
      return
    }
    card.need('weapon/picture', Sprite).src = artifactPicture(item)
    for (const light of ['lightBelow', 'lightAbove']) {
      card.need(light, Skeleton).setAnimation(0, isOrangeArtifact(item) ? 'sbck_orange' : 'sbck_purple', true)
    }
  }

  /**
   * The new drops replace the cards in this window. The lock covers the pressed button during the
   * request, and the buttons are hidden again before the next deal starts.
   */
  private onAgain(kind: ForgeKind, button: string): void {
    const present = (dropList: DropList) => {
      // If this window was closed before the reply, the forge below still has to show its new counters.
      if (!this.valid) return void MsgMgr.emit('WEAPONSUMMONCALLOK')
      this.isAgainCall = true
      this.showButtons(false)
      drawResponseThen(this.whileOpen(() => this.reveal(dropList)))
    }
    WeaponSummonModel.confirmDraw(kind, () => this.lockDuring(button, () => WeaponSummonModel.draw(kind, present)))
  }

  override hide(): void {
    super.hide()
    if (this.isAgainCall) MsgMgr.emit('WEAPONSUMMONCALLOK')
  }
}
