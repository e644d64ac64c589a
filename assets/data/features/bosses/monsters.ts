/*
 * Defines every monster of the four boss modes: who they are, how strong, and what they do in a
 * fight. Levels are missing on purpose of reuse: the stage builders pair a monster with a level
 * when they make a wave, so one labyrinth boss serves twelve difficulties. Those builders also go
 * by position. The index in `labyrinthBosses` becomes the part, and the index in `realmBosses`
 * becomes the copy id, which also picks pictures and figure scale. Add or reorder entries with
 * that in mind. The secret area's bosses share one template, `keeper`, and `monsters` finally
 * gathers all groups into one flat list.
 */
import { boss, elite, type Monster, passive, skill } from '../../mainLine/monster.ts'
import { always, Do, Look, on, To, When, when } from '../../skills/kit.ts'

/** The souls of the four fiends, one in each part of the labyrinth. */
export const labyrinthBosses = [
  boss(53001, 'hundunhun', '混沌凶魂', {
    race: 'demon',
    occupation: 'mage',
    element: 'charm',
    might: [150, 80],
    tags: ['sweeps', 'controls'],
    lore: ['没有七窍的凶魂，在迷宫最深处独自歌舞。', '歌声会封住技能，带上能解除控制的英雄。'],
    skills: [
      skill('迷乱之歌', Look.pillar('skill3', 'charm', To.enemies), on(To.enemies, Do.magic(80))),
      skill('封窍', Look.fall('skill2', 'charm', To.nearest), on(To.nearest, Do.magic(150), Do.silence(2))),
    ],
    passive: passive('浑然一体', always(Do.raise('redPer', 10))),
  }),
  boss(53002, 'taowuhun', '梼杌凶魂', {
    race: 'demon',
    occupation: 'warrior',
    element: 'earth',
    might: [125, 85],
    tags: ['controls'],
    lore: ['顽石般的凶魂，撞塌了迷宫里一半的墙。', '专打前排，需要一位结实的护卫。'],
    skills: [
      skill('横冲', Look.blow('skill2', 'earth'), on(To.struck, Do.physical(190), Do.knockBack)),
      skill('地裂', Look.eruption('skill3', 'earth'), on(To.struck, Do.physical(160), Do.launch)),
    ],
    passive: passive('冥顽不灵', when(When.hitsTaken(20), To.self, Do.shield(3))),
  }),
  boss(53003, 'taotiehun', '饕餮凶魂', {
    race: 'demon',
    occupation: 'guard',
    element: 'shadow',
    might: [80, 105],
    lore: ['只剩一张嘴的凶魂，连回声也吞得下。', '皮糙肉厚又会回血，用法术伤害速战速决。'],
    skills: [skill('鲸吞', Look.blow('skill2', 'shadow'), on(To.struck, Do.physical(210)), on(To.self, Do.recover(2)))],
    passive: passive('饥火', when(When.ticks(6), To.self, Do.raise('atk', 5, 60, 8))),
  }),
  boss(53004, 'qiongqihun', '穷奇凶魂', {
    race: 'demon',
    occupation: 'warrior',
    element: 'wind',
    might: [120, 85],
    tags: ['sweeps'],
    lore: ['盘旋在迷宫上空的凶魂，专挑落单的人下手。', '总是扑向生命最低的英雄，治疗不能断。'],
    skills: [
      skill('掠食', Look.fall('skill3', 'wind', To.weakest), on(To.weakest, Do.physical(170))),
      skill('罡风', Look.pillar('skill2', 'wind', To.enemies), on(To.enemies, Do.physical(75))),
    ],
    passive: passive('凶性', when(When.healthBelow(40), To.self, Do.haste(25, 15))),
  }),
] as const

