/*
 * Builds the guardians of the daily dungeons, each with one active skill whose look and effects
 * are put together from the skill kit. `keepers` gives them by name, so a dungeon can pick its
 * own, and `monsters` gives the same objects as a plain list. Fighting level is not set here. The
 * second lore line hints at how the fight goes, so it has to change along with the skill: the
 * forge spirit's passive raises its attack below 30 health, and its lore urges a quick fight.
 */
import { boss, type Monster, passive, skill } from '../../mainLine/monster.ts'
import { Do, Look, on, To, When, when } from '../../skills/kit.ts'

/** Each daily dungeon has its keeper. They are weaker than a chapter's bosses, as they guard every stage. */
export const keepers = {
  pixiu: boss(57001, 'pixiu', '貔貅', {
    race: 'beast',
    occupation: 'guard',
    element: 'light',
    lore: ['以金银为食，只进不出。', '皮糙肉厚，法术更容易伤到它。'],
    might: [60, 85],
    skills: [
      skill('吞金', Look.eruption('skill3', 'light'), on(To.struck, Do.physical(150)), on(To.self, Do.shield(8))),
    ],
  }),
  danzhuo: boss(57002, 'danzhuo', '丹雀', {
    race: 'beast',
    occupation: 'mage',
    element: 'fire',
    lore: ['衔九穗禾而飞，守着谷中的丹炉。', '会降下丹火，灼烧全队。'],
    might: [80, 65],
    skills: [skill('丹火', Look.fall('skill3', 'fire', To.enemies), on(To.enemies, Do.magic(70), Do.burn))],
  }),
  leizeshen: boss(57003, 'leizeshen', '雷泽神', {
    race: 'beast',
    occupation: 'warrior',
    element: 'thunder',
    lore: ['龙身而人头，鼓其腹则雷。', '落雷会使最前面的英雄眩晕。'],
    might: [75, 75],
    skills: [skill('鼓腹', Look.pillar('skill2', 'thunder', To.nearest), on(To.nearest, Do.magic(160), Do.stun(1)))],
  }),
  baigujing: boss(57004, 'baigujing', '白骨夫人', {
    race: 'demon',
    occupation: 'mage',
    element: 'shadow',
    lore: ['万妖埋骨之处，一点怨气成了精。', '专挑最虚弱的英雄下毒。'],
    might: [80, 68],
    skills: [skill('摄魄', Look.pillar('skill2', 'shadow', To.weakest), on(To.weakest, Do.magic(140), Do.poison))],
  }),
  jianling: boss(57005, 'jianling', '铸剑炉灵', {
    race: 'demon',
    occupation: 'warrior',
    element: 'fire',
    lore: ['炉火千年不熄，铁水里生出了魂。', '重伤之后炉火更旺，宜速战速决。'],
    might: [75, 72],
    skills: [skill('锻击', Look.eruption('skill3', 'fire'), on(To.struck, Do.physical(170), Do.knockBack))],
    passive: passive('回炉', when(When.healthBelow(30), To.self, Do.raise('atk', 25, 10))),
  }),
}

/**
 * Named keys keep the order they are written in, so the list runs from 57001 to 57005.
 */
export const monsters: Monster[] = Object.values(keepers)
