/*
 * Defines the monsters of the abyss, the race towers and the Kunlun ascent as plain data. Each
 * entry passes an id, a key, a name and its traits to `minion`, `elite` or `boss`, and its skills
 * pair a `Look` with an `on` that says whom the effects reach. Two helpers hold what the tower
 * keepers and the gate guards have in common, and they stand above the tables that call them
 * because those calls run while the module loads. Other code can take a group by its own export,
 * as races.ts does with the keepers, or the flat list at the end.
 */
import { boss, elite, type Monster, minion, passive, skill } from '../../mainLine/monster.ts'
import { always, Do, Look, on, To, When, when } from '../../skills/kit.ts'

/** Who lives in the abyss into which all waters flow. */
export const abyssDwellers = {
  crab: minion(52001, 'xiejiang', '沉渊甲士', {
    race: 'ghost',
    occupation: 'guard',
    element: 'water',
    lore: ['随仙山一同沉没的守卫，甲上长满了藤壶。', '甲厚，惧怕法术。'],
  }),
  fish: minion(52002, 'wenyao', '文鳐', {
    race: 'beast',
    occupation: 'hunter',
    element: 'water',
    lore: ['鱼身鸟翼，白首赤喙，常在夜里飞过海面。', '躲在后排吐出水箭。'],
  }),
  eel: elite(52003, 'ranyi', '冉遗', {
    race: 'demon',
    occupation: 'mage',
    element: 'water',
    lore: ['鱼身蛇首，目如马耳，专食人的梦。', '卷起暗流，拖慢全队。'],
    tags: ['sweeps'],
    skills: [skill('暗流', Look.pillar('skill3', 'water', To.enemies), on(To.enemies, Do.magic(70), Do.slow(25, 3)))],
  }),
}

/** Each keeps the summit of one of the five sunken mountains. */
export const abyssLords = [
  boss(52011, 'juao', '负山巨鳌', {
    race: 'beast',
    occupation: 'guard',
    element: 'water',
    lore: ['奉天帝之命举首戴山，六万年一换。', '缩进壳里时难以击伤。'],
    might: [75, 110],
    skills: [
      skill('撼海', Look.eruption('skill3', 'water'), on(To.struck, Do.physical(170), Do.knockBack)),
      skill('缩甲', Look.blow('skill1', 'water'), on(To.self, Do.shield(8))),
    ],
  }),
  boss(52012, 'longbo', '龙伯巨人', {
    race: 'man',
    occupation: 'warrior',
    element: 'earth',
    lore: ['一钓而连六鳌，两座仙山因此漂入北极。', '会把最远的英雄钓到身前。'],
    might: [95, 95],
    tags: ['controls'],
    skills: [skill('连鳌钓', Look.pillar('skill3', 'water', To.farthest), on(To.farthest, Do.physical(150), Do.pull))],
  }),
  boss(52013, 'shenlou', '蜃', {
    race: 'demon',
    occupation: 'mage',
    element: 'charm',
    lore: ['吐气成楼台，舟人望之，便再也找不到归路。', '幻景会封住英雄的技能。'],
    might: [110, 75],
    tags: ['sweeps', 'controls'],
    skills: [skill('海市', Look.fall('skill3', 'charm', To.enemies), on(To.enemies, Do.magic(95), Do.silence(2)))],
  }),
  boss(52014, 'beimingkun', '鲲', {
    race: 'beast',
    occupation: 'mage',
    element: 'wind',
    lore: ['北冥有鱼，不知其几千里也。', '一振翅便把全队掀开。'],
    might: [125, 75],
    tags: ['sweeps'],
    skills: [skill('水击三千', Look.pillar('skill3', 'wind', To.enemies), on(To.enemies, Do.magic(105), Do.knockBack))],
  }),
  boss(52015, 'yuqiang', '禺强', {
    race: 'god',
    occupation: 'hunter',
    element: 'ice',
    lore: ['人面鸟身，珥两青蛇，是北海之神。', '身负重伤时越战越狠。'],
    might: [115, 85],
    tags: ['sweeps'],
    skills: [skill('不周风', Look.fall('skill3', 'ice', To.enemies), on(To.enemies, Do.physical(100), Do.slow(30, 4)))],
    passive: passive('海神之怒', when(When.healthBelow(40), To.self, Do.raise('atk', 25))),
  }),
]

