import { Component, type Node, Skeleton, stopTweens, tween } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { WeaponRefitRecord } from '#model/LoginSnapshot.ts'
import { HeroSound } from '#modules/hero/effects.ts'
import { showLineOnInk } from '../affixes.ts'
import { flashCard, growCard } from './cards.ts'

/** The two choices are the numbers of their cards. */
export const Choice = { NONE: 0, OLD: 1, NEW: 2 } as const
type Choice = (typeof Choice)[keyof typeof Choice]

const CARD_FROM = { scale: 0.4, opacity: 100 }
/** What fades in after the cards: from which second on, and from which opacity. */
const FADES = [
  ['cost', 0.3, 0],
  ['btn_zaicigaizao_yb', 0.5, 100],
  ['btn_zhuling_yb', 0.5, 100],
] as const
const FADE_SECONDS = 0.2

/** Sets a line's affix beside the result of its recast, and lets the player choose one. */
export class ChoicePanel extends Component {
  chosen: Choice = Choice.NONE
  private result = ''
  private readonly oldCard = this.cardOf(Choice.OLD)
  private readonly newCard = this.cardOf(Choice.NEW)

  override onLoad(): void {
    for (const choice of [Choice.OLD, Choice.NEW]) this.cardOf(choice).on('touchend', () => this.choose(choice), this)
  }

  /** Opens for a result that is new to the player; while he weighs a known one, his choice stays. */
  openFor(line: WeaponRefitRecord): void {
    if (!this.node.active || this.result !== resultOf(line)) this.open(line)
  }

  open(line: WeaponRefitRecord): void {
    this.node.active = true
    this.showCards(line)
    this.newCard.need('effect').active = false
    MsgMgr.emit('SOUND', HeroSound.BREAKTHROUGH)
    this.need('uiEft_jiesuanty', Skeleton).setAnimation(0, 'chongzhucg', false)
    for (const card of [this.oldCard, this.newCard]) growCard(card, CARD_FROM)
    for (const [path, from, opacity] of FADES) {
      const part = this.need(path)
      stopTweens(part)
      part.opacity = 0
      tween(part).delay(from).to(0, { opacity }).to(FADE_SECONDS, { opacity: 255 }).start()
    }
  }

  /** Another result takes the place of the last one. */
  renew(line: WeaponRefitRecord): void {
    this.showCards(line)
    flashCard(this.newCard)
    MsgMgr.emit('SOUND', HeroSound.NEW_VALUE)
  }

  private showCards(line: WeaponRefitRecord): void {
    this.result = resultOf(line)
    showLineOnInk(this.oldCard, line)
    showLineOnInk(this.newCard, { refitId: line.newRefitId ?? 0, value: line.newValue ?? 0 })
    this.choose(Choice.NONE)
  }

  private cardOf(choice: Choice): Node {
    return this.need(`card${choice}`)
  }

  private choose(choice: Choice): void {
    const marker = this.need('choosed')
    this.chosen = choice
    marker.active = choice !== Choice.NONE
    if (marker.active) marker.x = this.cardOf(choice).x
  }
}

const resultOf = ({ refitId, newRefitId, newValue }: WeaponRefitRecord) => [refitId, newRefitId, newValue].join()
