import { ItemView } from '#common/ItemView.ts'
import { Component, Label, ProgressBar } from '#engine'
import type { Pair } from '#model/db.ts'

/** Bosses stand on every fifth floor, and so do their rewards. */
const FLOORS_PER_REWARD = 5

/** The next boss reward of a tower, and how far the player is on his way to it. Its window hears the tap. */
export class BossRewardButton extends Component {
  private readonly progress = this.need('progressBar', ProgressBar)
  private readonly label = this.need('progressBar/lb', Label)
  private readonly glow = this.need('glow')
  private readonly red = this.need('red')

  /** Whether its reward can be claimed. */
  get isDue(): boolean {
    return this.glow.active
  }

  /** Without a reward there is nothing left to earn, and the button is gone. */
  show(reward: readonly Pair[] | undefined, highest: number, target: number): void {
    this.node.active = reward !== undefined
    const [id = 0, num = 0] = reward?.[0] ?? []
    if (!reward) return
    const isDue = highest >= target
    const floors = isDue ? FLOORS_PER_REWARD : highest % FLOORS_PER_REWARD
    Object.assign(ItemView.in(this.need('cell')), { id, num, showtip: false })
    this.label.text = `${floors}/${FLOORS_PER_REWARD}`
    this.progress.progress = floors / FLOORS_PER_REWARD
    this.glow.active = this.red.active = isDue
  }
}
