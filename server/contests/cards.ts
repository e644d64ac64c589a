import { DBMgr } from '#managers/DBMgr.ts'
import { cardPrice } from '#modules/competition/rules.ts'
import { ensure, grant, type Player, pay, pickSome, row, sendMail } from '#server/kit.ts'

declare module '#server/types.ts' {
  interface Notes {
    /** The cards after a series: whether the player may still turn one, and those that he can buy since he has. */
    competitionCards: { isDue: boolean; forSale: number[] }
  }
}

const CARDS = 3

const drawCards = (count: number) =>
  pickSome(Object.values(DBMgr.data.ArenaMultiRewardDB), count, ({ weight }) => weight)

/** Lays out cards anew. */
export function dealCards(player: Player): void {
  mailForgottenCard(player)
  player.notes.competitionCards = { isDue: true, forSale: [] }
}

/** Whoever has left without turning a card gets one by mail. */
export function mailForgottenCard(player: Player): void {
  const { competitionCards: cards } = player.notes
  if (!cards.isDue) return
  cards.isDue = false
  const reward = drawCards(1).flatMap(card => card.reward.slice(0, 1))
  sendMail(player, { title: '群仙斗法翻牌奖励', text: '你还有一张奖励牌没有翻开，特此送上。', reward })
}

export function turnCard(player: Player, position: number) {
  const { competitionCards: cards } = player.notes
  ensure(cards.isDue, '没有可翻的奖励牌')
  const dealt = drawCards(CARDS)
  const chosen = dealt[position]
  ensure(chosen, '没有这张牌')
  player.notes.competitionCards = { isDue: false, forSale: dealt.filter(card => card !== chosen).map(({ id }) => id) }
  return { rewardIdList: dealt.map(({ id }) => id), rewardMap: grant(player, chosen.reward.slice(0, 1)).rewardMap }
}

export function buyCard(player: Player, id: unknown) {
  const card = row('ArenaMultiRewardDB', id)
  const { forSale } = player.notes.competitionCards
  ensure(forSale.includes(card.id), '这张牌已经售出')
  forSale.splice(forSale.indexOf(card.id), 1)
  pay(player, [cardPrice()])
  return { rewardMap: grant(player, card.reward.slice(0, 1)).rewardMap }
}
