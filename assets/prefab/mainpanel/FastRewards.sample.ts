/*
 * One sample of the quick battle income popup, fed wholly by the event payload.
 */
import type { Sample } from '#src/dev/sample.ts'

/**
 * Amounts by item id. 11_040 should show as 1.1万, and the list is expected to leave out item 1,
 * whose 720 matches the experience line.
 */
const earningeItemMap = { 1: 720, 3: 11_040, 10: 120, 40001: 5520 }

export default [
  {
    name: 'income',
    player: { level: 12 },
    event: 'FASTREWARD',
    payload: { userLv: 12, userExp: 720, fastNum: 0, freeFastNum: 1, earningeItemMap },
    reads: { lv: '等级：12', add: '经验+720', exp: '720/2448', 'scrollview/view/content': '1.1万 120 5520' },
  },
] satisfies Sample[]
