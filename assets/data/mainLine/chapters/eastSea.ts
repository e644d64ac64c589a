/*
 * Builds the sea monsters and sets them out in ten checkpoints for levels 20 to 27. Each monster
 * is one shared constant, so an edit to it reaches all the waves that name it. Skills pair a look
 * with aimed effects, and the chapter then combines monsters, story and loot through `at`. It all
 * runs when the module loads, which is why the monsters have to stand above the chapter.
 */
import { Do, Look, on, To, When, when } from '../../skills/kit.ts'
import { at, type Chapter, drop, wave } from '../chapter.ts'
import * as Get from '../loot.ts'
import { boss, elite, minion, passive, skill } from '../monster.ts'

const yecha = minion(2021, 'yecha', '巡海夜叉', {
  race: 'demon',
  occupation: 'warrior',
  element: 'water',
  lore: ['蓝面赤发，替龙宫巡视海面。', '挺着钢叉冲在前头。'],
})
const xuangui = minion(2022, 'xuangui', '旋龟', {
  race: 'beast',
  occupation: 'guard',
  element: 'water',
  lore: ['鸟首蛇尾，叫声像劈开木头。', '甲壳很硬，法术更容易伤到它。'],
})
const luoyu = minion(2023, 'luoyu', '蠃鱼', {
  race: 'beast',
  occupation: 'hunter',
  element: 'water',
  lore: ['鱼身而鸟翼，见则其邑大水。', '贴着浪尖吐出水箭。'],
})
/**
 * Look and effect both aim at the weakest ally, so the pillar rises where the healing goes. In the
 * waves below it is listed last and thus walks in behind the others, which makes the lore's advice
 * to remove it first harder to follow.
 */
const jiaoren = minion(2024, 'jiaoren', '鲛人', {
  race: 'man',
  occupation: 'healer',
  element: 'water',
  lore: ['水居如鱼，善织绡，落泪成珠。', '会治疗同伴，宜先除去。'],
  skills: [skill('泣珠', Look.pillar('skill2', 'water', To.weakestAlly), on(To.weakestAlly, Do.heal(300)))],
})

/**
 * Damage and slow stand in one `on`, so they meet the same struck hero.
 */
const hujiao = elite(2025, 'hujiao', '虎蛟', {
  race: 'beast',
  occupation: 'warrior',
  element: 'water',
  lore: ['鱼身蛇尾，潜在急流之下。', '掀起的浪头会拖慢英雄。'],
  might: [90, 85],
  skills: [skill('翻浪', Look.eruption('skill3', 'water'), on(To.struck, Do.physical(150), Do.slow(30, 4)))],
})
/**
 * The stun is what the `controls` tag stands for here. The other elite only slows and goes without
 * the tag.
 */
const wuzhiqi = elite(2026, 'wuzhiqi', '无支祁', {
  race: 'demon',
  occupation: 'warrior',
  element: 'blade',
  lore: ['白头青身的水猿，金目雪牙，力胜九象。', '一棒能把人打得晕头转向。'],
  might: [90, 85],
  tags: ['controls'],
  skills: [skill('搅海棒', Look.blow('skill2', 'water'), on(To.struck, Do.physical(160), Do.stun(1)))],
})

/**
 * The look takes no target, so only the `on` part decides who is hit: the strongest hero, which
 * the lore explains as the one with the highest attack. `Do.poison` is handed over as it is, while
 * effects such as `Do.slow` are called with numbers.
 */
const xiushe = boss(3006, 'xiushe', '修蛇', {
  race: 'beast',
  occupation: 'mage',
  element: 'wood',
  lore: ['长蛇，能吞象，三年而出其骨。', '专咬攻击最高的英雄，还会使其中毒。'],
  might: [100, 75],
  skills: [skill('吞象', Look.blow('skill2', 'wood'), on(To.strongest, Do.magic(170), Do.poison))],
})
/**
 * Fire and water are two separate skills, since the lore tells the player that they take turns.
 * Both aim at all heroes in look and effect; fire does 80 and burns, water does 100 and slows.
 */
const jiuying = boss(3003, 'jiuying', '九婴', {
  race: 'demon',
  occupation: 'mage',
  element: 'water',
  lore: ['九首，能喷水吐火，叫声如婴儿啼哭。', '水火轮番袭向全队，注意治疗。'],
  might: [95, 65],
  tags: ['sweeps'],
  skills: [
    skill('吐火', Look.fall('skill3', 'fire', To.enemies), on(To.enemies, Do.magic(80), Do.burn)),
    skill('喷水', Look.pillar('skill3', 'water', To.enemies), on(To.enemies, Do.magic(100), Do.slow(25, 3))),
  ],
})
/**
 * The threshold of 50 is the half health named in the lore, so the number and the text have to
 * change together. Stun and damage reach the whole team, hence both tags.
 */
