/*
 * Rewards the player for collecting the heroes and skills that recommended line-ups name, and can
 * equip a line-up's skills on its heroes. `collected` counts what he owns for one page of
 * line-ups, and the reward rows of that page set the thresholds. Claimed rows are kept by id in
 * `lineUpRewards`, which the replies and the badge read.
 */
import { Feature } from '#enums/Feature.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { claimOnce, defineFeature, ensure, ensureUnlocked, grant, type Player, row } from '#server/kit.ts'
import { takeSkill } from './heroes.ts'

declare module '#server/types.ts' {
  interface Notes {
    /** The rows of `RecommendTeamRewardDB` that were claimed. */
    lineUpRewards: number[]
  }
}

const LINE_UP_BADGE = 104
const Page = { FIRST: 1, SECOND: 2 } as const

export default defineFeature({
  notes: { lineUpRewards: [] },
  messages: {
    14070: player => ({
      activeNum: collected(player, Page.FIRST),
      receivedList: claimedOn(player, Page.FIRST),
      sectNum: collected(player, Page.SECOND),
      sectList: claimedOn(player, Page.SECOND),
    }),
    14071(player, { configId }) {
      ensureUnlocked(player, Feature.RECOMMENDED_TEAMS)
      const { id, page, number, reward } = row('RecommendTeamRewardDB', configId)
      // The page comes from the reward's own row, so the count is taken from the line-ups that
      // belong to it.
      ensure(collected(player, page) >= number, '收集度不足')
      claimOnce(player.notes.lineUpRewards, id)
      return { rewardMap: grant(player, reward).rewardMap }
    },
    14072({ info }, { recommendId }) {
      const { hero: heroes, skill: skills } = row('RecommendTeamDB', recommendId)
      for (const [slot, hero] of heroes.entries()) {
        // Heroes and skills are paired by position. A hero without a skill at his slot gets 0
        // here.
        const skill = skills[slot] ?? 0
        // Pairs of which the player lacks one half are skipped without an error, so a line-up may
        // be applied in part.
        if (info.heroMap[hero] && info.occupSkillMap[skill]) takeSkill(info, hero, skill)
      }
    },
  },
  badges(player) {
    const count = collected(player, Page.FIRST)
    const isDue = ({ id, number }: Reward) => count >= number && !player.notes.lineUpRewards.includes(id)
    return { [LINE_UP_BADGE]: rewardsOn(Page.FIRST).some(isDue) }
  },
})

type Reward = Row<'RecommendTeamRewardDB'>

const rewardsOn = (page: number): Reward[] => DBMgr.recommendTeamRewardMap[page] ?? []

function claimedOn({ notes }: Player, page: number): number[] {
  return rewardsOn(page).flatMap(({ id }) => (notes.lineUpRewards.includes(id) ? id : []))
}

/** Each hero and each skill counts once, however many line-ups of the page name it. */
function collected({ info }: Player, page: number): number {
  const lineUps = DBMgr.recommendTeamMap[page] ?? []
  const heroes = lineUps.flatMap(({ hero }) => hero).filter(id => info.heroMap[id])
  const skills = lineUps.flatMap(({ skill }) => skill).filter(id => info.occupSkillMap[id])
  // Heroes and skills have separate sets, so equal ids do not merge: heroes 1, 2, 2 and skill 2,
  // all owned, give 3.
  return new Set(heroes).size + new Set(skills).size
}
