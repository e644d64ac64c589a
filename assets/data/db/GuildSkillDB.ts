import { ItemEnums } from '#enums/ItemEnums.ts'
import type { Links, Pair, Rows } from '#model/db.ts'
import { SkillEffect } from '#modules/guild/kinds.ts'
import type { Num } from '#types'
import { bossPassiveId } from '../features/guild/passiveIds.ts'

/** A skill of a guild. */
export interface GuildSkillRow {
  id: number
  name: string
  /** Rich text. */
  describe: string
  icon: string
  /** The guild's level, and the row of the tree. */
  unlockLv: number
  /** The skill that has to be active before; 0 for none. */
  unlockId: number
  position: [row: number, column: number]
  /** Arrows of its cell, from 1 on. */
  direction: number[]
  /** Of one study. */
  consume: Pair[]
  /** The progress that makes it active. */
  schedule: number
  /** `GuildSkiiEffectEnum`, by which `guildSkillSum` finds it. */
  effectType: number
  parameter: Num[]
}

export const links: Links<GuildSkillRow> = { consume: 'pairs' }

type Effect = Pick<GuildSkillRow, 'describe' | 'icon' | 'effectType' | 'parameter'>

const strong = (words: string) => `<color=#a25322>${words}</color>`

const discount = (percent: number): Effect => ({
  describe: `仙盟商店的商品便宜${strong(`${percent}%`)}`,
  icon: 'guild_skill_shop',
  effectType: SkillEffect.SHOP_DISCOUNT,
  parameter: [percent * 100],
})
const thrift = (percent: number): Effect => ({
  describe: `仙盟宴席的花费减少${strong(`${percent}%`)}`,
  icon: 'guild_skill_banquet',
  effectType: SkillEffect.COST,
  parameter: [0, percent * 100],
})
const places = (count: number): Effect => ({
  describe: `仙盟成员上限增加${strong(`${count}人`)}`,
  icon: 'guild_skill_places',
  effectType: SkillEffect.MEMBER_LIMIT,
  parameter: [count],
})
const passive = (index: number, what: string): Effect => ({
  describe: `挑战仙盟首领时，我方英雄${strong(what)}`,
  icon: 'guild_skill_boss',
  effectType: SkillEffect.BOSS_PASSIVE,
  parameter: [bossPassiveId(index)],
})

const [LEFT, MIDDLE, RIGHT] = [0, 1, 2]
const STUDIES_PER_LEVEL = 4

/** `unlockId` hangs it on the skill above it, whose `down` arrow leads here. */
function skill(id: number, name: string, unlockLv: number, column: number, effect: Effect, unlockId = 0, down = false): GuildSkillRow {
  return {
    id, name, unlockLv, unlockId, position: [unlockLv, column], direction: down ? [1] : [],
    consume: [[ItemEnums.GONGHUIKEJI, 10 + 5 * unlockLv]], schedule: 10 * STUDIES_PER_LEVEL * (unlockLv + 1), ...effect,
  }
}

export const rows: Rows<GuildSkillRow> = {
  1: skill(1, '互通有无', 1, LEFT, discount(3), 0, true),
  2: skill(2, '广开山门', 1, MIDDLE, places(2), 0, true),
  3: skill(3, '砺锋', 1, RIGHT, passive(0, '攻击提高8%'), 0, true),
  4: skill(4, '薄利多销', 2, LEFT, discount(3), 1),
  5: skill(5, '精打细算', 2, MIDDLE, thrift(5), 2),
  6: skill(6, '坚壁', 2, RIGHT, passive(1, '受到的伤害减少8%'), 3),
  7: skill(7, '宾至如归', 3, LEFT, thrift(5), 0, true),
  8: skill(8, '四海来归', 3, MIDDLE, places(2), 0, true),
  9: skill(9, '破军', 3, RIGHT, passive(2, '暴击率提高8%'), 0, true),
  10: skill(10, '珍馐百味', 4, LEFT, thrift(10), 7),
  11: skill(11, '富甲一方', 4, MIDDLE, discount(4), 8, true),
  12: skill(12, '诛邪', 4, RIGHT, passive(3, '造成的伤害提高10%'), 9),
  13: skill(13, '万仙来朝', 5, MIDDLE, places(4), 11),
}
