/*
 * Shows rewards and, once the player taps them away, lets the game go on. `fill` sorts what
 * `GETITEMS` brings into three forms: a reward record, gained items with their circumstances, or a
 * plain list. Each form has its own way to make the cells, but all of them leave their items in
 * `entries`. On the closing tap `leave` reads these to offer items for use and sends the messages
 * that others wait for.
 */
import { ItemView } from '#common/ItemView.ts'
import { Label, Layout, Skeleton } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'
import { Tool } from '#koru/utils/Tool.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { GainedItems } from '#managers/tip/events.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { pairsOf, type Rewards, type RewardTipData } from '#model/scene/rewards.ts'
import { UserModel } from '#model/UserModel.ts'
import { UnlockReason } from '#modules/mainui/UnlockReason.ts'
import type { Events } from '#types'
import { GameTool } from '#utils/GameTool.ts'
import { num } from '#utils/num.ts'
import { playThenLoop } from '#utils/playOnce.ts'
import { ChaosLabyrinthModel } from '../chaosLabyrinth/ChaosLabyrinthModel.ts'
import { Dialog } from './Dialog.ts'
import { byQuality, centerItems, type Entry } from './rewardList.ts'

declare module '#types' {
  interface Events {
    /** Items that the player may want to use at once. */
    QUICKUSEITEM: [items: number[]]
    DAILYITEMEFFECT: []
    REFRESHLIMITGIFTPOS: []
  }
}

type Gain = Events['GETITEMS'][0]

/**
 * Tested before `isGained` in `fill`, so a gain that fits both forms is shown as a record.
 */
const isRecord = (gain: Gain): gain is RewardTipData => 'isModify' in gain && !!gain.isModify
const isGained = (gain: Gain): gain is GainedItems => 'itemMap' in gain
/** Whether somebody goes on only when the player has seen these rewards. */
const isAwaited = (gain: Gain) => (isRecord(gain) && gain.style === 2) || ('cb' in gain && !!gain.cb)

const REWARD_SOUND = 3018
/** Rewards that fill a row, and as many of each of two lists as need no scrolling. */
const ROW = 5
const SHORT_ROW = 4
/** Ribbon of the labyrinth's double rewards. */
const DOUBLE = 1988

