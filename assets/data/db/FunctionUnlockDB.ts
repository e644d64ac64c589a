import type { Rows } from '#model/db.ts'

/** When a feature opens. A feature without a row is open. */
export interface FunctionUnlockRow {
  id: number
  name: string
  /** Kinds: 1 level, 2 checkpoint, 3 hero level, 4 hero stars, ... 13 another feature, 14 server day; all must hold. */
  condition: number[]
  parameter: number[]
  /** Why it is still closed. */
  clew: string
  introduce: string
  icon: string
  /** Node of its button under "Canvas". */
  entrance: string
  /** 0: the button shows once the feature is open. */
  entranceDisplay: number
  path: string
  animationSwitch: number
  redTipListSwitch: number
  mainCity: number
  display: number
  entryTag: number
  entryCondition: number[]
  entryParameter: number[]
  entryConditions: string
  /** Its opening was announced; the main screen writes it. */
  opened?: boolean
}

export const rows: Rows<FunctionUnlockRow> = {
  1: {
    id: 1, name: '仙阁', condition: [2], parameter: [101], clew: '通关1-1后开启', introduce: '', icon: '', entrance: '', entranceDisplay: 0, path: '',
    animationSwitch: 0, redTipListSwitch: 1, mainCity: 0, display: 1, entryTag: 0, entryCondition: [], entryParameter: [], entryConditions: '',
  },
  2: {
    id: 2, name: '自动战斗', condition: [2], parameter: [102], clew: '通关1-2后开启', introduce: '', icon: '', entrance: '', entranceDisplay: 0, path: '',
    animationSwitch: 0, redTipListSwitch: 1, mainCity: 0, display: 1, entryTag: 0, entryCondition: [], entryParameter: [], entryConditions: '',
  },
  3: {
    id: 3, name: '灵宝', condition: [2], parameter: [109], clew: '通关1-9后开启', introduce: '', icon: '', entrance: '', entranceDisplay: 0, path: '',
    animationSwitch: 0, redTipListSwitch: 1, mainCity: 0, display: 1, entryTag: 0, entryCondition: [], entryParameter: [], entryConditions: '',
  },
  4: {
    id: 4, name: '快速战斗', condition: [2], parameter: [103], clew: '通关1-3后开启', introduce: '', icon: '', entrance: '', entranceDisplay: 0, path: '',
    animationSwitch: 0, redTipListSwitch: 1, mainCity: 0, display: 1, entryTag: 0, entryCondition: [], entryParameter: [], entryConditions: '',
  },
  5: {
    id: 5, name: '神兵召唤', condition: [2], parameter: [204], clew: '通关2-4后开启', introduce: '', icon: '', entrance: '', entranceDisplay: 0, path: '',
    animationSwitch: 0, redTipListSwitch: 1, mainCity: 0, display: 1, entryTag: 0, entryCondition: [], entryParameter: [], entryConditions: '',
  },
  6: {
    id: 6, name: '日常', condition: [2], parameter: [102], clew: '通关1-2后开启', introduce: '', icon: '', entrance: '', entranceDisplay: 0, path: '',
    animationSwitch: 0, redTipListSwitch: 1, mainCity: 0, display: 1, entryTag: 0, entryCondition: [], entryParameter: [], entryConditions: '',
  },
  7: {
    id: 7, name: '派遣', condition: [2], parameter: [107], clew: '通关1-7后开启', introduce: '', icon: '', entrance: '', entranceDisplay: 0, path: '',
    animationSwitch: 0, redTipListSwitch: 1, mainCity: 0, display: 1, entryTag: 0, entryCondition: [], entryParameter: [], entryConditions: '',
  },
  8: {
    id: 8, name: '斗法台', condition: [2], parameter: [108], clew: '通关1-8后开启', introduce: '', icon: '', entrance: '', entranceDisplay: 0, path: '',
    animationSwitch: 0, redTipListSwitch: 1, mainCity: 0, display: 1, entryTag: 0, entryCondition: [], entryParameter: [], entryConditions: '',
  },
  9: {
    id: 9, name: '坊市', condition: [2], parameter: [104], clew: '通关1-4后开启', introduce: '', icon: '', entrance: '', entranceDisplay: 0, path: '',
    animationSwitch: 0, redTipListSwitch: 1, mainCity: 0, display: 1, entryTag: 0, entryCondition: [], entryParameter: [], entryConditions: '',
  },
  10: {
    id: 10, name: '行商', condition: [2], parameter: [202], clew: '通关2-2后开启', introduce: '', icon: '', entrance: '', entranceDisplay: 0, path: '',
    animationSwitch: 0, redTipListSwitch: 1, mainCity: 0, display: 1, entryTag: 0, entryCondition: [], entryParameter: [], entryConditions: '',
  },
  11: {
    id: 11, name: '历练', condition: [2], parameter: [201], clew: '通关2-1后开启', introduce: '', icon: '', entrance: '', entranceDisplay: 0, path: '',
    animationSwitch: 0, redTipListSwitch: 1, mainCity: 0, display: 1, entryTag: 0, entryCondition: [], entryParameter: [], entryConditions: '',
  },
  12: {
    id: 12, name: '归墟', condition: [2], parameter: [106], clew: '通关1-6后开启', introduce: '', icon: '', entrance: '', entranceDisplay: 0, path: '',
    animationSwitch: 0, redTipListSwitch: 1, mainCity: 0, display: 1, entryTag: 0, entryCondition: [], entryParameter: [], entryConditions: '',
  },
  13: {
    id: 13, name: '神兵', condition: [4], parameter: [5], clew: '需要一名五星以上的英雄', introduce: '', icon: '', entrance: '', entranceDisplay: 0,
    path: '', animationSwitch: 0, redTipListSwitch: 1, mainCity: 0, display: 1, entryTag: 0, entryCondition: [], entryParameter: [], entryConditions: '',
  },
  16: {
    id: 16, name: '挂机收益', condition: [], parameter: [], clew: '', introduce: '', icon: '', entrance: '', entranceDisplay: 0, path: '',
    animationSwitch: 0, redTipListSwitch: 1, mainCity: 0, display: 1, entryTag: 0, entryCondition: [], entryParameter: [], entryConditions: '',
  },
  17: {
    id: 17, name: '仙盟', condition: [2], parameter: [110], clew: '通关1-10后开启', introduce: '', icon: '', entrance: '', entranceDisplay: 0, path: '',
    animationSwitch: 0, redTipListSwitch: 1, mainCity: 0, display: 1, entryTag: 0, entryCondition: [], entryParameter: [], entryConditions: '',
  },
  19: {
    id: 19, name: '主线任务', condition: [], parameter: [], clew: '', introduce: '', icon: '', entrance: '', entranceDisplay: 0, path: '',
    animationSwitch: 0, redTipListSwitch: 1, mainCity: 0, display: 1, entryTag: 0, entryCondition: [], entryParameter: [], entryConditions: '',
  },
  20: {
    id: 20, name: '蓬莱仙境', condition: [2], parameter: [207], clew: '通关2-7后开启', introduce: '', icon: '', entrance: '', entranceDisplay: 0, path: '',
    animationSwitch: 0, redTipListSwitch: 1, mainCity: 0, display: 1, entryTag: 0, entryCondition: [], entryParameter: [], entryConditions: '',
  },
  24: {
    id: 24, name: '排行榜', condition: [2], parameter: [105], clew: '通关1-5后开启', introduce: '', icon: '', entrance: '', entranceDisplay: 0, path: '',
    animationSwitch: 0, redTipListSwitch: 1, mainCity: 0, display: 1, entryTag: 0, entryCondition: [], entryParameter: [], entryConditions: '',
  },
  30: {
    id: 30, name: '混沌迷宫', condition: [2], parameter: [208], clew: '通关2-8后开启', introduce: '', icon: '', entrance: '', entranceDisplay: 0, path: '',
    animationSwitch: 0, redTipListSwitch: 1, mainCity: 0, display: 1, entryTag: 0, entryCondition: [], entryParameter: [], entryConditions: '',
  },
  34: {
    id: 34, name: '首充', condition: [2], parameter: [101], clew: '通关1-1后开启', introduce: '', icon: '', entrance: '', entranceDisplay: 0, path: '',
    animationSwitch: 0, redTipListSwitch: 1, mainCity: 0, display: 1, entryTag: 0, entryCondition: [], entryParameter: [], entryConditions: '',
  },
  36: {
    id: 36, name: '福利', condition: [2], parameter: [103], clew: '通关1-3后开启', introduce: '', icon: '', entrance: '', entranceDisplay: 0, path: '',
    animationSwitch: 0, redTipListSwitch: 1, mainCity: 0, display: 1, entryTag: 0, entryCondition: [], entryParameter: [], entryConditions: '',
  },
  46: {
    id: 46, name: '古宝', condition: [2], parameter: [203], clew: '通关2-3后开启', introduce: '', icon: '', entrance: '', entranceDisplay: 0, path: '',
    animationSwitch: 0, redTipListSwitch: 1, mainCity: 0, display: 1, entryTag: 0, entryCondition: [], entryParameter: [], entryConditions: '',
  },
  52: {
    id: 52, name: '好友', condition: [2], parameter: [104], clew: '通关1-4后开启', introduce: '', icon: '', entrance: '', entranceDisplay: 0, path: '',
    animationSwitch: 0, redTipListSwitch: 1, mainCity: 0, display: 1, entryTag: 0, entryCondition: [], entryParameter: [], entryConditions: '',
  },
  54: {
    id: 54, name: '兵刃', condition: [3], parameter: [1], clew: '英雄达到1级后开启', introduce: '', icon: '', entrance: '', entranceDisplay: 0, path: '',
    animationSwitch: 0, redTipListSwitch: 1, mainCity: 0, display: 1, entryTag: 0, entryCondition: [], entryParameter: [], entryConditions: '',
  },
  55: {
    id: 55, name: '冠冕', condition: [3], parameter: [2], clew: '英雄达到2级后开启', introduce: '', icon: '', entrance: '', entranceDisplay: 0, path: '',
    animationSwitch: 0, redTipListSwitch: 1, mainCity: 0, display: 1, entryTag: 0, entryCondition: [], entryParameter: [], entryConditions: '',
  },
  56: {
    id: 56, name: '衣袍', condition: [3], parameter: [4], clew: '英雄达到4级后开启', introduce: '', icon: '', entrance: '', entranceDisplay: 0, path: '',
    animationSwitch: 0, redTipListSwitch: 1, mainCity: 0, display: 1, entryTag: 0, entryCondition: [], entryParameter: [], entryConditions: '',
  },
  57: {
    id: 57, name: '靴履', condition: [3], parameter: [6], clew: '英雄达到6级后开启', introduce: '', icon: '', entrance: '', entranceDisplay: 0, path: '',
    animationSwitch: 0, redTipListSwitch: 1, mainCity: 0, display: 1, entryTag: 0, entryCondition: [], entryParameter: [], entryConditions: '',
  },
  58: {
    id: 58, name: '护符', condition: [3], parameter: [12], clew: '英雄达到12级后开启', introduce: '', icon: '', entrance: '', entranceDisplay: 0, path: '',
    animationSwitch: 0, redTipListSwitch: 1, mainCity: 0, display: 1, entryTag: 0, entryCondition: [], entryParameter: [], entryConditions: '',
  },
  59: {
    id: 59, name: '玉佩', condition: [3], parameter: [16], clew: '英雄达到16级后开启', introduce: '', icon: '', entrance: '', entranceDisplay: 0, path: '',
    animationSwitch: 0, redTipListSwitch: 1, mainCity: 0, display: 1, entryTag: 0, entryCondition: [], entryParameter: [], entryConditions: '',
  },
  60: {
    id: 60, name: '被动技能', condition: [3], parameter: [10], clew: '英雄达到10级后开启', introduce: '', icon: '', entrance: '', entranceDisplay: 0,
    path: '', animationSwitch: 0, redTipListSwitch: 1, mainCity: 0, display: 1, entryTag: 0, entryCondition: [], entryParameter: [], entryConditions: '',
  },
  61: {
    id: 61, name: '天赋技能', condition: [3], parameter: [20], clew: '英雄达到20级后开启', introduce: '', icon: '', entrance: '', entranceDisplay: 0,
    path: '', animationSwitch: 0, redTipListSwitch: 1, mainCity: 0, display: 1, entryTag: 0, entryCondition: [], entryParameter: [], entryConditions: '',
  },
  62: {
    id: 62, name: '心愿一', condition: [6], parameter: [30], clew: '累计求仙30次后开启', introduce: '', icon: '', entrance: '', entranceDisplay: 0,
    path: '', animationSwitch: 0, redTipListSwitch: 1, mainCity: 0, display: 1, entryTag: 0, entryCondition: [], entryParameter: [], entryConditions: '',
  },
  63: {
    id: 63, name: '心愿二', condition: [6], parameter: [100], clew: '累计求仙100次后开启', introduce: '', icon: '', entrance: '', entranceDisplay: 0,
    path: '', animationSwitch: 0, redTipListSwitch: 1, mainCity: 0, display: 1, entryTag: 0, entryCondition: [], entryParameter: [], entryConditions: '',
  },
  64: {
    id: 64, name: '邮件', condition: [], parameter: [], clew: '', introduce: '', icon: '', entrance: '', entranceDisplay: 0, path: '', animationSwitch: 0,
    redTipListSwitch: 1, mainCity: 0, display: 1, entryTag: 0, entryCondition: [], entryParameter: [], entryConditions: '',
  },
  66: {
    id: 66, name: '英雄图鉴', condition: [2], parameter: [102], clew: '通关1-2后开启', introduce: '', icon: '', entrance: '', entranceDisplay: 0, path: '',
    animationSwitch: 0, redTipListSwitch: 1, mainCity: 0, display: 1, entryTag: 0, entryCondition: [], entryParameter: [], entryConditions: '',
  },
  68: {
    id: 68, name: '山海图', condition: [2], parameter: [206], clew: '通关2-6后开启', introduce: '', icon: '', entrance: '', entranceDisplay: 0, path: '',
    animationSwitch: 0, redTipListSwitch: 1, mainCity: 0, display: 1, entryTag: 0, entryCondition: [], entryParameter: [], entryConditions: '',
  },
  70: {
    id: 70, name: '灵兽', condition: [2], parameter: [205], clew: '通关2-5后开启', introduce: '', icon: '', entrance: '', entranceDisplay: 0, path: '',
    animationSwitch: 0, redTipListSwitch: 1, mainCity: 0, display: 1, entryTag: 0, entryCondition: [], entryParameter: [], entryConditions: '',
  },
  72: {
    id: 72, name: '公告', condition: [], parameter: [], clew: '', introduce: '', icon: '', entrance: '', entranceDisplay: 0, path: '', animationSwitch: 0,
    redTipListSwitch: 1, mainCity: 0, display: 1, entryTag: 0, entryCondition: [], entryParameter: [], entryConditions: '',
  },
  86: {
    id: 86, name: '七日签到', condition: [], parameter: [], clew: '', introduce: '', icon: '', entrance: '', entranceDisplay: 0, path: '',
    animationSwitch: 0, redTipListSwitch: 1, mainCity: 0, display: 1, entryTag: 0, entryCondition: [], entryParameter: [], entryConditions: '',
  },
  90: {
    id: 90, name: '礼包', condition: [2], parameter: [104], clew: '通关1-4后开启', introduce: '', icon: '', entrance: '', entranceDisplay: 0, path: '',
    animationSwitch: 0, redTipListSwitch: 1, mainCity: 0, display: 1, entryTag: 0, entryCondition: [], entryParameter: [], entryConditions: '',
  },
  93: {
    id: 93, name: '灵丹', condition: [4], parameter: [5], clew: '英雄达到五星后开启', introduce: '', icon: '', entrance: '', entranceDisplay: 0, path: '',
    animationSwitch: 0, redTipListSwitch: 1, mainCity: 0, display: 1, entryTag: 0, entryCondition: [], entryParameter: [], entryConditions: '',
  },
  97: {
    id: 97, name: '阵法', condition: [2], parameter: [204], clew: '通关2-4后开启', introduce: '', icon: '', entrance: '', entranceDisplay: 0, path: '',
    animationSwitch: 0, redTipListSwitch: 1, mainCity: 0, display: 1, entryTag: 0, entryCondition: [], entryParameter: [], entryConditions: '',
  },
  99: {
    id: 99, name: '神魂', condition: [2], parameter: [207], clew: '通关2-7后开启', introduce: '', icon: '', entrance: '', entranceDisplay: 0, path: '',
    animationSwitch: 0, redTipListSwitch: 1, mainCity: 0, display: 1, entryTag: 0, entryCondition: [], entryParameter: [], entryConditions: '',
  },
  109: {
    id: 109, name: '推荐阵容', condition: [2], parameter: [103], clew: '通关1-3后开启', introduce: '', icon: '', entrance: '', entranceDisplay: 0, path: '',
    animationSwitch: 0, redTipListSwitch: 1, mainCity: 0, display: 1, entryTag: 0, entryCondition: [], entryParameter: [], entryConditions: '',
  },
  114: {
    id: 114, name: '充值', condition: [], parameter: [], clew: '', introduce: '', icon: '', entrance: '', entranceDisplay: 0, path: '', animationSwitch: 0,
    redTipListSwitch: 1, mainCity: 0, display: 1, entryTag: 0, entryCondition: [], entryParameter: [], entryConditions: '',
  },
  118: {
    id: 118, name: '图鉴加成', condition: [2], parameter: [102], clew: '通关1-2后开启', introduce: '', icon: '', entrance: '', entranceDisplay: 0, path: '',
    animationSwitch: 0, redTipListSwitch: 1, mainCity: 0, display: 1, entryTag: 0, entryCondition: [], entryParameter: [], entryConditions: '',
  },
  125: {
    id: 125, name: '种族塔', condition: [2], parameter: [205], clew: '通关2-5后开启', introduce: '', icon: '', entrance: '', entranceDisplay: 0, path: '',
    animationSwitch: 0, redTipListSwitch: 1, mainCity: 0, display: 1, entryTag: 0, entryCondition: [], entryParameter: [], entryConditions: '',
  },
  126: {
    id: 126, name: '变强', condition: [2], parameter: [103], clew: '通关1-3后开启', introduce: '', icon: '', entrance: '', entranceDisplay: 0, path: '',
    animationSwitch: 0, redTipListSwitch: 1, mainCity: 0, display: 1, entryTag: 0, entryCondition: [], entryParameter: [], entryConditions: '',
  },
  127: {
    id: 127, name: '种族图腾', condition: [2], parameter: [206], clew: '通关2-6后开启', introduce: '', icon: '', entrance: '', entranceDisplay: 0, path: '',
    animationSwitch: 0, redTipListSwitch: 1, mainCity: 0, display: 1, entryTag: 0, entryCondition: [], entryParameter: [], entryConditions: '',
  },
  137: {
    id: 137, name: '一键碾压', condition: [2], parameter: [107], clew: '通关1-7后开启', introduce: '', icon: '', entrance: '', entranceDisplay: 0, path: '',
    animationSwitch: 0, redTipListSwitch: 1, mainCity: 0, display: 1, entryTag: 0, entryCondition: [], entryParameter: [], entryConditions: '',
  },
  138: {
    id: 138, name: '战斗加速', condition: [2], parameter: [101], clew: '通关1-1后开启', introduce: '', icon: '', entrance: '', entranceDisplay: 0, path: '',
    animationSwitch: 0, redTipListSwitch: 1, mainCity: 0, display: 1, entryTag: 0, entryCondition: [], entryParameter: [], entryConditions: '',
  },
  142: {
    id: 142, name: '至宝', condition: [2], parameter: [203], clew: '通关2-3后开启', introduce: '', icon: '', entrance: '', entranceDisplay: 0, path: '',
    animationSwitch: 0, redTipListSwitch: 1, mainCity: 0, display: 1, entryTag: 0, entryCondition: [], entryParameter: [], entryConditions: '',
  },
  157: {
    id: 157, name: '聊天', condition: [2], parameter: [102], clew: '通关1-2后开启', introduce: '', icon: '', entrance: '', entranceDisplay: 0, path: '',
    animationSwitch: 0, redTipListSwitch: 1, mainCity: 0, display: 1, entryTag: 0, entryCondition: [], entryParameter: [], entryConditions: '',
  },
}