/** The beasts of the secret realm, one for each term. Two teams fight them at once. */
export const realmBosses = [
  boss(53011, 'bifangniao', '毕方', {
    race: 'beast',
    occupation: 'mage',
    element: 'fire',
    might: [560, 85],
    tags: ['sweeps'],
    lore: ['独足的青鹤，它落在哪里，哪里就起怪火。', '火焰每次灼烧三人，两支队伍都要带治疗。'],
    skills: [skill('讹火', Look.blow('skill3', 'fire'), on(To.threeAtRandom, Do.magic(110), Do.burn))],
    passive: passive('燎原', when(When.ticks(8), To.self, Do.raise('atk', 8, 90, 10))),
  }),
  boss(53012, 'leikui', '雷夔', {
    race: 'beast',
    occupation: 'warrior',
    element: 'thunder',
    might: [450, 90],
    tags: ['sweeps', 'controls'],
    lore: ['苍身无角，吼声如雷，出入必有风雨。', '雷鸣会震晕英雄，趁间隙全力输出。'],
    skills: [
      skill('雷鸣', Look.blow('skill3', 'thunder'), on(To.threeAtRandom, Do.magic(100), Do.stun(1))),
      skill('践踏', Look.eruption('skill2', 'thunder'), on(To.struck, Do.physical(170))),
    ],
    passive: passive('蓄雷', when(When.ticks(8), To.self, Do.raise('atk', 8, 90, 10))),
  }),
  boss(53013, 'bashe', '修蛇', {
    race: 'beast',
    occupation: 'hunter',
    element: 'wood',
    might: [560, 85],
    tags: ['sweeps'],
    lore: ['吞下大象的巨蛇，三年才吐出骨头。', '毒雾会越积越厚，净化能救命。'],
    skills: [skill('瘴雾', Look.pillar('skill3', 'wood', To.enemies), on(To.enemies, Do.physical(55), Do.poison))],
    passive: passive('蜕皮', when(When.healthBelow(50), To.self, Do.shield(5))),
  }),
  boss(53014, 'zhujian', '诸犍', {
    race: 'beast',
    occupation: 'guard',
    element: 'ice',
    might: [300, 105],
    tags: ['controls'],
    lore: ['人面豹身，衔着自己的长尾踏雪而行。', '冰甲难破，法术伤害更为有效。'],
    skills: [skill('霜尾', Look.eruption('skill3', 'ice'), on(To.struck, Do.physical(170), Do.slow(30, 4)))],
    passive: passive('冰甲', always(Do.raise('block', 15))),
  }),
] as const

/** He is drawn ahead of his place, so whoever fights hand to hand has to stop far before it. */
const WORLD_BOSS_WIDTH = 900

/** Nobody can fell them in the time of a fight: only the damage counts. */
export const worldBosses = [
  boss(53021, 'xiangliu', '相柳', {
    race: 'demon',
    occupation: 'mage',
    element: 'water',
    might: [200_000, 50],
    giantWidth: WORLD_BOSS_WIDTH,
    tags: ['sweeps'],
    lore: ['九首蛇身，所过之处尽成毒泽。', '它的攻击会越来越猛，活得越久，伤害越高。'],
    skills: [skill('毒泽', Look.pillar('skill3', 'water', To.enemies), on(To.enemies, Do.magic(70), Do.poison))],
    passive: passive('九首齐怒', when(When.ticks(5), To.self, Do.raise('atk', 10, 90, 12))),
  }),
  boss(53022, 'xiangliuzhen', '相柳真身', {
    race: 'demon',
    occupation: 'mage',
    element: 'shadow',
    might: [200_000, 60],
    giantWidth: WORLD_BOSS_WIDTH,
    tags: ['sweeps', 'controls'],
    lore: ['斩落的头颅化作黑云，相柳现出了真身。', '两支队伍轮番上阵，伤害合并计算。'],
    skills: [
      skill('腥风', Look.pillar('skill3', 'shadow', To.enemies), on(To.enemies, Do.magic(75), Do.poison)),
      skill('绞杀', Look.blow('skill2', 'shadow'), on(To.strongest, Do.magic(140), Do.stun(1))),
    ],
    passive: passive('九首齐怒', when(When.ticks(5), To.self, Do.raise('atk', 10, 90, 12))),
  }),
] as const

/**
 * The three traits in which the secret area's keepers differ besides id, names and words. Taken
 * from Monster, they accept exactly the values a monster accepts, so a new race or element needs
 * no change here.
 */
type Keeper = Pick<Monster, 'race' | 'occupation' | 'element'>

/** A keeper of the secret area strikes those before him, or from afar all at once. */
function keeper(id: number, key: string, name: string, traits: Keeper, blow: string, tale: string): Monster {
  // The element is used twice: it stays in the traits of the monster and also colours its skill,
  // so the two cannot drift apart. Occupation alone decides which of the two templates follows.
  const { occupation, element } = traits
  // Mages get the sweeping template; any other occupation, a guard or a hunter as well, would fall
  // through to the single strike below. In the list each pair holds a warrior first and a mage
  // second, both of one race, so the two who share a type fight differently.
  if (occupation === 'mage') {
    // The target is given twice, once for where the pillars are drawn and once for who is hurt.
    // Change both together, or the picture no longer matches the damage. The figure of 90 is far
    // below the 200 of the strike because it lands on each enemy: against three it already comes
    // to 270, against two only to 180.
    const sweep = skill(blow, Look.pillar('skill3', element, To.enemies), on(To.enemies, Do.magic(90)))
    // The traits are spread first, and the fields after them hold what this template fixes. The
    // tag and the second lore line both describe the sweep, so they belong to this branch and have
    // to follow any change of the skill. The teller's own `tale` comes first in the lore.
    return boss(id, key, name, {
      ...traits,
      might: [140, 80],
      tags: ['sweeps'],
      lore: [tale, '法术会波及全队。'],
      skills: [sweep],
    })
  }
  // An eruption takes no target of its own here; the damage goes to whoever is struck. For 53037,
  // a warrior of fire, this gives a fiery eruption with 200 physical damage, where its partner
  // 53038, a mage of water, sweeps everyone with 90 magic damage.
  const strike = skill(blow, Look.eruption('skill3', element), on(To.struck, Do.physical(200)))
  // No tags here, as this keeper neither sweeps nor controls. Its `might` differs from the mage's
  // as well, so balancing the secret area means looking at both branches.
  return boss(id, key, name, { ...traits, might: [115, 85], lore: [tale, '重击专打前排。'], skills: [strike] })
}

