/*
 * Shows a bar with health, energy and buffs for each of the player's heroes, three to a team.
 * DAOYUNTEAMHP brings the hero ids, whose order ties each id to the bar of the same index, and
 * opens the window. Later events carry a fighter, which barOf leads to its bar by name; a tap goes
 * the other way, from the bar's index to the fighter whose buffs are explained.
 */
import { type Node, stage, type TouchInfo, tween } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { heroNode, roleOf } from '#scene/game/fighters.ts'
import { showBuffsOf } from '#scene/hud/buffLookup.ts'
import { HeroBar } from '#scene/hud/HeroBar.ts'
import { FULL_ENERGY, type RoleBase } from '#scene/RoleBase.ts'
import { Game } from '#src/Game.ts'
import type { Events } from '#types'
import { GameTool } from '#utils/GameTool.ts'
import { screenEdge } from '#utils/screenEdges.ts'

const WIDTHS = [81, 82] as const
const SLIDE = { y: 270, seconds: 0.5 }
/** How far the teams stand from the left edge. */
const INSETS = { team1: 57, team2: 154 }
const BUFFS_X = 300

/** The health of both teams while they fight the beast side by side. */
export class DaoyunTeamHp extends UIBase {
  /**
   * Slots 1 to 3 lie under team1 and 4 to 6 under team2. The index is the slot less one, so the
   * hero at index 3 gets hp4 in team2.
   */
  private readonly bars = [1, 2, 3, 4, 5, 6].map(
    slot => new HeroBar(this.need(`team${slot > 3 ? 2 : 1}/hp${slot}`), WIDTHS),
  )
  /** Ids of the heroes, in the order of the bars. */
  private heroes: readonly string[] = []

  override init(): void {
    this.hear('DAOYUNTEAMHP', this.showHeroes)
    this.hear('UPDATEPLAYERHP', this.showHealth)
    this.hear('UPDATEPLAYERENERGY', this.showEnergy)
    this.hear('HPBARBUFF', this.showBuff)
    this.hear('SHOWUI', this.slideIn)
    for (const [index, { node }] of this.bars.entries()) this.tap(node, touch => this.explainBuffs(index, touch))
    for (const [team, inset] of Object.entries(INSETS)) this.need(team).x = inset - screenEdge()
  }

  private fighterOf(id: string | undefined): RoleBase | undefined {
    const game = stage.canvas.find('MainUI/game/Game', Game)
    return game && heroNode(game, id)
  }

  /**
   * An unknown name gives index -1 and so no bar, just like a fighter that is not the player's
   * own; the callers must allow for undefined.
   */
  private barOf({ isOwn, name }: RoleBase): HeroBar | undefined {
    return isOwn ? this.bars[this.heroes.findIndex(id => name === `player${id}`)] : undefined
  }

  private showHeroes(heroes: Events['DAOYUNTEAMHP'][0]): void {
    // Stored before the loop, because showHealth and showEnergy find their bar through these ids.
    this.heroes = heroes
    for (const [index, bar] of this.bars.entries()) {
      const fighter = this.fighterOf(heroes[index])
      // A bar whose id is missing or has no fighter in the scene is hidden, so four heroes leave
      // the last two bars out.
      bar.node.active = fighter !== undefined
      if (!fighter) continue
      bar.showHero(roleOf(heroes[index]))
      this.showHealth(fighter)
      this.showEnergy(fighter)
    }
    this.show()
  }

  private showHealth(fighter: RoleBase): void {
    const bar = this.barOf(fighter)
    // The bar takes a fraction: 300 of 1200 health gives 0.25.
    if (bar) bar.health = fighter.vo.curHp / fighter.vo.hp
  }

  private showEnergy(fighter: RoleBase): void {
    // Fighters marked isAll leave the energy of the bar untouched, though their health is still
    // shown.
    const bar = fighter.isAll ? undefined : this.barOf(fighter)
    if (bar) bar.energy = fighter.energy / FULL_ENERGY
  }

  private showBuff(...[effect, shown, fighter, stacks = 1]: Events['HPBARBUFF']): void {
    GameTool.addHpbuff(shown, this.barOf(fighter)?.buffs, effect, `buff${effect.id}`, stacks, 'vfxBuffIcon', true)
  }

  private explainBuffs(index: number, { target }: TouchInfo): void {
    showBuffsOf(this.fighterOf(this.heroes[index]), 'alias', target as Node, BUFFS_X, 0)
  }

  private slideIn(): void {
    // Only `y` moves here; `x` was set from the insets in init.
    for (const team of Object.keys(INSETS)) tween(this.need(team)).to(SLIDE.seconds, { y: SLIDE.y }, 'circOut').start()
  }
}
