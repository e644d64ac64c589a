import type { ById } from '#model/LoginSnapshot.ts'
import type { Num } from '#types'
import { bandOf } from '#utils/rankBands.ts'
import type { Items } from './items.ts'
import { sendMail } from './mail.ts'
import type { Player, PlayerRecord } from './Player.ts'

declare module './types.ts' {
  interface Notes {
    /** By a ranking's key: the score with which he was last settled, for those who are settled after him. */
    finalScores?: ById<{ until: number; score: number }>
  }
}

interface Prize {
  /** The ranking as the mail names it: "竞技场日榜". */
  name: string
  bands: readonly { ranking: readonly Num[]; reward?: Items; Reward?: Items }[] | undefined
}

interface EndedRanking extends Prize {
  /** What it is saved under; it begins with the feature's name, and is the same in each period. */
  key: string
  /** When the period ended. */
  until: number
  scoreOf(role: Readonly<PlayerRecord>): number
}

/** Mails the reward of a rank, if a band holds it. For rankings that know their ranks, such as a ladder. */
export function mailRankReward(player: Player, rank: number, { name, bands }: Prize): void {
  const band = bandOf(bands, rank)
  if (!band) return
  const text = `${name}已结算，你位列第${rank}名。附件是你的排名奖励，请查收。`
  sendMail(player, { title: `${name}奖励`, text, reward: band.reward ?? band.Reward ?? [] })
}

/**
 * Ranks a player as `ranking` does and mails his reward, once for each period. To be called from `newDay`, `newSeason`,
 * `newRun` or the like, before his score is reset. Answers the rank: 0 without a score, and when it was settled before.
 */
export function settleRanking(player: Player, ended: EndedRanking): number {
  const { key, until, scoreOf } = ended
  const finalScore = ({ notes }: Readonly<PlayerRecord>) => {
    const saved = notes.finalScores?.[key]
    return saved?.until === until ? saved.score : undefined
  }
  const score = Math.floor(scoreOf(player.record))
  if (score <= 0 || finalScore(player.record) !== undefined) return 0
  player.notes.finalScores = { ...player.notes.finalScores, [key]: { until, score } }
  const order = player.turn
    .roles(player.sId)
    .map(role => ({ uId: role.uId, score: finalScore(role) ?? Math.floor(scoreOf(role)) }))
    .sort((one, other) => other.score - one.score)
  const rank = order.findIndex(({ uId }) => uId === player.uId) + 1
  mailRankReward(player, rank, ended)
  return rank
}
