/*
 * Draws a single pass reward and claims it, and fills a row with the rewards of a level's track.
 * fillTrack turns each pair into a PassReward and hands it to show, which keeps it for a later tap
 * and reads the pass state from HeroWarOrderActModel. A claim does not redraw the cell itself: it
 * emits a message, on which the pass page asks the server for the new state.
 */
import { ItemView } from '#common/ItemView.ts'
import { Track } from '#common/pass/track.ts'
import { Component, type Node } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import type { Pair } from '#model/db.ts'
import { fillRows } from '#utils/fillRows.ts'
import { num } from '#utils/num.ts'
import { HeroWarOrderActModel, type Level } from './HeroWarOrderActModel.ts'
import { showLevelRewards } from './showLevelRewards.ts'

interface PassReward {
  heroWarOrderTb: Level
  /** 0: a fragment of the hero who is still to be chosen. */
  itemId: number
  itemNum: number
  /** A `Track`. */
  type: number
}

/** A reward of a level, on either track. */
export class HeroWarItemView extends Component {
  private reward: PassReward | undefined

  override onLoad(): void {
    onRequestTap(this.need('normal/btnGet'), () => this.on_btnGet_tap())
    const random = this.need('random')
    random.on('touchend', () =>
      UIMgr.dispatch(UIEnums.HEROWARORDERUNKNOWNTIP, 'HEROWARORDERUNKNOWNTIP', { currentTarget: random }),
    )
  }

  show(reward: PassReward): void {
    this.reward = reward
    const { heroWarOrderTb, itemId, itemNum, type } = reward
    const { heroWarOrder, commonMap, vipMap } = HeroWarOrderActModel.responseDataMap ?? {}
    const [normal, random] = [this.need('normal'), this.need('random')]
    normal.active = itemId !== 0
    random.active = itemId === 0
    // Without an answer from the server yet, the paid track counts as locked; the free one is
    // never locked.
    const isLocked = type === Track.PAID && !heroWarOrder?.chargeState
    normal.need('imgLock2').active = isLocked
    random.need('imgLock1').active = isLocked
    // A placeholder has no item to show or claim, and the `normal` node that the lines below fill
    // is already hidden.
    if (!itemId) return
    Object.assign(ItemView.in(normal.need('wupin')), { id: itemId, num: itemNum })
    const isClaimed = !!(type === Track.FREE ? commonMap : vipMap)?.[heroWarOrderTb.id]
    // The model also checks that the level is reached and, for the paid track, that chargeState is
    // 1, so a locked reward gets no button.
    const isClaimable = !isClaimed && HeroWarOrderActModel.isCanGetReward(heroWarOrderTb.id, type)
    normal.need('has').active = isClaimed
    normal.need('effect').active = isClaimable
    normal.need('btnGet').active = isClaimable
  }

  private on_btnGet_tap(): void {
    const activityId = HeroWarOrderActModel.getHeroWarOrderActyId()
    // The activity is looked up at the tap, so nothing is sent once none is running.
    if (!this.reward || !activityId) return
    const { heroWarOrderTb, type } = this.reward
    Http.send(14026, { activityId, type, configId: heroWarOrderTb.id }, ({ rewardMap }) => {
      showLevelRewards(rewardMap)
      MsgMgr.emit('HEROWARORDERACTYITEMGETED')
    })
  }
}

/** Fills a node with the rewards of a level's track; they are copies of its first child. */
export function fillTrack(holder: Node, heroWarOrderTb: Level, type: number): void {
  const rewards: readonly Pair[] = type === Track.FREE ? heroWarOrderTb.freeReward : heroWarOrderTb.paidReward
  fillRows(holder, rewards, (cell, [item, count]) => {
    cell.need('', HeroWarItemView).show({ heroWarOrderTb, itemId: num(item), itemNum: num(count), type })
  })
}
