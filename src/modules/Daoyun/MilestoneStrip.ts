import { ItemView } from '#common/ItemView.ts'
import { SktBase } from '#common/SktBase.ts'
import { Label, type Node, Sprite, stopTweens, tween } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import { fillRows } from '#utils/fillRows.ts'
import { damageShare, ENDLESS, getProgress, type RealmBoss, STRIP_WIDTH } from './rules.ts'

const LABEL_OF_DIFFICULTY = 2168

interface Marker {
  slot: Node
  cell: ItemView
  /** Its place, as a share of the bar. */
  pro: number
  /** It was reached before. */
  isOver: boolean
  isLit: boolean
}

/** The rewards for damage at one difficulty, along a bar that the best damage fills. */
export class MilestoneStrip {
  private readonly node: Node
  private readonly bar: Node
  private markers: Marker[] = []

  constructor(node: Node) {
    this.node = node
    this.bar = node.need('bar')
  }

  show({ rewardDb, hp }: RealmBoss, damage: number): void {
    const { targetDamagePer, hardReward, hard, hardPicture } = rewardDb
    const share = damageShare(damage, hp, hard)
    this.markers = []
    fillRows(this.node.need('markers'), targetDamagePer, (slot, milestone, index) => {
      const [id = 0, num = 0] = hardReward[index] ?? []
      const cell = ItemView.in(slot.need('item'))
      const marker = { slot, cell, pro: (index + 1) / targetDamagePer.length, isOver: share >= milestone, isLit: false }
      Object.assign(cell, { id, num, canGetEffect: false, geted: marker.isOver })
      slot.x = STRIP_WIDTH * marker.pro
      slot.need('lb', Label).text = `${milestone / 100}%`
      this.markers.push(marker)
    })
    stopTweens(this.bar)
    this.bar.width = STRIP_WIDTH * getProgress(targetDamagePer, hard, damage, hp)
    showDifficulty(this.node, hardPicture, hard)
  }

  /** Moves the bar to a share of its length. The rewards that it passes light up. */
  fillTo(share: number, done: () => void): void {
    const from = this.bar.width
    const way = STRIP_WIDTH * share - from
    tween(this.bar)
      .custom(2 * share, () => part => {
        this.bar.width = from + way * part
        for (const marker of this.passed) lightUp(marker)
      })
      .call(done)
      .start()
  }

  /** Ticks the rewards that the bar has passed. */
  markClaimed(): void {
    for (const { cell } of this.passed) Object.assign(cell, { canGetEffect: false, geted: true })
  }

  private get passed(): Marker[] {
    return this.markers.filter(({ isOver, pro }) => !isOver && this.bar.width >= STRIP_WIDTH * pro)
  }
}

function lightUp(marker: Marker): void {
  if (marker.isLit) return
  marker.isLit = true
  marker.cell.canGetEffect = true
  const effect = marker.slot.add(SktBase.create('effect/uiEft_dymj_pmts2', false, 'animation'))
  effect.name = 'rewardEffect'
  effect.scale = 0.5
}

/** Fills the badge of a difficulty and its label; the endless one has a mark in the label's place. */
export function showDifficulty(holder: Node, picture: string, hard: number): void {
  holder.need('hardImg', Sprite).src = `ui/Daoyun#${picture}`
  holder.need('hardLbl', Label).text = hard === ENDLESS ? '' : DBMgr.getLang(LABEL_OF_DIFFICULTY + hard)
  holder.need('endless').active = hard === ENDLESS
}
