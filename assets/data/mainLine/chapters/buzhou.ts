/*
 * Builds the monsters for heroes of levels 43 to 50 and arranges them in ten checkpoints of two
 * waves. The monsters are constants made before the chapter, because its waves hold the objects
 * themselves, and naming one twice in a wave puts two of it into the fight. A skill joins a look
 * to `on` parts, each with its own target, while a passive ties effects to `always` or to a
 * condition. Only the chapter is exported.
 */
import { always, Do, Look, on, To, When, when } from '../../skills/kit.ts'
import { at, type Chapter, drop, wave } from '../chapter.ts'
import * as Get from '../loot.ts'
import { boss, elite, minion, passive, skill } from '../monster.ts'

const tiangou = minion(2051, 'tiangou', '天狗', {
  race: 'beast',
  occupation: 'warrior',
  element: 'blade',
  lore: ['状如狸而白首，本能抵御凶邪。', '扑咬又快又狠。'],
})
/**
 * The frequent blocking that the lore promises comes from the passive alone. `always` ties it to
 * no condition, so it doesn't wait for a skill or a health threshold.
 */
const tianbing = minion(2052, 'tianbing', '迷心天兵', {
  race: 'god',
  occupation: 'guard',
  element: 'light',
  lore: ['把守天门的兵将，被黑气迷了心窍。', '金甲护身，常能格挡。'],
  passive: passive('金甲', always(Do.raise('block', 20))),
})
const leishi = minion(2053, 'leishi', '雷部力士', {
  race: 'god',
  occupation: 'mage',
  element: 'thunder',
  lore: ['鸟喙肉翅，手执雷锤，替雷神行令。', '从远处掷出雷光。'],
})
const tengshe = minion(2054, 'tengshe', '螣蛇', {
  race: 'god',
  occupation: 'hunter',
  element: 'wind',
  lore: ['没有脚，却能乘着云雾飞行。', '吐出的云气利如刀刃。'],
})

/**
 * One skill with two targets: the struck hero takes the damage, while `steadfast` goes to the
 * monster itself. Merging the two `on` parts would hand both effects to the same side.
 */
const taowu = elite(2055, 'taowu', '梼杌', {
  race: 'demon',
  occupation: 'warrior',
  element: 'earth',
  lore: ['人面虎足，长毛獠牙，顽固得不可教训。', '发起性子来，不受任何控制。'],
  skills: [skill('冥顽', Look.blow('skill2', 'earth'), on(To.struck, Do.physical(180)), on(To.self, Do.steadfast(4)))],
})
/**
 * The target is written twice, once for the pillar and once for the effects. Change both together,
 * or the pillar and the silence would go to different heroes.
 */
const hundun = elite(2056, 'hundun', '混沌', {
  race: 'demon',
  occupation: 'mage',
  element: 'charm',
  lore: ['形如黄囊，生着翅膀，没有面目，却懂得歌舞。', '它一起舞，英雄便使不出技能。'],
  tags: ['controls'],
  skills: [skill('无面之舞', Look.pillar('skill3', 'charm', To.nearest), on(To.nearest, Do.magic(150), Do.silence(2)))],
})

/**
 * Picks the weakest hero instead of the one struck, and the lore warns the player of it, so a new
 * target needs a new text as well.
 */
const qiongqi = boss(3014, 'qiongqi', '穷奇', {
  race: 'demon',
  occupation: 'warrior',
  element: 'wind',
  lore: ['生着翅膀的猛虎，专帮恶人欺负好人。', '总是扑向生命最低的英雄。'],
  skills: [skill('欺善', Look.fall('skill3', 'wind', To.weakest), on(To.weakest, Do.physical(190)))],
})
/**
 * Two things make a long fight harder, as the lore says: the skill also heals its user, and the
 * passive raises `atk` on a recurring tick instead of at a health threshold.
 */
const taotie = boss(3015, 'taotie', '饕餮', {
  race: 'demon',
  occupation: 'guard',
  element: 'shadow',
  lore: ['一张大口，永远吃不饱。', '每吞一口都会恢复生命，越拖越难打。'],
  might: [60, 100],
  skills: [skill('吞天', Look.blow('skill2', 'shadow'), on(To.struck, Do.physical(220)), on(To.self, Do.recover(4)))],
  passive: passive('贪得无厌', when(When.ticks(5), To.self, Do.raise('atk', 6, 60, 6))),
})
/**
 * The first skill reaches all heroes, the second only the struck one. The passive waits for health
 * below 30 and then gives growth and haste together, both with 12 as their last number so that
 * they match.
 */
