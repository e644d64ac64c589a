import { Component, Skeleton } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { HeroSound } from '#modules/hero/effects.ts'
import { type Roll, showLineOnInk } from '../affixes.ts'
import { flashCard, growCard } from './cards.ts'

/** Shows the affix that a line has from now on. A tap closes it once its card has arrived. */
export class SuccessPanel extends Component {
  private readonly card = this.need('card')

  open(line: Roll): void {
    this.node.active = true
    MsgMgr.emit('SOUND', HeroSound.BREAKTHROUGH)
    this.need('uiEft_jiesuanty', Skeleton).setAnimation(0, 'chongzhucg', false)
    showLineOnInk(this.card, line, false)
    this.card.need('effect').active = false
    growCard(this.card, { scale: 0.3, opacity: 0 }, () => {
      flashCard(this.card)
      this.need('blackBg').once('touchend', () => (this.node.active = false))
    })
  }
}
