/*
 * Opens the ranking popup on each of its three pages and gives the text for its rows. Pages 1 and
 * 2 are both read under week, page 3 under reward.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { Sample } from '#src/dev/sample.ts'

/**
 * Builds one sample. With grown set to false the player gets checkpoint 308 instead, which the
 * unranked state uses.
 */
const tab = (name: string, page: number, reads: Sample['reads'], grown = true): Sample => ({
  name,
  reads,
  player: grown ? { grown } : { checkpoint: 308 },
  open: () => UIMgr.jumpPage(UIEnums.ESCORTRANK, page),
})

/**
 * Row indices start at 0, so content/3 holds rank 4 in the week list and the band 4-10 in the
 * reward list.
 */
export default [
  tab('last week', 1, {
    timeLbl: '活动剩余时间：04天16小时',
    'week/scrollView/view/content/0/rewards': '280 210 3',
    'week/scrollView/view/content/3/lab_rank': '4',
    'week/scrollView/view/content/3/rewards': '160 120',
  }),
  tab('this week', 2, { 'week/my/lab_rank': '1', 'week/my/supplies': '30万', 'week/my/rewards': '280 210 3' }),
  tab('unranked', 2, { 'week/my/lab_rank': '未上榜', 'week/my/rewards': '' }, false),
  tab('rewards', 3, {
    'reward/scrollView/view/content/1/content': '240 180 2',
    'reward/scrollView/view/content/3/lab_rank': '4-10',
    'reward/scrollView/view/content/4/lab_rank': '11-20',
    'reward/scrollView/view/content/4/content': '120 90',
    'reward/my/rank/lab_rank': '1',
    'reward/my/rank/rewards': '280 210 3',
  }),
] satisfies Sample[]
