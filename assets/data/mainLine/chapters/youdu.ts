/*
 * Defines the monsters of the chapter that index.ts puts fifth and places them in its checkpoints.
 * They are plain data: monsterRows.ts derives stats, reach and skill ids from rank and occupation,
 * so only what is a monster's own is written here. The waves refer to the constants themselves,
 * and index.ts gathers the chapter's monsters from those waves by object identity. A monster that
 * is only summoned would be missing there.
 */
import { always, Do, Look, on, To } from '../../skills/kit.ts'
import { at, type Chapter, drop, wave } from '../chapter.ts'
import * as Get from '../loot.ts'
import { boss, elite, minion, passive, skill } from '../monster.ts'

/**
 * The warrior's build leaves a minion's 860 health and 43 attack at level 1 unchanged. The passive
 * gets the id 2041091 and stays out of the skills that cost energy.
 */
const changgui = minion(2041, 'changgui', '伥鬼', {
  race: 'ghost',
  occupation: 'warrior',
  element: 'shadow',
  lore: ['死于虎口的人，反替老虎引路。', '伤人的同时吸取生气。'],
  passive: passive('噬生', always(Do.raise('vampireValuePer', 30))),
})
/**
 * Must stay above tubo, whose summoning skill reads this constant while the module loads. As a
 * guard it has 1161 health (860 × 1.35) but only 32 attack at level 1.
 */
const guizu = minion(2042, 'guizu', '白骨卒', {
  race: 'ghost',
  occupation: 'guard',
  element: 'blade',
  lore: ['战死的兵卒，至今不知仗已打完。', '甲胄虽旧，依然结实。'],
})
const xuanshe = minion(2043, 'xuanshe', '玄蛇', {
  race: 'demon',
  occupation: 'mage',
  element: 'shadow',
  lore: ['幽都之山的黑蛇，以黑水为家。', '从暗处喷出阴气。'],
})
const guhuo = minion(2044, 'guhuo', '姑获鸟', {
  race: 'ghost',
  occupation: 'hunter',
  element: 'wind',
  lore: ['夜飞昼藏，披上羽毛是鸟，脱下便是妇人。', '羽毛像飞刀一样锋利。'],
})

const mamian = elite(2045, 'mamian', '马面', {
  race: 'ghost',
  occupation: 'warrior',
  element: 'blade',
  lore: ['冥府的勾魂使，牛头的老搭档。', '被它的长枪刺中，防御会降低。'],
  skills: [skill('勾魂枪', Look.blow('skill2', 'shadow'), on(To.struck, Do.physical(170), Do.lower('def', 25, 5)))],
})
/**
 * The look and the effect both name To.weakest; if they differed, the fire would be shown on one
 * target and hurt another.
 */
const luocha = elite(2046, 'luocha', '罗刹', {
  race: 'demon',
  occupation: 'mage',
  element: 'fire',
  lore: ['黑身朱发，碧眼如灯，来去迅疾。', '业火总是烧向伤得最重的人。'],
  skills: [skill('业火', Look.fall('skill3', 'fire', To.weakest), on(To.weakest, Do.magic(130), Do.burn))],
})

const guiche = boss(3012, 'guiche', '鬼车', {
  race: 'ghost',
  occupation: 'hunter',
  element: 'shadow',
  lore: ['九头怪鸟，飞过时响声如车轮，专收人的魂魄。', '哀鸣会削弱全队的攻击。'],
  tags: ['sweeps'],
  skills: [
    skill(
      '九首哀鸣',
      Look.pillar('skill3', 'shadow', To.enemies),
      on(To.enemies, Do.magic(100), Do.lower('atk', 15, 4)),
    ),
  ],
})
/**
 * Might turns a boss's 5600 health and 92 attack at level 1 into 5040 and 112. The skills get
 * their ids by position, 3013011 and 3013021.
 */
