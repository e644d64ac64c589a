import type { LangRow } from '#db/langDB.ts'
import type { Rows } from '#model/db.ts'

export const rows = {
  1119: { content: '今日挑战次数已用完' },
  1492: { content: '购买成功' },
  1629: { content: '<color=#a5562a>{0}</color>攻打了<color=#3d6d8c>{1}</color>，造成<color=#b9422f>{2}</color>点伤害' },
  1630: { content: '此处已被攻破' },
  1631: { content: '请先攻破下方的关隘' },
  1676: { content: '今日剩余挑战：{0}次' },
  1739: { content: '攻下据点{0}后开启' },
  1937: { content: '已攻破' },
  2081: { content: '当前剩余挑战次数：{0}' },
  2082: { content: '今日剩余购买次数：{0}' },
} satisfies Rows<LangRow>
