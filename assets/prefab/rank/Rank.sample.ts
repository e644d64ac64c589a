/*
 * Opens the ranking page on four of its boards and lists the texts expected there.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { Sample } from '#src/dev/sample.ts'

/**
 * The page number is the board's position in the tab order, for instance 2 for guixu and 4 for
 * escort. The jump is wrapped in a function so that it waits until the sample is opened.
 */
const board = (page: number) => () => UIMgr.jumpPage(UIEnums.RANK, page)

export default [
  {
    name: 'power',
    player: { checkpoint: 205 },
    open: board(0),
    reads: {
      'rank/scrollView/view/content/0/main/hasBody/value/num': '42644',
      'rank/scrollView/view/content/3/main/lab_rank': '4',
    },
  },
  { name: 'treasures', player: { grown: true }, open: board(1) },
  {
    name: 'guixu',
    player: { grown: true },
    open: board(2),
    reads: { 'rank/myRank/hasRank/rankLbl': '11', 'rank/myRank/hasRank/value/num': '方壶-7层' },
  },
  {
    name: 'escort',
    player: { grown: true },
    open: board(4),
    reads: { 'rank/myRank/hasRank/rankLbl': '1', 'rank/myRank/hasRank/value/num': '30万' },
  },
] satisfies Sample[]
