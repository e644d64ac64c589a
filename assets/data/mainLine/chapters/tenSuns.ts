/*
 * Builds the first monsters a player meets and sets them out in ten checkpoints for levels 1 to 4.
 * Minions have no skills here, while the elite and the bosses each bring at least one. A skill
 * consists of a look and of effects with a target, and the finished monsters go straight into the
 * waves. As the chapter is evaluated on load, they have to be declared above it.
 */
import { Do, Look, on, To } from '../../skills/kit.ts'
import { at, type Chapter, drop, wave } from '../chapter.ts'
import * as Get from '../loot.ts'
import { boss, elite, minion, skill } from '../monster.ts'

/**
 * Lesson waves look monsters up by id and take every match, so a number used twice would bring
 * both monsters in.
 */
const xingxing = minion(2001, 'xingxing', '狌狌', {
  race: 'beast',
  occupation: 'warrior',
  element: 'blade',
  lore: ['似猿而白耳，伏行人走。', '群居，靠近后连番抓挠。'],
})
const mingshe = minion(2002, 'mingshe', '鸣蛇', {
  race: 'beast',
  occupation: 'mage',
  element: 'fire',
  lore: ['四翼，其音如磬，见则大旱。', '从远处喷吐热气。'],
})
const gudiao = minion(2005, 'gudiao', '蛊雕', {
  race: 'beast',
  occupation: 'hunter',
  element: 'earth',
  lore: ['如雕而有角，音如婴儿。', '从空中投下石块。'],
})
/**
 * The lore puts it in front, but the place in a wave is set by the list: several waves below name
 * another monster before it.
 */
const lili = minion(2009, 'lili', '狸力', {
  race: 'beast',
  occupation: 'guard',
  element: 'earth',
  lore: ['状如小猪，叫声似犬，所到之处土石翻涌。', '皮糙肉厚，总是挡在最前面。'],
})

/**
 * The only elite of the chapter. The eruption and the push back belong to one skill, so the struck
 * hero is hurt and moved together.
 */
const zhuyan = elite(2003, 'zhuyan', '朱厌', {
  race: 'beast',
  occupation: 'warrior',
  element: 'blade',
  lore: ['白首赤足，见则大兵。', '力大而急躁，会掀翻对手。'],
  skills: [skill('赤足踏', Look.eruption('skill3', 'earth'), on(To.struck, Do.physical(150), Do.knockBack))],
})

/**
 * The second skill gets its id by hand. It has to come after the spread, since the later property
 * wins over one that `skill` has set. This roar pushes all heroes back without doing damage; the
 * stun named in the lore belongs to the first skill.
 */
const yayu = boss(3001, 'yayu', '猰貐', {
  race: 'demon',
  occupation: 'warrior',
  element: 'blade',
  lore: ['蛇身人面，本是天神，死而复生后凶性大发。', '被它咬中会晕眩片刻。'],
  might: [40, 55],
  tags: ['controls'],
  skills: [
    skill('噬骨', Look.blow('skill1', 'blade'), on(To.struck, Do.physical(180), Do.stun(1.5))),
    { ...skill('咆哮', Look.blow('skill3', 'wind'), on(To.enemies, Do.knockBack)), id: 110005999 },
  ],
})
/**
 * Hurts the struck hero and lowers the `def` of the same one. The lore's advice to use magic rests
 * on its high physical defence, so the text has to follow if that changes.
 */
const zuochi = boss(3002, 'zuochi', '凿齿', {
  race: 'demon',
  occupation: 'guard',
  element: 'blade',
  lore: ['齿长三尺，形如凿，持盾与矛。', '物理防御很高，用法术对付更快。'],
  might: [35, 85],
  skills: [skill('凿击', Look.blow('skill2', 'blade'), on(To.struck, Do.physical(190), Do.lower('def', 30, 5)))],
})
/**
 * Fire rain and burn reach the whole team, both in the look and in the effect. That is the reason
 * for the `sweeps` tag and for the lore's advice to bring a healer.
 */