const gonggong = boss(3016, 'gonggong', '共工', {
  race: 'god',
  occupation: 'warrior',
  element: 'water',
  lore: ['赤发蛇身的水神，曾一怒撞断天柱。', '洪水席卷全队；生命将尽时会拼死一搏。'],
  might: [100, 97],
  tags: ['sweeps', 'controls'],
  skills: [
    skill('洪水滔天', Look.pillar('skill3', 'water', To.enemies), on(To.enemies, Do.magic(110), Do.knockBack)),
    skill('怒触不周', Look.eruption('skill3', 'earth'), on(To.struck, Do.physical(200), Do.launch)),
  ],
  passive: passive('不屈', when(When.healthBelow(30), To.self, Do.grow(15, 12), Do.haste(25, 12))),
})

/**
 * Minions fill each first wave. The bosses stand alone in the second wave of checkpoints three,
 * six and ten, which are also those with a chest. The two elites are met apart in the fourth and
 * fifth before they share a wave in the ninth. `drop` replaces `wave` in the second and seventh,
 * where the second group falls from the sky.
 */
export const buzhou: Chapter = {
  name: '天倾不周',
  levels: [43, 50],
  checkpoints: [
    at(
      '建木天梯',
      '沿着建木一路向上，云层里落下的不是雨，是天兵的断戟。',
      [wave(tiangou, tiangou, tengshe), wave(tianbing, tiangou, leishi, tengshe)],
      { prize: Get.essence(50) },
    ),
    at(
      '南天门',
      '天门洞开，守将的眼里全是黑气。门边的铸兵炉还没有熄。',
      [wave(tianbing, tianbing, leishi), drop(tianbing, tiangou, leishi, tengshe)],
      { prize: Get.forgeCoins(600) },
    ),
    at(
      '斩仙台',
      '共工放出了四凶替他断后。头一个扑下来的，是生着翅膀的穷奇。',
      [wave(tianbing, tiangou, tengshe), wave(qiongqi)],
      { prize: Get.artifactCrystals(10), chest: [Get.soul(6), Get.fragmentChests(3), Get.gear('purple', 'pendant')] },
    ),
    at(
      '雷池',
      '雷部乱了号令，霹雳四处乱落。梼杌泡在池中，赶也赶不走。',
      [wave(tiangou, leishi, leishi), wave(taowu, tianbing, leishi)],
      { prize: Get.scrollPages(120) },
    ),
    at(
      '瑶池',
      '仙乐还在响，起舞的却是一团没有面目的东西。',
      [wave(tianbing, tiangou, tengshe), wave(tianbing, tiangou, hundun)],
      { prize: Get.springWater(30) },
    ),
    at('天仓', '饕餮吃光了天仓的存粮，正在啃最后一根房梁。', [wave(tiangou, tianbing, leishi), wave(taotie)], {
      prize: Get.gear('orange', 'robe', 1),
      chest: [Get.wishCharms(10), Get.fragmentChests(3), Get.hourglasses()],
    }),
    at(
      '银河决口',
      '天河冲破了堤岸，星辰随着洪水滚向西北。',
      [wave(tiangou, tengshe, tengshe), drop(tianbing, tiangou, tiangou, leishi)],
      { prize: Get.treasureMaps(10) },
    ),
    at(
      '坠星原',
      '天空已经倾斜，女娲补过的地方又裂开了缝。',
      [wave(tianbing, leishi, tengshe), wave(taowu, tiangou, tengshe)],
      { prize: Get.soulCrystals(800) },
    ),
    at(
      '天柱残基',
      '剩下的两凶并肩守在山脚。山顶传来一声又一声沉闷的撞击。',
      [wave(tianbing, tiangou, leishi), wave(taowu, hundun)],
      { prize: Get.gear('orange', 'crown', 1) },
    ),
    at(
      '不周山',
      '千年的怨气化作黑雾，共工要把天再撞塌一回。四海的安宁，就看这一战。',
      [wave(tianbing, tiangou, leishi), wave(gonggong)],
      { prize: Get.gear('orange', 'sword', 1), chest: [Get.summons(20), Get.jade(1000), Get.invitations()] },
    ),
  ],
}
