import { WorldFunction } from '../features/worldMap/functions.ts'
import { table } from '../table.ts'

/** When a feature opens, and how the main screen shows that. A feature without a row is open. */
export interface FunctionUnlockRow {
  id: number
  name: string
  /** Kinds: 1 level, 2 checkpoint, 3 hero level, 4 hero stars, ... 13 another feature, 14 server day; all must hold. */
  condition: number[]
  parameter: number[]
  /** Why it is still closed. */
  clew: string
  /** 1: a popup announces it, with this text and this picture under "icon/", and a light flies to `path`. */
  animationSwitch: number
  introduce: string
  icon: string
  /** Its button or its building, under "Canvas". */
  path: string
  /** 1: that lies in the city. */
  mainCity: number
  /** Its button, or the name plate of its building, under "Canvas". */
  entrance: string
  /** 0: the entrance shows only once the feature is open. */
  entranceDisplay: number
  /** 1: its badge is lit from its opening until the player has seen its window. */
  redTipListSwitch: number
  /** 0: its button collapses with the activity column. */
  display: number
  /** Style of its name plate, from 1 to 3; 0 without one. */
  entryTag: number
  /** From when on the plate shows: 1 from a level, 2 from a checkpoint, otherwise always. */
  entryCondition: number
  entryParameter: number
  /** What the plate says while the feature is closed. */
  entryConditions: string
  /** Its opening has been dealt with in this login; the main screen writes it. */
  opened?: boolean
}

type Columns = Partial<FunctionUnlockRow>

const feature = (id: number, name: string, ...columns: Columns[]): FunctionUnlockRow =>
  Object.assign({
    id, name, condition: [], parameter: [], clew: '', animationSwitch: 0, introduce: '', icon: '', path: '', mainCity: 0, entrance: '',
    entranceDisplay: 1, redTipListSwitch: 1, display: 1, entryTag: 0, entryCondition: 0, entryParameter: 0, entryConditions: '',
  }, ...columns)

const when = (kind: number, wanted: number, clew: string): Columns => ({ condition: [kind], parameter: [wanted], clew })
const heroLevel = (level: number) => when(3, level, `英雄达到${level}级后开启`)

function after(checkpoint: number): Columns {
  const passed = `通关${Math.floor(checkpoint / 100)}-${checkpoint % 100}`
  return { ...when(2, checkpoint, `${passed}后开启`), entryConditions: `${passed}开启` }
}

const announced = (icon: string, introduce: string): Columns => ({ animationSwitch: 1, icon: `gongneng_${icon}`, introduce })

/** A button of the main screen that appears when its feature opens. */
const button = (path: string): Columns => ({ entrance: `MainUI/${path}`, path: `MainUI/${path}`, entranceDisplay: 0 })
/** One that is always there, or that the idle strip shows by itself. */
const pointsAt = (path: string): Columns => ({ path: `MainUI/${path}` })
const offer = (name: string): Columns => ({ ...button(`activitys/${name}`), display: 0 })

const building = (layer: string, name: string, plate: string, entryTag: number): Columns =>
  ({ path: `MainUI/bg/${layer}/btn_${name}`, entrance: `MainUI/bg/${layer}/${plate}`, mainCity: 1, entryTag })

const fromTheStart = [
  feature(16, '挂机收益'),
  feature(19, '主线任务'),
  feature(64, '邮件'),
  feature(200, '山海绘卷', building('zhong', 'huijuan', 'name11', 2)),
  feature(72, '公告'),
]

