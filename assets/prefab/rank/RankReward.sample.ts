/*
 * Opens the milestone popup for two boards and lists the descriptions and reward amounts expected
 * in its rows.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Rank } from '#modules/rank/Rank.ts'
import type { Sample } from '#src/dev/sample.ts'

const milestones = (board: number) => () => {
  // The show call below passes no board, so the choice has to be in this static field beforehand;
  // it stays set after the sample.
  Rank.rankTypeIndex = board
  UIMgr.show(UIEnums.RANKREWARD)
}

export default [
  {
    name: 'treasures',
    player: { grown: true },
    open: milestones(1),
    reads: {
      'scrollView/view/content/1/describe': '任意道友的古宝总星数达到5',
      'scrollView/view/content/1/rewards': '30 8000 100',
      'scrollView/view/content/3/rewards': '50 1.4万 200',
    },
  },
  {
    name: 'guixu',
    player: { checkpoint: 205 },
    open: milestones(2),
    reads: {
      'scrollView/view/content/0/describe': '任意道友通关归墟·岱舆第10层',
      'scrollView/view/content/0/rewards': '20 5000 50',
      'scrollView/view/content/3/rewards': '50 1.4万 200',
    },
  },
] satisfies Sample[]
