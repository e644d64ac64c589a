import type { Game } from '#src/Game.ts'

/**
 * Heads, boss bars, power buttons, damage panels and the test panel. `Game` calls these hooks at the moments of a fight.
 * The frame around them (layout, sliding, countdown, speed, wave and kill progress) is `HudFrame`.
 */
export class BattleHud {
  private readonly game: Game

  constructor(game: Game) {
    this.game = game
  }

  /** Set-up, before teams and mode are read: back to the empty state, in the layout of this fight. */
  reset(): void {}

  /** Set-up, once teams, powers (`_skill1Id`...), conveyors and waves are known: power buttons, panels, auto marks. */
  prepare(): void {}

  /** The HUD starts to slide in: opens the panel that the player left open. */
  entering(): void {}

  /** The HUD has arrived: test panel, damage and rank panels, the boss bar's opacity. */
  arrived(): void {}

  /** The own heroes were made: shows their bars, zeroes their rows in the damage or test panel. */
  heroesCreated(): void {}

  /** An opposing line-up is about to be made: hides its heads and shows their strip. */
  opponentsComing(): void {}

  /** A hero of this own team fell and its list is in a new order: rewrites the team's rows in the damage panel. */
  teamReordered(_team: number): void {}

  /** Every frame of a running fight: the rage bars. */
  update(_dt: number): void {}

  /** The fight is over: buff icons, rage bars, test panel, what the boss bar remembers. */
  clear(): void {}
}
