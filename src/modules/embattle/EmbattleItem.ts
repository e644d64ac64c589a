/*
 * Shows one hero of the pool with his health, remaining fights and team, and moves him between
 * teams on a tap. The rules and teams come from `EmbattleModel`; a successful move ends in
 * `announceChange`.
 */
import type { ListCell } from '#koru/ui/cells.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { EmbattleModel } from './EmbattleModel.ts'
import { fightsLeft } from './fightLimits.ts'
import { HeroCard } from './HeroCard.ts'
import type { PoolHero } from './heroPool.ts'
import { refuseForcedHero } from './heroRules.ts'
import { askToTake, holderName } from './otherTeams.ts'

/** A hero in the editor's list. A tap puts him into the team on screen, or takes him out. */
export class EmbattleItem extends HeroCard<PoolHero> implements ListCell<number> {
  #hero = 0

  showItem(hero: number): void {
    const model = EmbattleModel.instance
    const role = model.roleOf(hero)
    this.#hero = hero
    this._data = model.heroMap[hero]
    // the tutorial finds the cell by this name
    this.node.name = `hero${hero}`
    if (!this.data || !role) return
    const holder = model.getEmbattleTeam(model.heroInTeamId(hero))
    this.showHero(this.data, role, 'ui/public2')
    // Health is passed on only where the mode limits it. `selected` is true for a member of any
    // team of this opening, not just the one on screen.
    this.showState({
      health: model.isLimitHeroAlive() ? model.getHeroCurHp(hero) : undefined,
      fights: fightsLeft(model.curTeamId, hero),
      banned: !model.isHeroEnable(hero),
      selected: !!holder,
      team: holderName(holder),
    })
    this.need('recommend').active = hero === model.data.recommendId
  }

  /**
   * Taps count once the scene shows the team, and stop while a leader is being chosen or the teams
   * are on their way.
   */
  protected override get takesTouches(): boolean {
    const { initRoleFinish, isLocked } = EmbattleModel.instance
    return initRoleFinish && !isLocked
  }

  protected onTap({ roleId }: PoolHero): void {
    const model = EmbattleModel.instance
    const hero = this.#hero
    if (refuseForcedHero(model.guide, roleId) || !model.canFight(hero)) return
    const team = model.getCurEmbattleTeam()
    const holder = model.getEmbattleTeam(model.heroInTeamId(hero))
    if (!holder || holder === team) {
      // A refused move, such as a second hero of the same role, changes nothing and so is not
      // announced.
      if (holder ? team.removeHero(hero) : team.addHero(hero)) this.announceChange()
    } else if (!team.isFull) {
      // He stands in another team, so the player is asked first. With a full team on screen the
      // tap does nothing.
      askToTake(DBMgr.getLang(1431 /* 英雄 */), holder, () => {
        // Joining comes first: `addHero` checks again after the question, and if it refuses, he
        // keeps his old place.
        if (!team.addHero(hero)) return
        holder.removeHero(hero)
        this.announceChange()
      })
    }
  }
}