const kuiniu = boss(3009, 'kuiniu', '夔牛', {
  race: 'god',
  occupation: 'warrior',
  element: 'thunder',
  lore: ['苍身无角，只有一足，出入水必有风雨，吼声如雷。', '落雷会使全队晕眩，半血之后更加凶猛。'],
  might: [80, 80],
  tags: ['sweeps', 'controls'],
  skills: [skill('雷吼', Look.fall('skill3', 'thunder', To.enemies), on(To.enemies, Do.magic(100), Do.stun(1)))],
  passive: passive('风雨大作', when(When.healthBelow(50), To.self, Do.raise('atk', 25, 10))),
})

/**
 * The first checkpoint passes no loot: `at` falls back to an empty object, and neither `prize` nor
 * `chest` is set. Checkpoints three, six and ten pair a lone boss with a chest. The ninth has the
 * two elites without any minions, after each has led a wave of its own in the fifth and the
 * eighth. In the second and seventh the later wave falls from the sky.
 */
export const eastSea: Chapter = {
  name: '东海怒涛',
  levels: [20, 27],
  checkpoints: [
    at('渔火滩', '九尾狐说，黑气是随着潮水来的。海边的渔村里，已经一个月没有船敢出港。', [
      wave(yecha, yecha, luoyu),
      wave(xuangui, yecha, luoyu, luoyu),
    ]),
    at(
      '沉船湾',
      '湾里堆满断桅，旋龟把船板当作了窝。舱底的货箱还闪着微光。',
      [wave(xuangui, xuangui, luoyu), drop(yecha, yecha, luoyu, jiaoren)],
      { prize: Get.artifactCrystals(5) },
    ),
    at('吞舟江口', '洞庭的修蛇顺江入海，一口吞下了整条渡船。', [wave(xuangui, yecha, luoyu), wave(xiushe)], {
      prize: Get.forgeCoins(120),
      chest: [Get.summons(3), Get.fragmentChests(2), Get.gear('blue', 'charm')],
    }),
    at(
      '泣珠礁',
      '鲛人被迫替海妖疗伤，眼泪落在礁石上，积成了一滩珍珠。',
      [wave(yecha, xuangui, jiaoren), wave(yecha, yecha, luoyu, jiaoren)],
      { prize: Get.essence(20) },
    ),
    at(
      '回澜峡',
      '峡中的漩涡从不停歇，据说底下沉着上古的宝物，由虎蛟看守。',
      [wave(xuangui, luoyu, luoyu), wave(hujiao, yecha, jiaoren)],
      { prize: Get.treasureMaps(5) },
    ),
    at(
      '凶水',
      '海面一半在沸腾，一半结着冰。九个脑袋同时发出婴儿的啼哭。',
      [wave(yecha, xuangui, jiaoren), wave(jiuying)],
      {
        prize: Get.jadeEssence(150),
        chest: [Get.treasureMaps(5), Get.scrollPages(60), Get.fragmentChests(2), Get.gear('blue', 'pendant')],
      },
    ),
    at(
      '风暴眼',
      '乌云压到了浪尖上，成群的蠃鱼乘着狂风扑向甲板。',
      [wave(yecha, luoyu, luoyu), drop(xuangui, yecha, luoyu, luoyu)],
      { prize: Get.treasureDew(200) },
    ),
    at(
      '断锁渊',
      '大禹锁住无支祁的铁索被人斩断了，断口上还留着黑气。',
      [wave(xuangui, yecha, luoyu), wave(wuzhiqi, yecha, jiaoren)],
      { prize: Get.seaPearl() },
    ),
    at(
      '雷鼓礁',
      '每走一步，脚下的礁石都跟着雷声震动。流波山就在前面。',
      [wave(yecha, xuangui, luoyu), wave(wuzhiqi, hujiao)],
      { prize: Get.destinyStones(60) },
    ),
    at(
      '流波山',
      '夔牛日夜怒吼，搅得东海不得安宁。它说，黑气是从昆仑的雪水里流下来的。',
      [wave(xuangui, yecha, jiaoren), wave(kuiniu)],
      { prize: Get.gear('purple', 'sword'), chest: [Get.summons(10), Get.jade(300), Get.fragmentChests(2)] },
    ),
  ],
}