const tubo = boss(3013, 'tubo', '土伯', {
  race: 'demon',
  occupation: 'warrior',
  element: 'shadow',
  lore: ['幽都的守门神，虎首三目，利角牛身。', '会唤起白骨卒，群攻的英雄正好应付。'],
  might: [90, 122],
  tags: ['summons', 'controls'],
  skills: [
    skill('九约', Look.eruption('skill3', 'shadow'), on(To.struck, Do.physical(180), Do.stun(1))),
    skill('点卯', Look.blow('skill1', 'shadow'), on(To.self, Do.summon(guizu, 1, 10))),
  ],
})

/**
 * Position gives the checkpoints the ids 501 to 510, and rows.ts throws unless there are exactly
 * ten. Reordering them changes what a task such as pass(506) asks for. Hero levels are spread
 * evenly and rounded: the fifth lies 4/9 of the way from 36 to 42, at 38.67, so 39, and its
 * monsters stand at 43.
 */
export const youdu: Chapter = {
  name: '幽都长夜',
  levels: [36, 42],
  checkpoints: [
    at(
      '鬼门关',
      '大桃树东北的枝杈间开着一道门。守门的神不见了，群鬼正往外涌。',
      [wave(changgui, changgui, xuanshe), wave(guizu, changgui, xuanshe, guhuo)],
      { prize: Get.soul(3) },
    ),
    at(
      '黄泉路',
      '路上有人热心地替你指路。别信他，他的脚没有沾地。',
      [wave(changgui, changgui, guhuo), drop(guizu, changgui, changgui, xuanshe)],
      { prize: Get.wishCharms(5) },
    ),
    at(
      '彼岸花海',
      '红花一直开到天边。马面横枪拦路，名册上却找不到你们的名字。',
      [wave(guizu, xuanshe, guhuo), wave(mamian, changgui, xuanshe)],
      { prize: Get.soul(4), chest: [Get.soulCrystals(400), Get.fragmentChests(4), Get.gear('purple', 'boots')] },
    ),
    at(
      '忘川',
      '河水浑黑，玄蛇在水下成群游动。千万别沾上一滴，否则连来意也会忘掉。',
      [wave(guizu, xuanshe, xuanshe), wave(guizu, changgui, xuanshe, guhuo)],
      { prize: Get.strengthPills(10) },
    ),
    at(
      '奈何桥',
      '桥上空无一人，头顶却响起隆隆的车轮声。过桥的魂魄都被鬼车叼走了。',
      [wave(changgui, guizu, guhuo), wave(guiche)],
      { prize: Get.healthPills(10) },
    ),
    at(
      '枉死城',
      '城头的白骨卒还在操练。炉中的天火千年未熄，正好用来炼宝。',
      [wave(guizu, guizu, guhuo), wave(guizu, changgui, changgui, xuanshe)],
      { prize: Get.jadeEssence(500), chest: [Get.fortuneFruit(15), Get.treasureMaps(5), Get.fragmentChests(2)] },
    ),
    at(
      '业火狱',
      '牢门全被打开了。罗刹守着空荡荡的火狱，把怒气撒在来人身上。',
      [wave(changgui, xuanshe, guhuo), wave(guizu, changgui, luocha)],
      { prize: Get.redOrnament(3) },
    ),
    at(
      '孽镜台',
      '镜中映出一个赤发蛇身的巨影，它挣断锁链，头也不回地向天上去了。',
      [wave(guizu, changgui, guhuo), drop(mamian, xuanshe, guhuo)],
      { prize: Get.fortuneFruit(15) },
    ),
    at(
      '森罗殿',
      '殿上无人断案，生死簿散落一地。两个鬼将都怕担罪责，只想灭口。',
      [wave(changgui, guizu, xuanshe), wave(mamian, luocha)],
      { prize: Get.destinyStones(150) },
    ),
    at(
      '幽都之底',
      '土伯守着一座空牢，不肯承认犯人已经逃走。那犯人的名字，叫作共工。',
      [wave(guizu, changgui, xuanshe), wave(tubo)],
      { prize: Get.gear('purple', 'charm'), chest: [Get.summons(10), Get.soul(5), Get.invitations()] },
    ),
  ],
}
