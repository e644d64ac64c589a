import type { LangRow } from '#db/langDB.ts'
import type { Rows } from '#model/db.ts'

export const rows = {
  1334: { content: '是否花费{0}元购买' },
  1336: { content: '仙玉' },
  1867: { content: '<color=#8fe07a>{0}分钟</c>后补货' },
  1868: { content: '<color=#8fe07a>{0}小时</c>后补货' },
  1869: { content: '<color=#8fe07a>{0}天</c>后补货' },
  1870: { content: '获取福缘' },
  2233: { content: '请先领取前面的礼包' },
} satisfies Rows<LangRow>