const alongTheMainLine = [
  feature(1, '求仙阁', after(101), building('zhong', 'soushen', 'name4', 1), announced('soushen', '求仙阁：焚香求仙，请各路英雄加入队伍')),
  feature(138, '战斗加速', after(101)),
  feature(2, '自动战斗', after(102)),
  feature(66, '英雄图鉴', after(102)),
  feature(157, '聊天', after(102)),
  feature(4, '快速战斗', after(103), pointsAt('bottom/right/btnfast'), announced('kuaisu', '快速战斗：立刻获得两小时的挂机收益')),
  feature(109, '推荐阵容', after(103)),
  feature(6, '日常', after(104), button('bottom/left/btn6'), announced('richang', '日常：完成每日任务，领取活跃宝箱')),
  feature(47, '成就', after(104)),
  feature(120, '功能预告', after(105), button('topui/btnFunPre')),
  feature(9, '坊市', after(106), building('zhong', 'jishi', 'name10', 2), announced('jishi', '坊市：丹药、装备与奇珍，每日上新')),
  feature(52, '好友', after(107), button('topui/head/left/btn_main_haoyou')),
  feature(7, '派遣', after(108), pointsAt('bottom/right/btnpq'), announced('paiqian', '派遣：让闲暇的英雄出门游历，带回奖励')),
  feature(161, '天道之力', after(109), button('ui_left/btnTianDao'), announced('tiandao', '天道之力：历劫晋升称号，全体英雄随之变强')),
  feature(137, '一键碾压', after(201)),
  feature(3, '神器', after(204), button('bottom/left/btn7'), announced('lingbao', '神器：随队出战，蓄满灵力即可一击定乾坤')),
  feature(10, '云游商人', after(207), building('yuan', 'shop', 'name6', 2), announced('shop', '云游商人：云舟已靠岸，好货不等人')),
  feature(126, '变强', after(209), button('bottom/left/btn1'), announced('bianqiang', '变强：各种提升战力的法门尽在其中')),
  feature(97, '阵法', after(209)),
  feature(5, '神兵召唤', after(302)),
  feature(142, '古宝', after(305), button('bottom/left/btn4'), announced('gubao', '古宝：寻访上古遗珍，每一件都能加持全队')),
  feature(46, '古宝寻访', after(305)),
  feature(127, '气运图腾', after(309)),
  feature(70, '灵兽', after(403), button('bottom/left/btn3'), announced('lingshou', '灵兽：孵化山海异兽，与它并肩作战')),
  feature(99, '神魂', after(408)),
  feature(133, '天门祈愿', after(502)),
  feature(83, '古宝炼化', after(506)),
  feature(81, '英雄商店', after(106)),
  feature(82, '神兵工坊', after(302)),
]

const withHeroes = [
  feature(13, '神兵', when(4, 5, '需要一名五星以上的英雄')),
  feature(54, '兵刃', heroLevel(1)),
  feature(55, '冠冕', heroLevel(2)),
  feature(56, '衣袍', heroLevel(4)),
  feature(57, '靴履', heroLevel(6)),
  feature(58, '护符', heroLevel(12)),
  feature(59, '玉佩', heroLevel(16)),
  feature(60, '被动技能', heroLevel(10)),
  feature(61, '天赋技能', heroLevel(20)),
  feature(62, '心愿一', when(6, 30, '累计求仙30次后开启')),
  feature(63, '心愿二', when(6, 100, '累计求仙100次后开启')),
  // the atlas counts its pages itself
  feature(118, '图鉴一键升级', { parameter: [10], clew: '激活10位英雄的图鉴后开启' }),
  feature(93, '灵丹', when(4, 5, '英雄达到五星后开启')),
]

const towers = [
  feature(12, '归墟', after(201), building('yuan', 'guixu', 'name2', 3), announced('guixu', '归墟：仙山沉没之处，层层皆有守关者')),
  feature(65, '归墟商店', after(201)),
  feature(122, '寻仙', after(306), building('yuan', 'penglai', 'name1', 3), announced('xunxian', '寻仙：昆仑之巅，蓬莱之雾，皆有仙踪')),
  feature(123, '昆仑登仙', after(306)),
  feature(124, '自动登仙', after(306)),
  feature(143, '登仙重置', after(306)),
  feature(20, '蓬莱仙境', after(402)),
  feature(39, '蓬莱商店', after(402)),
  feature(125, '种族塔', after(405)),
]

const dungeons = [
  feature(11, '历练', after(206), building('zhong', 'lilian', 'name9', 3), announced('lilian', '历练：每日扫荡，铜钱丹药源源不断')),
  feature(48, '丹霞谷', after(209)),
  feature(49, '雷泽', after(303)),
  feature(50, '万妖冢', after(308)),
  feature(51, '铸剑池', after(404)),
]

