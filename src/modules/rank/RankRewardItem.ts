/*
 * Draws one milestone in a list cell and claims its reward. `showItem` keeps the record it draws,
 * and the tap handlers, bound once in `onLoad`, read whichever record is kept at the time of the
 * tap. After a successful claim the record itself is changed, and the events tell the open list
 * and other listeners.
 */
import { PlayerAvatar } from '#common/PlayerAvatar.ts'
import { showRankedPlayer } from '#common/ranking/places.ts'
import { TouXian } from '#common/TouXian.ts'
import { Component, Label } from '#engine'
import { GameEnum } from '#enums/GameEnum.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { GameTool } from '#utils/GameTool.ts'
import type { Achiever, MilestoneState } from './messages.ts'

export interface Milestone extends MilestoneState {
  /** In the order in which they reached it. */
  topFiveList: readonly Achiever[]
}

const { cannot, can, has } = GameEnum.rewardEnum

/** A goal of the whole server, with the first who reached it. */
export class RankRewardItem extends Component implements ListCell<Milestone> {
  /**
   * Undefined until the first `showItem`; until then the info button sends an empty list and a
   * claim does nothing.
   */
  private milestone: Milestone | undefined

  override onLoad(): void {
    this.need('btnUnfinished').on('touchend', () => TipMgr.langTip(1117 /* 尚未达成 */))
    this.need('btnInfo').on('touchend', () =>
      UIMgr.dispatch(UIEnums.RANKTOPFIVE, 'RANKTOPFIVE', this.milestone?.topFiveList ?? []),
    )
    onRequestTap(this.need('btnReward'), () => this.claim())
  }

  showItem(milestone: Milestone): void {
    const { rankingId, state } = milestone
    const row = DBMgr.row('RankingRewardDB', rankingId)
    this.milestone = milestone
    this.need('describe', Label).text = row?.describe ?? ''
    GameTool.updateItems(this.need('rewards'), row?.reward)
    this.showFirst(milestone.topFiveList[0])
    // The three states exclude each other: with `can` only the reward button shows, with `has`
    // only the claimed mark and its mask.
    this.need('btnUnfinished').active = state === cannot
    this.need('btnReward').active = state === can
    this.need('already').active = this.need('imgMask').active = state === has
  }

  /**
   * The first entry of the list is the earliest achiever; an empty list gives undefined and shows
   * the vacant place instead.
   */
  private showFirst(first: Achiever | undefined): void {
    this.need('PlayerAvatar', PlayerAvatar).node.active = first !== undefined
    this.need('nobody').active = !first
    if (first) showRankedPlayer(this.node, first, first.lv)
    else this.need('TouXian', TouXian).updateView(0, DBMgr.getLang(1469 /* 虚位以待 */))
  }

  private claim(): void {
    // Held in a local because the cell may be given another record before the reply comes; the
    // reply must mark the one that was claimed.
    const { milestone } = this
    if (!milestone) return
    Http.send(12804, { rankingId: milestone.rankingId }, () => {
      // Has to come before RANKREWARDHANDLE: the list sorts by `state` as soon as it hears the
      // event, and this moves the record to the end.
      milestone.state = has
      TipMgr.showItems(DBMgr.row('RankingRewardDB', milestone.rankingId)?.reward)
      MsgMgr.emit('UPDATERANKRED')
      MsgMgr.emit('RANKREWARDHANDLE')
    })
  }
}
