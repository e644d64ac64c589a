/*
 * Player-facing texts for activities, keyed by numeric id. "{0}" and "{1}" mark places for values,
 * and colour tags wrap parts to be highlighted.
 */
import type { LangRow } from '#db/langDB.ts'
import type { Rows } from '#model/db.ts'

/**
 * With `satisfies`, each row is checked against LangRow while the exact ids stay in the type.
 * Integer keys enumerate in ascending order, so the place of 2359 after 57402 has no effect.
 */
export const rows = {
  1227: { content: '通关{0}后开启' },
  1229: { content: '今日免费：{0}次' },
  1230: { content: '今日可购买：{0}次' },
  1232: { content: '后续关卡尚未开放' },
  1480: { content: '<color=#8fe07a>已有奖励可以领取</color>，快来收下吧' },
  1481: { content: '再通关<color=#8fe07a>{0}</color>关，可领取<color=#f2d38a>{1}</color>' },
  1482: { content: '暂无可领取的奖励' },
  1685: { content: '点活跃' },
  1686: { content: '本期战令已结束' },
  1908: { content: '你选择了<color=#b87333>{0}</color>' },
  1909: { content: '请先选择心仪英雄' },
  1910: { content: '暂无可领取的奖励' },
  1963: { content: '累计可得{0}' },
  1990: {
    content:
      '1. 活动期间在求仙阁求仙，达到指定次数即可领取奖励。\n2. 领完本轮全部奖励后进入下一轮，多出的次数计入下一轮。\n3. 活动结束时进度清零，请及时领取。',
  },
  2314: { content: '需通关{0}{1}层' },
  2317: { content: '通关上一层后解锁' },
  2318: { content: '还差{0}层' },
  2358: { content: '挑战混沌迷宫{0}次，领取全部奖励' },
  57401: { content: '累计求仙<color=#b9422f>{0}</color>次' },
  57402: { content: '求仙<color=#f2d38a>{0}</color>次领好礼' },
  2359: { content: '通关或扫荡铸剑池{0}次，领取全部奖励' },
} satisfies Rows<LangRow>
