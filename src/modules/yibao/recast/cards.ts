/*
 * Brings in the cards of both recast panels and plays the effect on them.
 */
import { type Node, Skeleton, stopTweens, tween } from '#engine'
import { playOnce } from '#utils/playOnce.ts'

/** A card waits for the light behind it to open. */
const CARD_DELAY_SECONDS = 0.16
const GROWTH_SECONDS = 0.3

export function growCard(card: Node, { scale, opacity }: { scale: number; opacity: number }, done = () => {}): void {
  stopTweens(card)
  card.scale = scale
  // Hides the card during the delay; the zero-second step then sets the opacity it grows from,
  // such as 100.
  card.opacity = 0
  tween(card)
    .delay(CARD_DELAY_SECONDS)
    .to(0, { opacity })
    .to(GROWTH_SECONDS, { scale: 1, opacity: 255 })
    .call(done)
    .start()
}

export function flashCard(card: Node): void {
  playOnce(card.need('effect', Skeleton), 'chongzhuwc')
}
