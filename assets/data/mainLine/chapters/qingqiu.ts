/*
 * Builds the monsters of the fox country and sets them out in ten checkpoints for levels 10 to 19.
 * Most are used only by the waves, but one minion is also called into the fight by the last boss.
 * That makes the order of the constants matter twice: the minion has to exist before the boss, and
 * all monsters before the chapter. Health thresholds and plain attacks set off the passives.
 */
import { Do, Look, on, To, When, when } from '../../skills/kit.ts'
import { at, type Chapter, drop, wave } from '../chapter.ts'
import * as Get from '../loot.ts'
import { boss, elite, minion, passive, skill } from '../monster.ts'

const shansao = minion(2004, 'shansao', '山臊', {
  race: 'ghost',
  occupation: 'warrior',
  element: 'blade',
  lore: ['人面独足，好夜行，最怕爆竹。', '蹦跳着靠近，抡起木杖便打。'],
})
/**
 * The poison hangs on plain attacks, not on a skill, and names the nearest hero as its target.
 * This minion has no skill of its own.
 */
const qinyuan = minion(2008, 'qinyuan', '钦原', {
  race: 'beast',
  occupation: 'hunter',
  element: 'arrow',
  lore: ['形如蜂，大如鸳鸯，蜇木则木枯。', '尾刺带毒。'],
  passive: passive('毒刺', when(When.plainAttack(20), To.nearest, Do.poison)),
})
/**
 * Has to stay above the fox boss, whose summoning takes this very object: a `const` read before
 * its line has run throws while the module loads. Changes to it also change the summoned foxes.
 */
const linghu = minion(2011, 'linghu', '青丘狐', {
  race: 'beast',
  occupation: 'mage',
  element: 'charm',
  lore: ['青丘山上的小狐，还只修出一条尾巴。', '躲在后面放出狐火。'],
})
const fenggui = minion(2012, 'fenggui', '枫鬼', {
  race: 'ghost',
  occupation: 'guard',
  element: 'wood',
  lore: ['老枫树经了雷雨，生出人的模样。', '树皮坚硬，刀箭难入。'],
})

/**
 * A single `on` makes sure that the hero who takes the damage is also the one whose `atk` falls.
 * Taking the strongest gives the weakening its greatest worth.
 */
const aoyin = elite(2006, 'aoyin', '傲因', {
  race: 'demon',
  occupation: 'mage',
  element: 'shadow',
  lore: ['披褐而长舌，专在路旁等候独行的人。', '以邪术削弱攻击最高的英雄。'],
  skills: [skill('摄魂', Look.blow('skill2', 'shadow'), on(To.strongest, Do.magic(140), Do.lower('atk', 20, 5)))],
})
/**
 * The skill stays the same throughout the fight; what the lore says of a wounded beast is the
 * passive, which adds haste below 50 health.
 */
const zheng = elite(2013, 'zheng', '狰', {
  race: 'beast',
  occupation: 'warrior',
  element: 'blade',
  lore: ['状如赤豹，五尾一角，吼声像敲击石头。', '受伤之后扑得更快。'],
  might: [90, 85],
  skills: [skill('裂石', Look.blow('skill2', 'blade'), on(To.struck, Do.physical(180)))],
  passive: passive('困兽', when(When.healthBelow(50), To.self, Do.haste(30, 8))),
})

/**
 * Both the pillar and the effects name all enemies, so the whole team is hit and blown away at
 * once.
 */
const dafeng = boss(3004, 'dafeng', '大风', {
  race: 'beast',
  occupation: 'hunter',
  element: 'wind',
  lore: ['凶猛的巨鸟，翼过之处屋舍尽毁。', '会把全队吹开，远程英雄更从容。'],
  might: [100, 80],
  tags: ['sweeps', 'controls'],
  skills: [skill('裂羽', Look.pillar('skill3', 'wind', To.enemies), on(To.enemies, Do.physical(110), Do.blowAway))],
})
/**
 * Its heavy blow of 210 falls on the struck hero alone, which is why it has `controls` for the
 * launch but not `sweeps`.
 */
