/*
 * Covers the stage goals page with rewards to claim, with no goal reached yet, and with the last
 * group of goals on show. The first two need just a checkpoint; the last also loads the claimed
 * rewards into the model before opening.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { ZandorActivityModel } from '#modules/activity/ZandorActivityModel.ts'
import type { Sample, Wait } from '#src/dev/sample.ts'

async function openLastGroup(wait: Wait) {
  // The reply has to be in the model before the page is shown, since the page picks its group of
  // goals from what has been claimed.
  Http.send(13205, { activityId: 4001 }, ({ journeyMap }) => {
    ZandorActivityModel.instance.rewaredMap = journeyMap
  })
  await wait()
  UIMgr.show(UIEnums.ZANDORACTIVITY)
  await wait(1)
}

/**
 * Checkpoint 102 stands two stages into chapter 1, so the goal 1-5 is 3 stages off, the number in
 * the hint. In the last group the first slot reads 4-5 in place of 1-5.
 */
export default [
  {
    name: 'claimable',
    player: { checkpoint: 302 },
    main: true,
    reads: {
      'rewardNode/slot1/guanka/label': '通关1-5',
      'rewardNode/slot1/wupinlan/0/num': '2',
      'rewardNode/slot1/wupinlan/1/num': '100',
      'rewardNode/slot2/wupinlan/1/num': '150',
      'rewardNode/slot6/guanka/label': '通关3-10',
      'rewardNode/slot6/wupinlan/1/num': '250',
    },
  },
  {
    name: 'nothing reached',
    player: { checkpoint: 102 },
    reads: { 'conditionNode/planeLbl': '再通关3关，可领取求仙令x2' },
  },
  {
    name: 'last group',
    player: { grown: true },
    main: true,
    open: openLastGroup,
    reads: {
      'rewardNode/slot1/guanka/label': '通关4-5',
      'rewardNode/slot6/wupinlan/1/num': '400',
      'rewardNode/slot6/wupinlan/2/num': '3',
    },
  },
] satisfies Sample[]