/** What the player has got, at the end of every chain of news. */
export class GetItemTip extends Dialog {
  protected override layer = Layer.MAIN
  protected override undisturbed = true
  private readonly list = this.need('scrollview')
  private readonly cells = this.need('scrollview/view/content')
  /**
   * What `leave` checks for items to use, so each way of showing rewards has to set it.
   */
  private entries: readonly Entry[] = []

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openInTurn('GETITEMS', this.fill, isAwaited)
  }

  override start(): void {
    MsgMgr.emit('SOUND', REWARD_SOUND)
    playThenLoop(this.need('uiEft_gongxihuode', Skeleton), 'uiEft_gongxihuode')
  }

  private fill(gain: Gain): void {
    if (isRecord(gain)) this.showRecord(gain)
    else if (isGained(gain)) this.showGained(gain)
    else this.showAll(gain)
    // A plain list carries neither a text nor a callback.
    const { str = '', cb } = isRecord(gain) || isGained(gain) ? gain : {}
    this.need('strTip').active = str !== ''
    if (str) {
      this.need('strTip/lab1', Label).text = str
      this.list.y = 20
    }
    const goesOn = isRecord(gain) && gain.style === 2
    this.need('pulic_btn_yellow').active = goesOn
    // Background and button do the same. `leave` comes first, so its messages are out before the
    // callback starts whatever follows.
    for (const way of ['heidi', 'pulic_btn_yellow']) {
      this.need(way).once('touchend', () => {
        this.leave(goesOn)
        cb?.()
        this.hide()
      })
    }
  }

  private showRecord({ rewardList, markupType }: RewardTipData): void {
    this.entries = rewardList
    // Takes the count from the list, as the cells are made only further down.
    this.layoutItems(rewardList.length)
    const user = UserModel.instance
    // Items raised for all kinds of reward, joined by those raised for this kind. Without a
    // `markupType` the spread of `false` adds nothing.
    const raised = {
      ...user.gubaoMarkup(SceneModel.gubaoMarkupType.ALL),
      ...(markupType !== undefined && user.gubaoMarkup(markupType)),
    }
    const { dualItemMap, dualCount } = ChaosLabyrinthModel
    // `k` counts in the sorted order, so the ribbon depends on the place too: with `dualCount` 2,
    // a doubled item in third place gets none.
    for (const [k, [item, count, fragments, soul]] of byQuality(rewardList).entries()) {
      const cell = this.cells.add(ItemView.create())
      cell.id = item
      cell.num = count
      cell.realId = soul
      cell.isMarkup = item in raised
      cell.showTag = item in dualItemMap && k < dualCount ? DOUBLE : 0
      // The whole card is seen for a second before it breaks up.
      if (fragments) this.scheduleOnce(() => shatter(cell, fragments), 1)
    }
  }

  private showGained(gain: GainedItems): void {
    const { itemMap, itemMap2 = [], param } = gain
    // An offer has its own pair of lists, so the common list stays unfilled.
    if (param?.state === 2) {
      this.showOffer(itemMap, itemMap2)
      return
    }
    this.showAll(itemMap)
    if (param?.from !== 'alchemy') return
    const line = this.need('labs')
    line.active = true
    line.need('layout/count1', Label).text = `${param.scuessCount}`
    line.need('layout/count2', Label).text = `/${param.sumConut}`
    // From the sixth cell on there is a second row, and the line with the counts has to move.
    if (this.cells.children.length > ROW) line.y = 100
  }

  private showAll(rewards: Rewards): void {
    this.entries = merged(rewards)
    GameTool.updateItems(this.cells, byQuality(this.entries))
    this.layoutItems(this.entries.length)
  }

  private layoutItems(count: number): void {
    // Up to four cells are centered, five get a top padding, and from six on the list keeps the
    // layout of the prefab.
    if (count < ROW) centerItems(this.list, 20)
    // a single full row keeps the same height
    else if (count === ROW) this.cells.need('', Layout).paddingTop = 44
  }

  /** Beside the rewards, what the paid pass would have added. */
  private showOffer(...offers: readonly Rewards[]): void {
    this.need('state2').active = true
    // Only the first list counts as received. The second is merely shown, so `leave` doesn't offer
    // its items for use.
    this.entries = merged(offers[0] ?? [])
    for (const [k, rewards] of offers.entries()) {
      const list = this.need(`state2/scrollView${k + 1}`)
      const entries = merged(rewards)
      GameTool.updateItems(list.need('view/content'), entries)
      if (entries.length <= SHORT_ROW) centerItems(list)
    }
  }

  /** Tells whoever waited for the player to have looked at his rewards. */
  private leave(goesOn: boolean): void {
    // Has to run while `entries` still holds this gain; an empty result opens no window.
    const useful = this.entries.map(([item]) => num(item)).filter(isWorthUsing)
    if (useful.length) UIMgr.dispatch(UIEnums.QUICKUSEITEM, 'QUICKUSEITEM', useful)
    MsgMgr.emit('CHECKFUNOPEN', UnlockReason.TREASURE)
    MsgMgr.emit('DAILYITEMEFFECT')
    MsgMgr.emit('REFRESHLIMITGIFTPOS')
    // Emptied only now, since `showRecord` reads the doubled items for its ribbons; left in place,
    // they would mark the next rewards too.
    ChaosLabyrinthModel.dualItemMap = {}
    ChaosLabyrinthModel.firstItemMap = {}
    if (goesOn) MsgMgr.emit('GETITEMSTYLEBTN')
  }
}

/** A second card turns into its fragments. */
function shatter(cell: ItemView, fragments: number): void {
  cell.transformDebrisEff()
  cell.num = fragments
  // Looks up the fragment by the card's own id, so this may run only once for a cell.
  cell.id = DBMgr.itemToDebrisItemId(cell.id)
}

/** Each item once. What is no item is left out. */
function merged(rewards: Rewards): Entry[] {
  const pairs = pairsOf(rewards).map(([item = 0, count = 0]) => [item, count] as const)
  return Tool.mergeSameItems(pairs).filter(([item]) => item in DBMgr.data.itemsDB)
}

/**
 * `quickUse` is the number the player must own, not the number just gained: with 10, owning 9
 * isn't enough and 10 is. An item with 0 is never offered.
 */
function isWorthUsing(item: number): boolean {
  const { quickUse = 0 } = DBMgr.data.itemsDB[item] ?? {}
  return quickUse > 0 && quickUse <= UserModel.instance.getItemNum(item)
}
