/*
 * Opens the fragment tip for an owned treasure with 200 fragments, and for one with none.
 */
import type { Sample } from '#src/dev/sample.ts'

/**
 * Fragment items are numbered 32000 above their treasure, so 109 gives item 32109.
 */
const fragment = (gubaoId: number) => ({ itemId: 32_000 + gubaoId, gubaoId, lv: 0, starLv: 1 })

export default [
  {
    name: 'owned',
    player: { grown: true },
    event: 'GUBAODEBRISTIP',
    payload: fragment(109),
    reads: {
      'info/atts/0': '生命：72',
      'info/atts/1': '物理防御：5',
      'info/skill/pro': '生效次数：9/10',
      'info/skill/att': '累计加成：生命+135',
      'info/numLbl': '碎片：200/10',
    },
  },
  { name: 'special', event: 'GUBAODEBRISTIP', payload: fragment(301), reads: { 'info/numLbl': '碎片：0/30' } },
] satisfies Sample[]
