import { RewardBonus } from '#enums/RewardBonus.ts'
import { TreasureKind, TreasureSkillType } from '#enums/TreasureKind.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { int, WHOLE } from '#utils/num.ts'
import { type Items, sumItems } from './items.ts'
import type { Player } from './Player.ts'

/** The skills of one type that the player's special treasures have, as far as these haven't run out. */
export function heldPerks({ info, now }: Player, skillType: number) {
  return Object.values(info.gubaoMap).flatMap(({ id, expireTime }) => {
    const treasure = DBMgr.data.GubaoDB[id]
    if (treasure?.type !== TreasureKind.SPECIAL || (expireTime && expireTime <= now)) return []
    const skill = DBMgr.data.GubaoSkillDB[treasure.skill]
    return skill?.skillType === skillType ? { treasure, skill } : []
  })
}

/** What they add to the items that each kind of play pays: `RewardBonus` -> item -> ten-thousandths. */
export function rewardBonuses(player: Player): ById<ById<number>> {
  const bonuses: ById<ById<number>> = {}
  for (const { skill } of heldPerks(player, TreasureSkillType.REWARD_BONUS)) {
    const [play = 0, item = 0, share = 0] = skill.skillParameter.map(value => int(value))
    const ofPlay = bonuses[play] ?? {}
    bonuses[play] = { ...ofPlay, [item]: (ofPlay[item] ?? 0) + share }
  }
  return bonuses
}

/** A reward of a kind of play, with these bonuses. */
export function raiseReward({ info: { oAMap = {} } }: Player, play: number, reward: Items): ById<number> {
  const bonusOn = (item: string) => (oAMap[RewardBonus.ALL]?.[item] ?? 0) + (oAMap[play]?.[item] ?? 0)
  const raised = Object.entries(sumItems(reward)).map(([item, count]) => {
    return [item, count + Math.floor((count * bonusOn(item)) / WHOLE)]
  })
  return Object.fromEntries(raised)
}
