/*
 * Draws one boss reward with its progress and claim button. `showItem` compares the player's
 * highest storey with the one the reward asks for and keeps the result, which then decides the
 * caption, its colours and whether a tap counts. A tap passes the id to the entry's `claim`, and
 * the row changes when the list is set again.
 */
import { Button, Component, Label } from '#engine'
import type { ListCell } from '#koru/ui/cells.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { GameTool } from '#utils/GameTool.ts'
import { progressText } from './rules.ts'

export interface BossRewardEntry {
  id: number
  isAwarded: boolean
  claim(id: number, index: number): void
}

const REACHED = { color: '#FFF7DD', outline: '#a15e2a' }
const UNREACHED = { color: '#ffffff', outline: '#565857' }

/** A boss reward in the list. */
export class GuixuLeaderRewardItem extends Component implements ListCell<BossRewardEntry> {
  private entry: BossRewardEntry | undefined
  private index = 0
  private isReached = false

  override onLoad(): void {
    onRequestTap(this.need('btn'), () => this.leaderRewardHandler())
  }

  showItem(entry: BossRewardEntry, index: number): void {
    const reward = DBMgr.row('GuixuBossRewardDB', entry.id)
    const highest = UserModel.instance.maxGuiXuStorey
    if (!reward) return
    this.entry = entry
    this.index = index
    // Reaching the storey itself is enough: a reward for storey 20 opens at 20, not at 21.
    this.isReached = highest >= reward.GuixuChapterId
    GameTool.updateItems(this.need('rewards'), reward.BossReward)
    this.need('name', Label).text = reward.name + progressText(highest, reward.GuixuChapterId)
    // A claimed reward swaps the button for the `claimed` mark; one that is out of reach keeps the
    // button but disables it.
    this.need('btn').active = !entry.isAwarded
    this.need('btn', Button).interactable = this.isReached
    this.need('claimed').active = entry.isAwarded
    this.showCaption()
  }

  private showCaption(): void {
    const label = this.need('btn/lb', Label)
    const { color, outline } = this.isReached ? REACHED : UNREACHED
    label.text = this.isReached ? DBMgr.getLang(1225 /* 领取 */) : DBMgr.getLang(1453 /* 未达成 */)
    label.node.color = color
    label.outline = outline
  }

  private leaderRewardHandler(): void {
    // Repeats the condition behind `interactable`, and also covers a row that has no entry yet.
    if (this.isReached && this.entry) this.entry.claim(this.entry.id, this.index)
  }
}
