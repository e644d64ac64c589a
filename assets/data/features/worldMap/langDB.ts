/*
 * Holds texts of the world map by id, first for strongholds and challenges, then for exploration
 * and missions.
 */
import type { LangRow } from '#db/langDB.ts'
import type { Rows } from '#model/db.ts'

/**
 * `satisfies` checks each row and still keeps the exact ids in the type. Numbers in braces mark
 * the places for values: in 1629 they are the attacker, the target and the damage.
 */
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

  // exploration and missions
  1640: { content: '选择英雄' },
  1641: { content: '选择古宝' },
  1646: { content: '{0}英雄' },
  1647: { content: '{0}古宝' },
  1650: { content: '蓝品' },
  1651: { content: '紫品' },
  1652: { content: '橙品' },
  1664: { content: '灵兽{0}' },
  1665: { content: '白泽' },
  1666: { content: '毕方' },
  1667: { content: '乘黄' },
  1677: { content: '请先选满三名英雄' },
  1678: { content: '所选英雄中有人在其他队伍，调走后那支队伍将停止探索。是否继续？' },
  1680: { content: '奇遇上限+{0}' },
  1687: { content: '派遣条件：<color=#b9422f>{0}</color>' },
  1689: { content: '任意英雄均可' },
  1690: { content: '蓝品英雄' },
  1691: { content: '紫品英雄' },
  1692: { content: '橙品英雄' },
} satisfies Rows<LangRow>