const jinwu = boss(3007, 'jinwu', '金乌', {
  race: 'god',
  occupation: 'mage',
  element: 'fire',
  lore: ['日中的三足神鸟，与九位兄弟一同飞上了天。', '火雨会灼烧全队，带上治疗更稳妥。'],
  might: [70, 42],
  tags: ['sweeps'],
  skills: [skill('流火', Look.fall('skill3', 'fire', To.enemies), on(To.enemies, Do.magic(80), Do.burn))],
})

/**
 * Levels rise only from 1 to 4 over ten checkpoints, so new monsters rather than numbers bring the
 * variety. Bosses wait in the first, fifth and tenth, chests in the third, sixth and tenth; the
 * third and sixth give a chest and no prize. In the third, three monsters walk in and three more
 * fall from the sky, and the ninth drops the elite the same way.
 */
export const tenSuns: Chapter = {
  name: '十日并出',
  levels: [1, 4],
  checkpoints: [
    // The first boss leaps from his lair, which the ground brings into view after one wave.
    at(
      '焦土村口',
      '十个太阳一齐升上天空，田地裂成了龟甲。村外的山洞里，有一双眼睛正盯着逃荒的人。',
      [wave(xingxing, mingshe), wave(yayu)],
      { prize: Get.summons() },
    ),
    at(
      '龟裂田垄',
      '庄稼早已枯死，饿急了的狌狌成群下山，连谷种也不肯放过。',
      [wave(xingxing, xingxing, mingshe), wave(xingxing, lili, mingshe)],
      { prize: Get.gear('green', 'sword') },
    ),
    at(
      '枯河故道',
      '大河见了底，鸣蛇盘在滚烫的卵石上。它叫一声，天便又旱一分。',
      [wave(lili, mingshe, mingshe), drop(xingxing, xingxing, mingshe)],
      { chest: [Get.summons(2), Get.jade(100), Get.gear('green', 'charm')] },
    ),
    at(
      '啼婴荒林',
      '枯林深处传来婴儿的哭声。循声找去的人，都成了蛊雕的口粮。',
      [wave(xingxing, gudiao, gudiao), wave(lili, xingxing, gudiao)],
      { prize: Get.gear('green', 'crown') },
    ),
    at(
      '畴华之野',
      '旷野上散落着折断的兵器。凿齿枕盾而眠，只等下一个过路的人把它吵醒。',
      [wave(xingxing, lili, gudiao), wave(zuochi)],
      { prize: Get.summons(2) },
    ),
    at(
      '流沙古道',
      '越往东走，沙子越烫。狸力在地下乱拱，把古道掘得千疮百孔。',
      [wave(lili, lili, mingshe), drop(xingxing, lili, gudiao)],
      { chest: [Get.summons(3), Get.jade(100), Get.gear('green', 'pendant')] },
    ),
    at(
      '小次之山',
      '白首赤足的朱厌占山为王。老人们说，它一露面，天下就要起刀兵。',
      [wave(xingxing, xingxing, gudiao), wave(zhuyan, mingshe)],
      { prize: Get.scrollPages(20) },
    ),
    at(
      '汤谷沸泉',
      '这里是太阳沐浴的地方，泉水终年翻滚，妖兽却在热气里越发精神。',
      [wave(lili, mingshe, gudiao), wave(xingxing, xingxing, mingshe, gudiao)],
      { prize: Get.dispatchCharms(2) },
    ),
    at(
      '扶桑树下',
      '神树高入云霄，枝头本该歇着九个太阳，如今却空空荡荡。',
      [wave(lili, xingxing, mingshe), drop(zhuyan, gudiao)],
      { prize: Get.gear('green', 'robe') },
    ),
    at(
      '金乌之巢',
      '领头的金乌不肯归巢。它的眼里缠着一缕黑气，像是受了什么东西的蛊惑。',
      [wave(xingxing, lili, mingshe), wave(jinwu)],
      { prize: Get.gear('blue', 'sword'), chest: [Get.summons(5), Get.jade(200), Get.scrollPages(40)] },
    ),
  ],
}