/**
 * Keepers differ only in the arguments; role, might, tags and damage are shared, so a change here
 * reaches all five towers. The second line of lore tells of the heavy blow and then of the strike
 * at the whole team, in the order of the two skills, so text and skills have to change together.
 * 镇塔 names its target twice, once for the look and once for the effect, and both must agree.
 * races.ts picks a keeper by the race number of its tower, so the keys of the table below have to
 * cover each race listed there; 2 is used in neither.
 */
const towerKeeper = (
  id: number,
  key: string,
  name: string,
  race: Monster['race'],
  element: Monster['element'],
  tale: string,
  blow: string,
) =>
  boss(id, key, name, {
    race,
    occupation: 'warrior',
    element,
    lore: [tale, '先重击身前的英雄，再震慑全队。'],
    might: [80, 85],
    tags: ['sweeps'],
    skills: [
      skill(blow, Look.eruption('skill3', element), on(To.struck, Do.physical(180))),
      skill('镇塔', Look.pillar('skill2', element, To.enemies), on(To.enemies, Do.magic(80))),
    ],
  })

/** The keepers of the races' towers, by race. */
export const towerKeepers = {
  1: towerKeeper(52021, 'juling', '巨灵', 'god', 'light', '手劈华山，足开河道，如今守着神族的试炼。', '开山'),
  3: towerKeeper(52022, 'limu', '力牧', 'man', 'blade', '黄帝的大将，挽千钧之弩，只等后来人胜过他。', '千钧'),
  4: towerKeeper(52023, 'shanjun', '山君', 'beast', 'wind', '百兽之长，啸一声，满山的叶子都要落下。', '虎啸'),
  5: towerKeeper(52024, 'shentu', '神荼', 'ghost', 'shadow', '在度朔山的桃树下检阅万鬼。', '苇索'),
  6: towerKeeper(
    52025,
    'tongtou',
    '九黎铜将',
    'demon',
    'fire',
    '蚩尤的八十一个兄弟之一，铜头铁额，以沙石为食。',
    '裂阵',
  ),
}

/** Heroes meet the guards of Kunlun alone, so these are weaker than other bosses. */
const gateGuard = (
  id: number,
  key: string,
  name: string,
  race: Monster['race'],
  element: Monster['element'],
  tale: string,
  blow: string,
) =>
  boss(id, key, name, {
    race,
    occupation: 'warrior',
    element,
    lore: [tale, '它的伤势不会复原，三位英雄可以轮番上阵。'],
    might: [55, 60],
    skills: [skill(blow, Look.eruption('skill3', element), on(To.struck, Do.physical(170)))],
    passive: passive('仙躯', always(Do.raise('dodge', 3))),
  })

/** One for each stage of the ascent. */
export const gateGuards = [
  gateGuard(52031, 'kaimingshou', '开明兽', 'god', 'light', '虎身人面，东向立于昆仑之上，守着九道天门。', '洞察'),
  gateGuard(52032, 'tuoshanlu', '白鹿仙', 'beast', 'wood', '在阆风之巅吃了三千年的玉禾。', '踏云'),
  gateGuard(52033, 'qingniao', '青鸟', 'god', 'wind', '为西王母取食传信，从不误了时辰。', '传书'),
  gateGuard(52034, 'lizhu', '离朱', 'demon', 'fire', '看守琅玕树，百步之外能见秋毫之末。', '明察'),
  gateGuard(52035, 'jinmushi', '金母仙使', 'god', 'thunder', '豹尾虎齿，执掌瑶池的最后一道门。', '天厉'),
]

/**
 * `Object.values` drops the keys and keeps an order: named keys as written, whole-number keys
 * ascending, so the keepers come as 1, 3, 4, 5, 6. With 3 dwellers, 5 lords, 5 keepers and 5
 * guards that makes 18 monsters, ids rising from 52001 to 52035. A monster added to one of these
 * groups is listed by itself, but a new group has to be spread here too.
 */
export const monsters: Monster[] = [
  ...Object.values(abyssDwellers),
  ...abyssLords,
  ...Object.values(towerKeepers),
  ...gateGuards,
]
