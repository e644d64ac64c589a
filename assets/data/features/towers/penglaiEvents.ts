/*
 * Builds the rows for everything that can happen at a place on the expedition's maps. `event`
 * fills in the columns that most rows leave alone, and `guards` builds on it for the fights. The
 * rows point to loot by the ids in `Drop`, while penglaiMaps.ts points to the rows by their own
 * ids. Those ids are written out again there, so renumbering an event means changing the map
 * letters as well.
 */
import type { ExpeditionEventRow } from '#db/ExpeditionEventDB.ts'
import { EventKind, FIRST_BAZAAR, NEVER_SWEPT } from '#modules/penglai/EventKind.ts'
import { Drop } from './penglaiGoods.ts'

// What waits on the way to Penglai.

type EventColumns = Partial<ExpeditionEventRow>

/**
 * `more` is spread last, so whatever it holds replaces the default above it. An icon given through
 * `more` would therefore lose the `penglai_` prefix that the parameter gets: 'baoxiang' becomes
 * 'penglai_baoxiang'.
 */
const event = (
  id: number,
  type: number,
  name: string,
  icon: string,
  describe: string,
  more: EventColumns = {},
): ExpeditionEventRow => ({
  id,
  name,
  icon: `penglai_${icon}`,
  describe,
  type,
  parameter: [],
  tipsText: 0,
  sceneImage: '',
  powerVerity: 0,
  ...more,
})

/**
 * A fight's parameter is its kind followed by its drop: 2001 gets [2, 52701] by default, 2011 gets
 * [2, 52702]. `drop` needs its `number` type, since the default alone would narrow it to the
 * literal 52701 and refuse the other drops.
 */
const guards = (id: number, name: string, sceneImage: string, describe: string, kind = 2, drop: number = Drop.GUARDS) =>
  event(id, EventKind.FIGHT, name, kind === NEVER_SWEPT ? 'shouling' : 'zhandou', describe, {
    sceneImage,
    parameter: [kind, drop],
  })

/**
 * What `parameter` means depends on the event's type: a drop id for chests, a share of life for
 * the spring and the shrine. The descriptions repeat those shares in words, 40 as 四成 and 50 as 一半,
 * so change both at once.
 */
export const eventRows: ExpeditionEventRow[] = [
  guards(2001, '迷雾幻影', 'penglai', '海雾里走出几道人影，样貌竟与故人无异。'),
  guards(2002, '巡岛仙卫', 'penglai', '“凡人止步。”仙卫横起长戈，拦在石阶之前。'),
  guards(2003, '求药方士', 'haiyan', '他们找了一辈子不死药，见谁都以为是来抢的。'),
  guards(2004, '失途剑客', 'haiyan', '船早已沉没，他们只能靠剑活下去。'),
  guards(2011, '守丹灵官', 'penglai', '丹炉正到火候，灵官不许任何人靠近。', 2, Drop.ELITE),
  guards(2012, '弄潮仙人', 'haiyan', '仙人踏浪而来，想看看你有几分本事。', 2, Drop.ELITE),
  guards(2021, '蓬莱岛主', 'penglai', '金银为宫阙的仙山之巅，岛主已等候多时。', NEVER_SWEPT, Drop.MASTER),
  event(3001, EventKind.CHEST, '漂来的木匣', 'baoxiang', '潮水把一只木匣推到岸边，锁已经锈断了。', {
    parameter: [Drop.CHEST],
  }),
  event(3002, EventKind.CHEST, '仙人遗箧', 'baoxiang', '石桌上棋局未终，一旁的箱箧落满桃花。', {
    parameter: [Drop.FINE_CHEST],
  }),
  event(
    4001,
    EventKind.SPRING,
    '玉醴泉',
    'lingquan',
    '泉水味如美酒，饮上几口，伤势便好了大半。未倒下的英雄恢复四成生命。',
    { parameter: [40], tipsText: 52701 },
  ),
  event(
    5001,
    EventKind.SHRINE,
    '还魂树',
    'huanhun',
    '树叶的香气能传出数百里，死者闻之即活。倒下的英雄以一半生命重新站起。',
    { parameter: [50], tipsText: 52702 },
  ),
  event(6001, EventKind.GATE, '云中天梯', 'tianti', '云开处，一道石梯直上仙山之巅。踏上去，便回不了头。', {
    tipsText: 52703,
  }),
  event(6002, EventKind.GATE, '洞天出口', 'tianti', '洞外传来潮声，循着光走，便能回到来时的路。', { tipsText: 52704 }),
  event(7001, EventKind.HIRE, '海客酒肆', 'guyong', '几位散仙正在饮酒，愿意陪你走完这段路。', { tipsText: 52705 }),
  event(7002, EventKind.HIRE, '系舟渡口', 'guyong', '渡口的侠客等不到船，不如与你同行。', { tipsText: 52705 }),
  event(
    8001,
    EventKind.STRENGTHEN,
    '论道石台',
    'lundao',
    '石台上刻着三句道言，只能参悟其中之一。全队在这次探索中受益。',
    { tipsText: 52706 },
  ),
  event(FIRST_BAZAAR, EventKind.SHOP, '鲛人集市', 'shangdian', '鲛人乘着月色浮出水面，摆出从海底带来的货物。'),
  event(10001, EventKind.DEW, '承露盘', 'xianlu', '铜人高举玉盘，盘中积着昨夜的仙露。', {
    parameter: [2],
    tipsText: 52707,
  }),
  event(10002, EventKind.DEW, '仙露竹', 'xianlu', '竹节里蓄满清露，轻轻一敲便流了出来。', {
    parameter: [3],
    tipsText: 52707,
  }),
  event(11001, EventKind.BARRIER, '弱水', 'ruoshui', '鸿毛不浮，飞鸟难过。此处无路可走，只能绕行。'),
  event(12001, EventKind.CAVE, '别有洞天', 'dongtian', '石壁后隐隐有光。里面另有一片天地，走到尽头还会回到这里。', {
    tipsText: 52708,
  }),
]
