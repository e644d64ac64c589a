/*
 * Writes the skills of monsters as `Skill` values: a plain attack for each role and, for some, a
 * fury with lines of its own. `bite`, `hurl` and `spit` only fix the arguments of `plainAttack`,
 * while `fury` takes its lines ready-made. Each skill has a single level: `power` holds one entry,
 * and `does` ignores the level picker.
 */
import type { Element } from '#assets/art/skills.ts'
import { SkillType } from '#scene/kinds.ts'
import { Do, Look, on, To } from './kit.ts'
import type { Line, Skill, Visual } from './skill.ts'

/** The plain attack of a role; its id is the role's, followed by 001. */
export function plainAttack(role: number, element: Element, ranged: boolean, damage = Do.physical): Skill {
  // Role 2003 gets id 2003001, which leaves room for its fury, 2003011, in the same thousand.
  return {
    id: role * 1000 + 1,
    type: SkillType.Normal,
    name: '普通攻击',
    icon: 'skill_atk',
    power: [0],
    look: ranged ? Look.shot('atk', element) : Look.blow('atk', element),
    // `damage` is the function that makes the effect, not a finished effect. Calling it here with
    // 100 lets `spit` change the kind of damage and keep the amount.
    does: () => [on(To.struck, damage(100))],
  }
}

const bite = (role: number) => plainAttack(role, 'blade', false)
const hurl = (role: number, element: Element) => plainAttack(role, element, true)
const spit = (role: number, element: Element) => plainAttack(role, element, true, Do.magic)

/** What a monster casts with a full energy bar. */
function fury(id: number, name: string, monster: string, look: Visual, ...lines: Line[]): Skill {
  // The lines are built once, together with the list below, and each call of `does` returns that
  // same array. Furies that name the same monster, as the two of "yayu" do, share an icon.
  return { id, type: SkillType.Card, name, icon: `skill_${monster}`, power: [0], look, does: () => lines }
}

/**
 * Ids of furies are written out in full. Most are the role times 1000 plus 11, but 110005999 is
 * not, so an id can't be derived from the role.
 */
export const monsters = [
  bite(2001),
  spit(2002, 'fire'),
  bite(2003),
  fury(2003011, '赤足踏', 'zhuyan', Look.eruption('skill3', 'earth'), on(To.struck, Do.physical(150), Do.knockBack)),
  bite(2004),
  hurl(2005, 'earth'),
  spit(2006, 'shadow'),
  fury(
    2006011,
    '摄魂',
    'aoyin',
    Look.blow('skill2', 'shadow'),
    on(To.strongest, Do.magic(140), Do.lower('atk', 20, 5)),
  ),
  bite(2007),
  hurl(2008, 'arrow'),

  bite(3001),
  fury(3001011, '噬骨', 'yayu', Look.blow('skill1', 'blade'), on(To.struck, Do.physical(180), Do.stun(1.5))),
  fury(110005999, '咆哮', 'yayu', Look.blow('skill3', 'wind'), on(To.enemies, Do.knockBack)),
  bite(3002),
  fury(
    3002011,
    '凿击',
    'zuochi',
    Look.blow('skill2', 'blade'),
    on(To.struck, Do.physical(190), Do.lower('def', 30, 5)),
  ),
  spit(3003, 'water'),
  fury(3003011, '水火齐吐', 'jiuying', Look.fall('skill3', 'fire', To.enemies), on(To.enemies, Do.magic(130), Do.burn)),
  hurl(3004, 'wind'),
  fury(
    3004011,
    '裂羽',
    'dafeng',
    Look.pillar('skill3', 'wind', To.enemies),
    on(To.enemies, Do.physical(120), Do.blowAway),
  ),
  bite(3005),
  fury(3005011, '奔突', 'fengxi', Look.blow('skill2', 'earth'), on(To.struck, Do.physical(210), Do.launch)),
  spit(3006, 'wood'),
  fury(3006011, '吞象', 'xiushe', Look.blow('skill2', 'wood'), on(To.strongest, Do.magic(230), Do.poison)),

  bite(4001),
]
