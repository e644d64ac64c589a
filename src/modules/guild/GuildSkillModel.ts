import { UserModel } from '#model/UserModel.ts'
import type { Num } from '#types'
import { int, num } from '#utils/num.ts'
import { costReduction } from './rules.ts'

/** What the guild's skills do for its members. */
export class GuildSkillModel {
  /** By how much they lower a cost of so many of an item. */
  static guildSkillBuffValue2(item: Num, amount: Num): number {
    return costReduction(UserModel.instance.guildSkillMap, int(item), num(amount))
  }
}
