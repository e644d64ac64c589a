/*
 * Opens the beast reward window through the realm window, on its first view for damage rewards and
 * then on the rank view.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { openFromRealm } from '#src/dev/realm.ts'
import type { Sample } from '#src/dev/sample.ts'
import { tapping } from '#src/dev/tapping.ts'

/**
 * The second sample must tap tab2 before its view2 reads hold. Rank 22 earns 140 3 120 here, the
 * same as in the ranking window's sample, so a change to these rewards touches both.
 */
export default [
  {
    name: 'grown',
    player: { grown: true },
    open: openFromRealm(UIEnums.DAOYUNRANKREWARD),
    reads: {
      'view1/hurtLbl': '40%',
      'view1/scrollView/view/content/0/perLbl': '50%',
      'view1/scrollView/view/content/0/rewards': '15 20',
      'view1/scrollView/view/content/6/perLbl': '10%',
      'view1/scrollView/view/content/6/rewards': '45 80',
    },
  },
  {
    name: 'ranks',
    player: { grown: true },
    open: openFromRealm(UIEnums.DAOYUNRANKREWARD),
    after: tapping('tab2'),
    reads: {
      'view2/timeLbl': '06天16小时',
      'view2/scrollView/view/content/0/rewards': '600 12 500',
      'view2/hasRank/rankLbl': '我的排名：22',
      'view2/hasRank/rewards': '140 3 120',
    },
  },
  { name: 'new', player: { checkpoint: 507 }, open: openFromRealm(UIEnums.DAOYUNRANKREWARD) },
] satisfies Sample[]
