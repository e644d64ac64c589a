/*
 * Draws one slot per row of `SignInDB` and lets the player claim the rewards there. A slot's stage
 * is worked out anew on each draw from the server's day and the `signInList` kept in `UserModel`,
 * so a redraw needs no request. A tap on a claimable day sends 13002, which names no day; its
 * answer replaces the stored list, and the red dot and the slots are then refreshed.
 */
import { Stage } from '#common/claims.ts'
import { Label, type Node } from '#engine'
import { isLocked } from '#koru/ui/locks.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { GainResult } from '#model/scene/rewards.ts'
import { UserModel } from '#model/UserModel.ts'
import { updateItems } from '#utils/itemCells.ts'
import { int } from '#utils/num.ts'
import { type SignInDay, stageOfDay } from './signIn.ts'

declare module '#types' {
  interface Messages {
    /** Claims all days of the sign-in that can be claimed. */
    13002: { ask: object; answer: { signInList: number[]; rItemMap: ById<number>; shareResult?: GainResult } }
  }
}

/** A reward for each of the server's first eight days; missed days can be made up. */
export class CelebrationSignIn extends UIBase {
  protected override layer = Layer.MAIN
  protected override undisturbed = true
  private readonly slots = this.need('slots')
  private readonly days = Object.values(DBMgr.data.SignInDB)

  override init(): void {
    this.popup = Entrance.POP
    this.tap('btn_yxzl_guanbi', this.hide)
    this.tap('btn_brdl_yulan', () => TipMgr.playVideo('others/kunyulan'))
    for (const [index, day] of this.days.entries()) {
      this.tap(this.slotOf(index), () => this.claimOrTell(day))
    }
    this.draw()
  }

  override flushData(): void {
    this.draw()
  }

  private get today(): number {
    return SceneModel.getOpenSeverDay()
  }

  private slotOf(index: number): Node {
    // Rows count from 0 and nodes from 1: the first row is drawn in `item1`.
    return this.slots.need(`item${index + 1}`)
  }

  private stageOf(day: SignInDay): Stage {
    return stageOfDay(day, this.today, UserModel.instance.signInList)
  }

  private draw(): void {
    for (const [index, day] of this.days.entries()) this.drawSlot(this.slotOf(index), day)
  }

  private drawSlot(slot: Node, day: SignInDay): void {
    const [item, count] = rewardOf(day)
    const name = DBMgr.data.itemsDB[item]?.name ?? ''
    slot.need('lab_name', Label).text = day.name
    // A count of 3 is written as the name followed by `x3`; 1 or 0 leaves the name alone.
    slot.need('lab_num', Label).text = count > 1 ? `${name}x${count}` : name
    const isClaimed = this.stageOf(day) === Stage.CLAIMED
    // tomorrow's reward glows too
    slot.need('eff').active = this.today + 1 >= day.condition && !isClaimed
    // Slots without a `cover` node show the claimed state in their item cell. The cell is given a
    // count of 1 because the real amount stands in `lab_num`.
    const cover = slot.find('cover')
    if (cover) cover.active = isClaimed
    else updateItems(slot.need('view'), [[item, 1]], true, { showtip: false, geted: isClaimed })
  }

  /**
   * Days that are not claimable show the tip of their item. One request serves all days, so
   * further claims are ignored while the slots are locked.
   */
  private claimOrTell(day: SignInDay): void {
    if (this.stageOf(day) !== Stage.CLAIMABLE) TipMgr.itemTip(rewardOf(day)[0])
    else if (!isLocked(this.slots)) this.lockDuring(this.slots, () => this.claim())
  }

  private claim(): void {
    this.request(13002, {}, ({ signInList, rItemMap, shareResult }) => {
      // Must come before `draw`, which reads this list to find the stages.
      UserModel.instance.signInList = signInList
      RedMgr.updateRed(RedMgr.EIGHTDAY)
      this.draw()
      TipMgr.modifyRewardDataTip(rItemMap, shareResult)
    })
  }
}

function rewardOf({ reward: [first] }: SignInDay): [item: number, count: number] {
  // A day without a reward gives `[0, 0]`.
  return [int(first?.[0] ?? 0), int(first?.[1] ?? 0)]
}
