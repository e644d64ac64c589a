/*
 * Shows the Kunlun question by its event, with both texts taken from the language table.
 */
import { DBMgr } from '#managers/DBMgr.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'start',
    event: 'KUNLUNTIP',
    // A getter, so the table is read when the payload is asked for and not while modules load.
    get payload() {
      return { txt: DBMgr.getLang(2325 /* 启程后阵容将<colo… */), timeLab: DBMgr.getLang(2326 /* 七日内不再提示 */) }
    },
  },
] satisfies Sample[]
