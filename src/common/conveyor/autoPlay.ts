import type { SkillIcon } from '../SkillIcon.ts'
import { ClearType, isBorrowed, isTalentCard } from './cards.ts'
import type { Strip } from './Strip.ts'

/**
 * The card that auto play taps now, among those whose heroes are `ready`. It plays every card at once but those of heroes
 * who want runs of three; for them it clears away what keeps their cards apart.
 */
export function pickCard(strip: Strip, ready: (card: SkillIcon) => boolean): SkillIcon | undefined {
  const { cards } = strip
  const pairs = new Set<number>()
  for (const [index, card] of cards.entries()) {
    if (!strip.isSettled(index)) break
    if (!ready(card)) continue
    if (isTalentCard(card.type) || card.clearType !== ClearType.TRIPLE || card.gray || isBorrowed(card)) return card
    if (card.link && strip.isLinked(index - 1)) return card
    if (pairs.has(card.type)) return cards[index - 1]
    if (card.link) pairs.add(card.type)
    else if (index > 0 && strip.isSettled(index + 1) && !strip.isLinked(index + 1)) return card
  }
  return undefined
}
