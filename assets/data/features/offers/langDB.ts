import type { LangRow } from '#db/langDB.ts'
import type { Rows } from '#model/db.ts'

export const rows = {
  1334: { content: '是否花费{0}元购买' },
  1336: { content: '仙玉' },
  1867: { content: '<color=#8fe07a>{0}分钟</c>后补货' },
  1868: { content: '<color=#8fe07a>{0}小时</c>后补货' },
  1869: { content: '<color=#8fe07a>{0}天</c>后补货' },
  1870: { content: '获取福缘' },
  1980: { content: '还差{0}元' },
  1981: { content: '明日再来' },
  1982: { content: '前往充值' },
  2015: { content: '今日已领取，明日再来吧' },
  2233: { content: '请先领取前面的礼包' },
  58401: { content: '第{0}天' },
} satisfies Rows<LangRow>
