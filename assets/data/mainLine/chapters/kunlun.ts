/*
 * Builds the monsters of the snow mountains and places them in ten checkpoints for levels 28 to
 * 35. The helpers return plain building blocks: a look, a target and effects make a skill,
 * monsters make a wave, and waves with loot make a checkpoint. The monsters come first because the
 * chapter reads them while the module loads. Their order inside a wave is the order in which they
 * walk in.
 */
import { always, Do, Look, on, To } from '../../skills/kit.ts'
import { at, type Chapter, drop, wave } from '../chapter.ts'
import * as Get from '../loot.ts'
import { boss, elite, minion, passive, skill } from '../monster.ts'

/**
 * Its id lies outside the run of the other minions here, so an id doesn't tell the chapter. A free
 * number has to be looked for among all chapters.
 */
const tulou = minion(2007, 'tulou', '土蝼', {
  race: 'beast',
  occupation: 'guard',
  element: 'blade',
  lore: ['似羊而四角，却不吃草。', '皮厚，不易击倒。'],
})
/**
 * The dodge is permanent through `always`, so this minion is as hard to hit at the start of a
 * fight as at its end.
 */
const mengji = minion(2031, 'mengji', '孟极', {
  race: 'beast',
  occupation: 'warrior',
  element: 'ice',
  lore: ['白身花额的豹子，最善于埋伏。', '身手敏捷，常能躲开攻击。'],
  passive: passive('善伏', always(Do.raise('dodge', 12))),
})
const songsi = minion(2032, 'songsi', '竦斯', {
  race: 'beast',
  occupation: 'hunter',
  element: 'ice',
  lore: ['状如雌雉而人面，见人便跳。', '扇动翅膀，射出冰凌。'],
})
/**
 * A healer by occupation, yet its skill restores nothing: it wards all allies at once, before
 * damage is done. It is listed last in its waves.
 */
const ershu = minion(2033, 'ershu', '耳鼠', {
  race: 'beast',
  occupation: 'healer',
  element: 'light',
  lore: ['兔首鼠身，能用尾巴飞行，可御百毒。', '会给同伴加上护盾。'],
  skills: [skill('御毒', Look.blow('skill2', 'light'), on(To.allies, Do.ward(120)))],
})

/**
 * Damage and launch share one target, the hero struck by the blow.
 */
const zhuhuai = elite(2034, 'zhuhuai', '诸怀', {
  race: 'demon',
  occupation: 'guard',
  element: 'earth',
  lore: ['状如牛而四角，人目猪耳，鸣声似雁。', '低头一顶，能把人挑上半空。'],
  might: [90, 90],
  tags: ['controls'],
  skills: [skill('四角挑', Look.blow('skill2', 'earth'), on(To.struck, Do.physical(190), Do.launch))],
})
/**
 * Aims past the front at the farthest hero. The pillar names the same target as the damage, and
 * the two have to stay equal.
 */
const yingzhao = elite(2035, 'yingzhao', '英招', {
  race: 'god',
  occupation: 'hunter',
  element: 'wind',
  lore: ['马身人面，虎纹鸟翼，替天帝看管花园。', '罡风专挑最远处的英雄。'],
  skills: [skill('巡天', Look.pillar('skill3', 'wind', To.farthest), on(To.farthest, Do.physical(170)))],
})

/**
 * The two skills have opposite aims: one hurts and pushes back the struck hero, the other only
 * shields the boss and does no damage. That is the rhythm of shield and attack that the lore
 * describes.
 */
const luwu = boss(3010, 'luwu', '陆吾', {
  race: 'god',
  occupation: 'warrior',
  element: 'blade',
  lore: ['虎身九尾，人面虎爪，掌管昆仑与天之九部。', '会结起护盾，趁间隙猛攻。'],
  might: [80, 115],
  skills: [
    skill('虎爪', Look.eruption('skill3', 'ice'), on(To.struck, Do.physical(190), Do.knockBack)),
    skill('镇山', Look.blow('skill1', 'light'), on(To.self, Do.shield(10))),
  ],
})
/**
 * Winter and summer are two skills against the whole team. Ice does 100 and slows, fire does 90
 * and burns, so the weaker hit is the one that leaves a burn.
 */
