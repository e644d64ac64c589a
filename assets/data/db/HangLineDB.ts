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

/** What the spirit says in every chapter, by stage. */
const always = [
  ['刚出发，脚还是热的。', '今天先走到哪儿算哪儿。'],
  ['包袱渐渐沉了，点我就能领。', '你们只管打，铜钱我来捡。'],
  ['攒了不少东西，该歇歇了吧？', '再不来取，我可要背不动了。'],
  ['装不下了，真的装不下了！', '铜钱都漏到路上了。'],
]

/** And of each chapter's land. */
const ofChapters = [
  ['十个太阳，云都快晒化了。', '河床都裂开了，哪里有水呀？'],
  ['林子里有动静，跟紧些。', '草这么深，可别踩着蛇。'],
  ['风里有股咸味，快到海边了。', '浪花把我的云都打湿了。'],
  ['好冷，我的云要结冰了。', '雪地上的脚印是谁的？'],
  ['那几点绿火，一直跟着我们……', '这里的路，我可不想走第二遍。'],
  ['再往上就是天门了。', '天上的云，比我这朵气派多了。'],
]

export const rows: Rows<HangLineRow> = Object.fromEntries(
  ofChapters.flatMap((ofChapter, chapter) =>
    always.flatMap((ofStage, stage) =>
      [...ofStage, ...ofChapter].map((lines, line) => {
        const id = (chapter + 1) * 1000 + line * 10 + stage + 1
        return [id, { id, gearPositionid: id, lines, interval: 30, lengthOfPlay: 3 }]
      }),
    ),
  ),
)
