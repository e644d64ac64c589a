import type { Rows } from '#model/db.ts'

/** What the idle strip says: `gearPositionid` is chapter × 1000 + … with the idle step as its last digit. */
export interface HangLineRow {
  id: number
  gearPositionid: number
  lines: string
  /** Seconds to the next line. */
  interval: number
  /** Seconds that it stays. */
  lengthOfPlay: number
}

export const rows: Rows<HangLineRow> = {
  110: { id: 110, gearPositionid: 1001, lines: '刚出发，脚还是热的。', interval: 30, lengthOfPlay: 5 },
  111: { id: 111, gearPositionid: 1011, lines: '今天先走到哪儿算哪儿。', interval: 30, lengthOfPlay: 5 },
  120: { id: 120, gearPositionid: 1002, lines: '包袱渐渐沉了。', interval: 30, lengthOfPlay: 5 },
  121: { id: 121, gearPositionid: 1012, lines: '前面好像有动静。', interval: 30, lengthOfPlay: 5 },
  130: { id: 130, gearPositionid: 1003, lines: '攒了不少东西，该歇歇了吧？', interval: 30, lengthOfPlay: 5 },
  131: { id: 131, gearPositionid: 1013, lines: '再不来取，我可要背不动了。', interval: 30, lengthOfPlay: 5 },
  140: { id: 140, gearPositionid: 1004, lines: '装不下了，真的装不下了！', interval: 30, lengthOfPlay: 5 },
  141: { id: 141, gearPositionid: 1014, lines: '铜钱都漏到路上了。', interval: 30, lengthOfPlay: 5 },
  210: { id: 210, gearPositionid: 2001, lines: '刚出发，脚还是热的。', interval: 30, lengthOfPlay: 5 },
  211: { id: 211, gearPositionid: 2011, lines: '今天先走到哪儿算哪儿。', interval: 30, lengthOfPlay: 5 },
  220: { id: 220, gearPositionid: 2002, lines: '包袱渐渐沉了。', interval: 30, lengthOfPlay: 5 },
  221: { id: 221, gearPositionid: 2012, lines: '前面好像有动静。', interval: 30, lengthOfPlay: 5 },
  230: { id: 230, gearPositionid: 2003, lines: '攒了不少东西，该歇歇了吧？', interval: 30, lengthOfPlay: 5 },
  231: { id: 231, gearPositionid: 2013, lines: '再不来取，我可要背不动了。', interval: 30, lengthOfPlay: 5 },
  240: { id: 240, gearPositionid: 2004, lines: '装不下了，真的装不下了！', interval: 30, lengthOfPlay: 5 },
  241: { id: 241, gearPositionid: 2014, lines: '铜钱都漏到路上了。', interval: 30, lengthOfPlay: 5 },
}