const bosses = [
  feature(30, '混沌迷宫', after(408), building('yuan', 'hundun', 'name5', 3), announced('migong', '混沌迷宫：降伏四凶之魂，夺取成套神魂')),
  feature(53002, '梼杌之窟', after(410)),
  feature(53003, '饕餮之窟', after(504)),
  feature(53004, '穷奇之窟', after(508)),
  feature(31, '混沌秘境', after(409)),
  feature(32, '幽都秘境', after(506)),
  feature(33, '归藏秘境', after(606)),
  feature(78, '世界首领预告', after(410)),
  feature(96, '世界首领', after(503), pointsAt('ui_left/btnBoss'), announced('shijieboss', '世界首领：与全服玩家一同讨伐上古凶兽')),
  feature(129, '异兽来袭', after(507), pointsAt('ui_left/btnYiShouLaiix'), announced('yishou', '异兽来袭：两支队伍一同出战，击退每周来袭的异兽')),
]

const contests = [
  feature(8, '斗法台', after(203), building('yuan', 'wulian', 'name7', 3), announced('doufa', '斗法台：登台较技，一路打到榜首')),
  feature(38, '竞技商店', after(203)),
  feature(24, '排行榜', after(205), building('yuan', 'rank', 'name3', 2), announced('paihang', '排行榜：与全服道友一较高下')),
  feature(25, '战力榜', after(205)),
  feature(26, '古宝榜', after(305)),
  feature(27, '归墟榜', after(205)),
  feature(28, '斗法榜', after(205)),
  feature(29, '护送榜', after(308)),
  feature(88, '群仙榜', after(501)),
  feature(79, '群仙争霸', after(501)),
  feature(80, '群英商店', after(501)),
  feature(134, '圣人道场', after(602), building('zhong', 'gongfang', 'name8', 3), announced('shengren', '圣人道场：登阶争位，与天地同席')),
]

const worldMap = [
  feature(68, '山海图', after(208), pointsAt('bottom/right/btn_main_zandor'), announced('zandor', '山海图：攻打据点，驱散迷雾，探索四海八荒')),
  feature(69, '据点', after(208)),
  feature(92, '护送', when(9, WorldFunction.ESCORT, '在山海图上打通护送之路后开启')),
]

const guild = [
  feature(17, '仙盟', after(301), pointsAt('bottom/right/an_zhucheng_gonghui'), announced('xianmeng', '仙盟：与志同道合的道友结盟，共战首领、共研技艺')),
  feature(67, '仙盟商店', after(301)),
  feature(135, '仙盟对决', after(401)),
]

const alchemy = [
  feature(71, '炼丹', when(12, 2, '仙盟达到2级后开启')),
]

const events = [
  feature(130, '奇珍阁', after(305), offer('btn_store')),
  feature(152, '新仙降世', after(307), pointsAt('ui_left/btnNewHeroActy'), announced('xinxian', '新仙降世：九黎兵主归来，七日盛会等你来会')),
  feature(153, '新仙召唤', after(307)),
]

const activities = [
  feature(86, '八日签到', after(107), offer('btnSiginEight')),
  feature(35, '活动', after(201), offer('btnact')),
  feature(91, '累充奖励', after(209)),
  feature(22, '归墟争锋', after(201)),
  feature(23, '群英汇聚', after(201)),
  feature(108, '限时求仙', after(210)),
  feature(128, '斗法盛会', after(203)),
]

const offers = [
  feature(114, '充值', after(107), offer('btnCharge')),
  feature(162, '每日签到', after(107), button('topui/head/left/btnSignLn')),
  feature(21, '新手礼包', after(110), offer('btnPayGift')),
  feature(34, '首充', after(110), offer('firstCharge')),
  feature(36, '福利', after(110), offer('btnWelfare')),
  feature(87, '特权卡', after(110)),
  // by then everybody has a hero to choose for it
  feature(57200, '英雄战令', after(210)),
  // a page behind the button of 114
  feature(90, '礼包', after(110)),
]

export const rows = table<FunctionUnlockRow>(
  'FunctionUnlockDB',
  fromTheStart, alongTheMainLine, withHeroes, towers, dungeons, bosses, contests, worldMap, guild, alchemy, events, activities, offers,
)