const fengxi = boss(3005, 'fengxi', '封豨', {
  race: 'beast',
  occupation: 'warrior',
  element: 'earth',
  lore: ['巨大的野猪，长牙利爪，毁坏庄稼。', '冲撞很重，前排要站得住。'],
  might: [78, 95],
  tags: ['controls'],
  skills: [skill('奔突', Look.blow('skill2', 'earth'), on(To.struck, Do.physical(210), Do.launch))],
})
/**
 * The first skill silences the whole team. The second harms nobody: its target is the boss itself,
 * and the effect brings in a small fox. The boss can therefore stand alone in its wave and still
 * get company.
 */
const jiuwei = boss(3008, 'jiuwei', '九尾狐', {
  race: 'beast',
  occupation: 'mage',
  element: 'charm',
  lore: ['青丘之主，九尾如云，本是太平的祥瑞。', '会唤来小狐，又能封住英雄的技能。'],
  might: [90, 70],
  tags: ['summons', 'controls'],
  skills: [
    skill('惑心', Look.pillar('skill3', 'charm', To.enemies), on(To.enemies, Do.magic(100), Do.silence(1.5))),
    skill('呼朋', Look.blow('skill2', 'charm'), on(To.self, Do.summon(linghu, 1, 12))),
  ],
})

/**
 * Checkpoints three, six and ten hold a boss and a chest, and the third gives that chest without a
 * prize. The elites lead the fifth and the eighth and meet in the ninth. In the second and seventh
 * the four monsters of the later wave fall from the sky.
 */
export const qingqiu: Chapter = {
  name: '青丘迷踪',
  levels: [10, 19],
  checkpoints: [
    at(
      '竹海入口',
      '金乌眼里的黑气逃进了南方的竹海。林中静得出奇，只有独脚的山臊跳来跳去。',
      [wave(shansao, shansao, qinyuan), wave(fenggui, shansao, qinyuan)],
      { prize: Get.gear('green', 'boots') },
    ),
    at(
      '毒蜂小径',
      '路旁的树一棵接一棵枯死，树皮上都留着同样的针眼。',
      [wave(fenggui, qinyuan, qinyuan), drop(shansao, shansao, qinyuan, linghu)],
      { prize: Get.scrollPages(20) },
    ),
    at(
      '青丘之泽',
      '泽边的村落被连根拔起。天色忽然一暗，那不是云，是大风的翅膀。',
      [wave(shansao, fenggui, linghu), wave(dafeng)],
      { chest: [Get.summons(3), Get.jade(100), Get.gear('blue', 'robe')] },
    ),
    at(
      '老枫坡',
      '坡上的枫树昨夜还在东边，今早却挪到了路当中。树根下压着一方古印。',
      [wave(fenggui, fenggui, linghu), wave(fenggui, shansao, qinyuan, linghu)],
      { prize: Get.heavenSeal() },
    ),
    at(
      '褐衣客',
      '一个披着破褐衣的人坐在路边，招手请你歇脚。他的舌头垂到了地上。',
      [wave(shansao, shansao, qinyuan), wave(fenggui, shansao, aoyin)],
      { prize: Get.treasureDew(200) },
    ),
    at(
      '桑林',
      '封豨拱倒了整片桑林，蚕农们躲在树上，已经三天不敢下来。',
      [wave(fenggui, shansao, linghu), wave(fengxi)],
      { prize: Get.treasureShards(), chest: [Get.summons(3), Get.fragmentChests(), Get.gear('blue', 'crown')] },
    ),
    at(
      '狐火幽径',
      '入夜后，一盏盏青灯在前头引路。跟着走了半宿，却又回到原地。',
      [wave(shansao, linghu, linghu), drop(fenggui, shansao, linghu, linghu)],
      { prize: Get.primalCrystals(6) },
    ),
    at(
      '击石崖',
      '崖上传来敲石头的声音，一声近似一声。五条尾巴在月下晃动。',
      [wave(fenggui, qinyuan, linghu), wave(zheng, shansao, qinyuan)],
      { prize: Get.scrollPages(40) },
    ),
    at(
      '迷花阵',
      '桃花开得不是时候。青丘的守卫布下迷阵，不许任何人去见它们的主人。',
      [wave(shansao, fenggui, linghu), wave(zheng, aoyin)],
      { prize: Get.gear('blue', 'boots') },
    ),
    at(
      '青丘狐宫',
      '九尾狐也被黑气缠住了心神。让它清醒过来，才能问出黑气的来处。',
      [wave(fenggui, linghu, linghu), wave(jiuwei)],
      { prize: Get.fragmentChests(2), chest: [Get.summons(5), Get.jade(200), Get.invitations()] },
    ),
  ],
}
