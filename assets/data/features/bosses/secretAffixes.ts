/*
 * Builds the bosses' passive affixes from one table. Each entry yields both the skill that takes
 * effect in the fight and the glossary row that describes it, so name, icon and skill id agree.
 */
import type { SecretareaGlossaryRow } from '#db/SecretareaGlossaryDB.ts'
import { SkillType } from '#scene/kinds.ts'
import { always, Do } from '../../skills/kit.ts'
import type { Line, Skill } from '../../skills/skill.ts'

// Affixes make the bosses of the secret area harder.

const ICON = 'skill_boss_'

const affix = (id: number, name: string, desc: string, line: Line) => ({
  desc,
  skill: {
    id,
    type: SkillType.Passive,
    name,
    icon: `${ICON}${id}`,
    power: [0],
    does: () => [line],
  } satisfies Skill,
})

/**
 * Where a text gives a percentage, it is typed apart from the effect's number, so change both
 * together.
 */
const affixes = [
  affix(5310101, '狂怒', '首领的攻击力提高30%。', always(Do.raise('atk', 30))),
  affix(5310201, '坚甲', '首领的防御提高40%。', always(Do.raise('def', 40))),
  affix(5310301, '厚土', '首领受到的伤害降低20%。', always(Do.raise('redPer', 20))),
  affix(5310401, '疾影', '首领的闪避率提高12%。', always(Do.raise('dodge', 12))),
  affix(5310501, '嗜血', '首领造成伤害时恢复生命。', always(Do.raise('vampireValuePer', 15))),
  affix(5310601, '锐目', '首领的暴击率提高20%。', always(Do.raise('crit', 20))),
]

export const affixSkills: Skill[] = affixes.map(({ skill }) => skill)

/**
 * ID follows the position: an affix inserted in the middle renumbers the later rows, while skill
 * ids stay.
 */
export const affixRows: SecretareaGlossaryRow[] = affixes.map(({ desc, skill }, index) => ({
  ID: index + 1,
  name: skill.name,
  desc,
  icon: skill.icon,
  skillid: [],
  skillid1: [skill.id],
}))
