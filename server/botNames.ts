/** Names of made-up players. None begins as those do that the naming window suggests (`NameDB`), so that these stay free. */

const FAMILIES = [...'李王张赵周吴郑冯陈楚蒋韩杨朱秦许何吕施曹严金魏陶姜谢邹柏窦章潘葛范彭鲁韦']
const GIVEN = [
  ...['清河', '不语', '守一', '拂衣', '南山', '观海', '破军', '采薇', '折柳', '怀瑾', '鸣泉', '半夏', '临渊', '醉月'],
  ...['寻梅', '枕石', '凌霄', '伏波', '烹茶', '踏雪', '承影', '落英', '千帆', '忘机', '听松', '抱朴', '含章', '渡川'],
  ...['星河', '未央', '疏影', '乘风', '问道', '煮酒', '横笛', '解语', '明烛'],
]

/** No two of a game server are alike, nor are those of servers that are near in number. */
export function botName(sId: number, index: number): string {
  const family = index % FAMILIES.length
  return `${FAMILIES[family]}${GIVEN[(5 * index + sId) % GIVEN.length]}`
}
