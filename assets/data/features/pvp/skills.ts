/*
 * Makes one passive skill for each weekly race bonus. The bonus list is the single source:
 * `skills` maps over it, and `bonusSkillId` turns a bonus id into its skill's id, so the skill of
 * a known bonus can be found without a search.
 */
import { SkillType } from '#scene/kinds.ts'
import { PassiveKind } from '#scene/passives/kinds.ts'
import { Race } from '../../heroes/hero.ts'
import { Do, To } from '../../skills/kit.ts'
import type { Skill } from '../../skills/skill.ts'

/** The competition's bonus of a week: a captain of this race strengthens the heroes of his own race. */
export const raceBonuses = [
  { id: 1, race: Race.god, people: '神族', name: '天威浩荡', effect: Do.raise('atk', 25) },
  { id: 2, race: Race.man, people: '人族', name: '同袍同泽', effect: Do.raise('redPer', 20) },
  { id: 3, race: Race.beast, people: '妖族', name: '万兽奔腾', effect: Do.raise('crit', 20) },
  { id: 4, race: Race.ghost, people: '鬼族', name: '幽冥夜行', effect: Do.raise('vampireValuePer', 15) },
  { id: 5, race: Race.demon, people: '魔族', name: '魔焰滔天', effect: Do.raise('damagePer', 20) },
]

/**
 * With the step of 100, bonus 1 gets 5,400,101 and bonus 5 gets 5,400,501.
 */
const FIRST_SKILL = 5_400_001
const SKILL_STEP = 100

export const bonusSkillId = (bonus: number) => FIRST_SKILL + SKILL_STEP * bonus

export const skills: Skill[] = raceBonuses.map(({ id, race, people, name, effect }) => ({
  id: bonusSkillId(id),
  type: SkillType.Passive,
  name,
  icon: `skill_contest_${id}`,
  power: [0],
  // The same race fills both parameters of the trigger, which ties the captain's race to that of
  // the heroes who gain.
  does: () => [
    {
      trigger: {
        row: { triggerConType: PassiveKind.CaptainRace, par: [race, race] },
        words: `由${people}英雄担任队长时，队中的${people}英雄`,
      },
      target: To.self,
      effects: [effect],
    },
  ],
}))
