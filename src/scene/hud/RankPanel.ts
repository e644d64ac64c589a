/*
 * Shows a ranking in the battle HUD and remembers for each player that his damage once reached a
 * million. load puts placeholders in the lines, waits for the ranking and fills them in;
 * updateMyRankHurt keeps his own figure current and stores it at most once per load. The stored
 * figure is what isPreferred reads.
 */
import { Label, type Node, platform } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Game } from '#src/Game.ts'
import { num } from '#utils/num.ts'
import type { RankEntry, Ranking } from '../modes/BattleMode.ts'

/** A player who once did this much damage sees the ranking first. */
const RANKED_DAMAGE = 1_000_000
const OWN_COLOR = '#2BCB30'

const damageKey = () => `rankHurt${UserModel.instance.uId}`

/** The best three against a ranked boss, the player's next target, and his own damage so far. */
export class RankPanel {
  readonly node: Node
  readonly #game: Game
  readonly _rankUIMyHurt: Label
  /** This fight's damage has been stored. */
  _isStorage = false

  constructor(game: Game) {
    this.#game = game
    this.node = game.need('topui/rankUI')
    this._rankUIMyHurt = this.#label('hurt5')
  }

  #label(name: string): Label {
    return this.node.need(`mainNode/${name}`, Label)
  }

  get isPreferred(): boolean {
    return num(platform.storage.get(damageKey()) ?? 0) >= RANKED_DAMAGE
  }

  /**
   * Both functions are taken off the ranking and called without it as `this`, so they must not
   * depend on it. If load rejects, the placeholders stay and the error goes to the caller.
   */
  async load({ load, format }: Ranking): Promise<void> {
    this._isStorage = false
    this.#show([], -1)
    this._rankUIMyHurt.text = format(0)
    const { entries, target } = await load()
    this.#show(entries, target)
  }

  #show(entries: readonly RankEntry[], targetIndex: number): void {
    // The panel may have been destroyed while load waited for its answer.
    if (!this.node.valid) return
    for (const place of [1, 2, 3]) {
      const entry = entries[place - 1]
      const [name, score] = [this.#label(`name${place}`), this.#label(`hurt${place}`)]
      name.text = entry?.name ?? DBMgr.getLang(1469 /* 虚位以待 */)
      score.text = entry?.score ?? ''
      for (const { node } of [name, score]) node.color = entry?.name === UserModel.instance.name ? OWN_COLOR : '#FFFFFF'
    }
    const target = entries[targetIndex]
    this.#label('name4').text = target?.name ?? ''
    this.#label('hurt4').text = target ? DBMgr.formatNum(target.damage) : ''
    // The index counts from 0: index 4 shows rank 5, while 0 and -1 leave the rank empty.
    this.#label('rank4').text = targetIndex > 0 ? targetIndex + 1 : ''
  }

  updateMyRankHurt(): void {
    const { ranking } = SceneModel.mode
    if (!ranking) return
    const damage = ranking.damage(this.#game)
    this._rankUIMyHurt.text = ranking.format(damage)
    // Stores only the first figure to reach the mark: 1,000,500 is kept even if the fight goes on
    // to 3,000,000.
    if (this._isStorage || damage < RANKED_DAMAGE) return
    this._isStorage = true
    platform.storage.set(damageKey(), String(damage))
  }
}
