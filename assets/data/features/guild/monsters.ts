/*
 * Defines the four beasts that a guild fights, each with its might, advice for the player, skills
 * and a passive. A skill pairs a look with effects on chosen targets. The first three passives
 * raise the attack on a count of ticks, while the fourth raises `redPer` for the whole fight.
 * Their order matters: bosses.ts takes them by index, and their ids 55301 to 55304 run alongside
 * those of the fights there. `as const` keeps the list a tuple, so the compiler knows that these
 * four indexes exist.
 */
import { boss, passive, skill } from '../../mainLine/monster.ts'
import { always, Do, Look, on, To, When, when } from '../../skills/kit.ts'

/** The beasts whom a guild fights together. Nobody fells them in the time of a fight: only the damage counts. */
export const guildBosses = [
  boss(55301, 'huodou', '祸斗', {
    race: 'beast',
    occupation: 'warrior',
    element: 'fire',
    might: [60_000, 55],
    tags: ['sweeps'],
    lore: ['食火的黑犬，所到之处必有大火，古人视为不祥。', '它越战越凶，开场就该全力输出。'],
    skills: [skill('吐焰', Look.pillar('skill3', 'fire', To.enemies), on(To.enemies, Do.magic(65), Do.burn))],
    passive: passive('食火', when(When.ticks(6), To.self, Do.raise('atk', 8, 90, 12))),
  }),
  boss(55302, 'feishou', '蜚', {
    race: 'beast',
    occupation: 'guard',
    element: 'wood',
    might: [40_000, 60],
    tags: ['sweeps'],
    lore: ['牛身白首，一目蛇尾，行过之处水枯草死。', '疫气会越积越重，带上能净化的英雄。'],
    skills: [skill('疫行', Look.pillar('skill3', 'wood', To.enemies), on(To.enemies, Do.physical(60), Do.poison))],
    passive: passive('枯败', when(When.ticks(6), To.self, Do.raise('atk', 8, 90, 12))),
  }),
  boss(55303, 'qiangliang', '强良', {
    race: 'god',
    occupation: 'mage',
    element: 'thunder',
    might: [60_000, 60],
    tags: ['sweeps', 'controls'],
    lore: ['虎首人身，口中衔蛇，是北极天柜山上的雷神。', '落雷会震晕最强的英雄，别把输出压在一人身上。'],
    skills: [
      skill('衔蛇', Look.pillar('skill3', 'thunder', To.enemies), on(To.enemies, Do.magic(70))),
      skill('落雷', Look.blow('skill2', 'thunder'), on(To.strongest, Do.magic(130), Do.stun(1))),
    ],
    passive: passive('雷威', when(When.ticks(6), To.self, Do.raise('atk', 8, 90, 12))),
  }),
  boss(55304, 'houwang', '犼', {
    race: 'demon',
    occupation: 'warrior',
    element: 'shadow',
    might: [60_000, 65],
    tags: ['sweeps'],
    lore: ['能与龙相斗、食龙之脑的凶兽，口中喷出幽火。', '它皮坚如铁，破防的技能更为有效。'],
    skills: [
      skill('幽火', Look.pillar('skill3', 'shadow', To.enemies), on(To.enemies, Do.magic(70), Do.burn)),
      skill('裂龙', Look.eruption('skill2', 'shadow'), on(To.struck, Do.physical(180))),
    ],
    passive: passive('铁骨', always(Do.raise('redPer', 10))),
  }),
] as const

/**
 * Spreading gives a plain array, without the tuple's fixed length.
 */
export const monsters = [...guildBosses]