const zhulong = boss(3011, 'zhulong', '烛龙', {
  race: 'god',
  occupation: 'mage',
  element: 'fire',
  lore: ['赤身千里，睁眼为昼，闭眼为夜，吹气为冬，呼气为夏。', '寒冬与酷暑交替降临全队。'],
  might: [110, 72],
  tags: ['sweeps', 'controls'],
  skills: [
    skill('吹为冬', Look.fall('skill3', 'ice', To.enemies), on(To.enemies, Do.magic(100), Do.slow(35, 4))),
    skill('呼为夏', Look.pillar('skill3', 'fire', To.enemies), on(To.enemies, Do.magic(90), Do.burn)),
  ],
})

/**
 * Chests don't mark the bosses here: they lie at checkpoints three, six and ten, while the bosses
 * wait in the fifth and the tenth. The third is led by an elite, and the sixth has minions only.
 * In the seventh an elite falls from the sky with its group, because `drop` applies to the whole
 * wave.
 */
export const kunlun: Chapter = {
  name: '昆仑风雪',
  levels: [28, 35],
  checkpoints: [
    at(
      '弱水渡',
      '连羽毛也浮不起的弱水结了冰。踏冰而过，便是昆仑地界。',
      [wave(tulou, mengji, songsi), wave(tulou, mengji, songsi, songsi)],
      { prize: Get.greenOrnament(3) },
    ),
    at(
      '伏豹雪原',
      '雪地上没有一个脚印，身边的雪堆却忽然睁开了眼睛。',
      [wave(mengji, mengji, songsi), drop(mengji, mengji, tulou, ershu)],
      { prize: Get.marrow(20) },
    ),
    at(
      '冰挂松林',
      '诸怀撞倒了一排古松。树洞里滚出几枚带云纹的蛋，还是温的。',
      [wave(tulou, songsi, ershu), wave(zhuhuai, mengji, songsi)],
      { prize: Get.eggs(3), chest: [Get.spiritFruit(100), Get.fragmentChests(3), Get.gear('purple', 'robe')] },
    ),
    at(
      '悬圃',
      '天帝的花园悬在半空，仙果冻在枝头。英招把每个来客都当成了贼。',
      [wave(mengji, tulou, songsi), wave(tulou, mengji, yingzhao)],
      { prize: Get.fineEggs() },
    ),
    at('昆仑天阙', '陆吾守着山门，寸步不让：“山上的事，不是凡人管得了的。”', [wave(tulou, mengji, ershu), wave(luwu)], {
      prize: Get.springWater(20),
    }),
    at(
      '极夜冰川',
      '翻过昆仑再往北，太阳便不再升起。只有天边的光带照着冰川。',
      [wave(mengji, songsi, songsi), wave(tulou, tulou, mengji, ershu)],
      { prize: Get.essence(30), chest: [Get.summons(5), Get.fragmentChests(3), Get.spiritFruit(150), Get.eggs(2)] },
    ),
    at(
      '寒门',
      '北风从两山之间灌进来，呼出的气转眼就成了冰碴。',
      [wave(tulou, mengji, songsi), drop(zhuhuai, songsi, ershu)],
      { prize: Get.forgeCoins(300) },
    ),
    at(
      '玄冰窟',
      '冰壁里封着许多古老的神魂，它们还记得黑气经过的那一夜。',
      [wave(mengji, mengji, ershu), wave(tulou, mengji, yingzhao)],
      { prize: Get.soul(1) },
    ),
    at(
      '赤水之北',
      '脚下的山脊是红色的，而且在缓缓起伏。原来那并不是山。',
      [wave(tulou, mengji, songsi), wave(zhuhuai, yingzhao)],
      { prize: Get.soulCrystals(200) },
    ),
    at('钟山', '烛龙被噩梦魇住，迟迟不肯睁眼。那个梦，来自地底的幽都。', [wave(tulou, mengji, ershu), wave(zhulong)], {
      prize: Get.gear('purple', 'crown'),
      chest: [Get.summons(10), Get.soul(2), Get.fragmentChests(4)],
    }),
  ],
}