/** For each type of the secret area, the two who take turns in guarding it. */
export const secretAreaBosses = [
  [
    keeper(
      53031,
      'mijingshanjun',
      '山君',
      { race: 'beast', occupation: 'warrior', element: 'wind' },
      '虎啸',
      '修行千年的白虎，百兽都听它号令。',
    ),
    keeper(
      53032,
      'qingluan',
      '青鸾',
      { race: 'beast', occupation: 'mage', element: 'wood' },
      '鸾鸣',
      '对着镜子起舞，至死不肯停下。',
    ),
  ],
  [
    keeper(
      53033,
      'guzhanjiang',
      '古战将',
      { race: 'man', occupation: 'warrior', element: 'blade' },
      '破阵',
      '仗早已打完，他还守着军令。',
    ),
    keeper(
      53034,
      'dawu',
      '大巫',
      { race: 'man', occupation: 'mage', element: 'fire' },
      '焚祭',
      '灵山十巫之一，迷失在自己的祭火里。',
    ),
  ],
  [
    keeper(
      53035,
      'guiwang',
      '鬼王',
      { race: 'ghost', occupation: 'warrior', element: 'shadow' },
      '断魂',
      '不肯过桥的亡魂都投在他帐下。',
    ),
    keeper(
      53036,
      'mingfeng',
      '冥凤',
      { race: 'ghost', occupation: 'mage', element: 'ice' },
      '幽焰',
      '没能浴火重生的凤凰，火焰是冷的。',
    ),
  ],
  [
    keeper(
      53037,
      'yanmo',
      '炎魔',
      { race: 'demon', occupation: 'warrior', element: 'fire' },
      '熔岩',
      '从地火里爬出来，每一步都烧穿岩石。',
    ),
    keeper(
      53038,
      'mojiao',
      '魔蛟',
      { race: 'demon', occupation: 'mage', element: 'water' },
      '黑潮',
      '渡劫不成的蛟，恨透了天上的雷。',
    ),
  ],
  [
    keeper(
      53039,
      'mijingjuling',
      '巨灵',
      { race: 'god', occupation: 'warrior', element: 'earth' },
      '开山',
      '一掌劈开华山的天将，奉命在此把门。',
    ),
    keeper(
      53040,
      'yinglong',
      '应龙残影',
      { race: 'god', occupation: 'mage', element: 'thunder' },
      '天雷',
      '应龙回不了天，只留下一道影子。',
    ),
  ],
] as const

/** With luck it turns up after a keeper of the secret area has fallen. */
export const hoarder = boss(53041, 'mijingpixiu', '貔貅', {
  race: 'beast',
  occupation: 'warrior',
  element: 'light',
  might: [60, 30],
  lore: ['只进不出的瑞兽，肚子里全是宝贝。', '每打掉一管血，它就吐出一些宝物。'],
})

/** They stand before the fiends on the deeper floors of the labyrinth. */
export const mazeGuard = elite(53051, 'migongwei', '迷宫石卫', {
  race: 'demon',
  occupation: 'warrior',
  element: 'earth',
  might: [55, 65],
  lore: ['迷宫的墙里长出来的石人。', '挡在凶魂之前，只为拖延时间。'],
})

/**
 * A new group has to be added here too, since exporting it alone does not put it in this list. The
 * secret area's bosses are nested in pairs by type and need `flat`, while the other groups are
 * plain lists and the last two are single monsters. Each appears once, however many stages use it:
 * 4 + 4 + 2 + 10 + 2 makes 22.
 */
export const monsters: Monster[] = [
  ...labyrinthBosses,
  ...realmBosses,
  ...worldBosses,
  ...secretAreaBosses.flat(),
  hoarder,
  mazeGuard,
]
