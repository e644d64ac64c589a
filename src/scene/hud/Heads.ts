/*
 * Keeps the bars of both sides in step with the fighters. A fighter's place in one of the id lists
 * of `Game` picks his bar, except in a duel, where a listed hero gets his side's large bar. Full
 * redraws go through a list in order and look again for the fallen a little later, while health,
 * energy and effects reach single bars through methods of their own. Effects are also counted per
 * fighter, so that their icons can be rebuilt once heroes have moved to other bars. `reset` picks
 * the layout, so it comes before the first drawing of a fight.
 */
import { type Node, Sprite, type TouchInfo } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { TickerMgr } from '#koru/ticker/TickerMgr.ts'
import { fightTimers } from '#koru/ticker/TimeMgr.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Game } from '#src/Game.ts'
import { GameTool } from '#utils/GameTool.ts'
import { sameId } from '#utils/num.ts'
import { heroNode, opponentNode, roleOf } from '../game/fighters.ts'
import { FULL_ENERGY, type RoleBase } from '../RoleBase.ts'
import { showBuffsOf } from './buffLookup.ts'
import { HeroBar } from './HeroBar.ts'
import { fromLeft, fromRight, showIcon } from './screen.ts'

declare module '#types' {
  interface Events {
    /** The heroes of both teams, for the secret realm's own health window. */
    DAOYUNTEAMHP: [heroes: string[]]
  }
}

type Effect = Row<'SkillEffectDB'>

/**
 * Full lengths, health before energy: a hero at half health gets 130 * 0.5 = 65.
 */
const WIDTHS = [130, 126] as const
const TWO_TEAM_WIDTHS = [87, 87] as const
/** Seconds of game time after a redraw at which the fallen are looked for again. */
const GREY_DELAY = 0.5

/** The bars of the player's heroes and of an opponent's: who has which, and what each shows. */
export class Heads {
  readonly #game: Game
  readonly _hps: Node
  readonly _hps1: Node
  readonly #classic: readonly HeroBar[]
  readonly #twoTeams: readonly HeroBar[]
  readonly #opponents: readonly HeroBar[]
  /** In a duel one hero fights at a time. */
  readonly _bigHp1: HeroBar
  readonly _bigHp2: HeroBar
  /**
   * Either `#classic` or `#twoTeams`; a duel's large bar is chosen without it.
   */
  #own: readonly HeroBar[]
  /** The effects on each hero's bar, which follow him to another bar, with the counts of their events added up. */
  readonly _allBuff = new Map<RoleBase, Map<Effect, number>>()

  constructor(game: Game) {
    this.#game = game
    this._hps = game.need('hps')
    this._hps1 = game.need('hps1')
    const teams = game.need('ui/newOperation')
    this.#classic = [1, 2, 3].map(n => new HeroBar(this._hps.need(`hp${n}`), WIDTHS))
    this.#opponents = [1, 2, 3].map(n => new HeroBar(this._hps1.need(`hp${n}`), WIDTHS))
    // The numbers run on across both teams: 4 gives `hps2/hp4` at index 3, so one list of ids can
    // cover all six.
    this.#twoTeams = [1, 2, 3, 4, 5, 6].map(n => new HeroBar(teams.need(`hps${n > 3 ? 2 : 1}/hp${n}`), TWO_TEAM_WIDTHS))
    this._bigHp1 = new HeroBar(game.need('topui/bigHp1'), undefined)
    this._bigHp2 = new HeroBar(game.need('topui/bigHp2'), undefined)
    this.#own = this.#classic
    // Both layouts get their listeners here, so switching `#own` later needs no new ones.
    for (const { node } of this.#ownBars) node.on('touchend', this.hpHandler, this)
    for (const { node } of this.#enemyBars) node.on('touchend', this.hp1Handler, this)
  }

  get #ownBars(): HeroBar[] {
    return [...this.#classic, ...this.#twoTeams, this._bigHp1]
  }

  get #enemyBars(): HeroBar[] {
    return [...this.#opponents, this._bigHp2]
  }

  reset(): void {
    this.clear()
    this.changePlayerHps()
    // Both layouts are hidden, not just the current one, since the fight before may have used the
    // other.
    for (const { node } of [...this.#ownBars, ...this.#enemyBars]) node.active = false
    this._hps.active = false
    this._hps1.active = false
    this._hps.x = fromLeft(185)
    this._hps1.x = fromRight(185)
    this._bigHp1.node.x = fromLeft(265)
    this._bigHp2.node.x = fromRight(265)
  }

  clear(): void {
    this._allBuff.clear()
    for (const bar of [...this.#ownBars, ...this.#enemyBars]) {
      bar.buffs.clear()
      bar.energy = 0
    }
  }

  changePlayerHps(): void {
    this.#own = SceneModel.isNewOperation ? this.#twoTeams : this.#classic
  }

  /**
   * A search that found nobody passes -1, which must not reach the duel's bar. It reads `#own[-1]`
   * instead, which is undefined, and callers then draw nothing.
   */
  #ownBar(place: number): HeroBar | undefined {
    return place >= 0 && SceneModel.mode.duel ? this._bigHp1 : this.#own[place]
  }

  #enemyBar(place: number): HeroBar | undefined {
    return place >= 0 && SceneModel.mode.duel ? this._bigHp2 : this.#opponents[place]
  }

  /** Heroes are told by their nodes' names, which clones and summons don't share. */
  #barOf({ isOwn, name }: RoleBase, own = this.#game._list): HeroBar | undefined {
    return isOwn
      ? this.#ownBar(own.findIndex(id => name === `player${id}`))
      : this.#enemyBar(this.#game._pvpList.findIndex(id => name === `eplayer${id}`))
  }

  updatePlayerHp(fighter: RoleBase): void {
    const bar = this.#barOf(fighter)
    if (bar) bar.health = fighter.vo.curHp / fighter.vo.hp
  }

  updatePlayerEnergy(fighter: RoleBase): void {
    const bar = this.#barOf(fighter)
    if (bar) bar.energy = fighter.energy / FULL_ENERGY
  }

  /** Draws the player's bars anew, in the order of `_list`, and tells each hero whether he leads. */
  updatePlayerHps(): void {
    const game = this.#game
    const { isNewOperation, mode, captainid, captainid2 } = SceneModel
    const twoTeams = game._skillcell2 !== undefined
    // Two teams without the two-team layout: no bar is drawn here, and the ids go to a window
    // instead.
    const ownWindow = twoTeams && !isNewOperation
    this._hps.active = !mode.duel && !twoTeams
    this._hps.need('zd_icon_duizhang').active = sameId(game._list[0], captainid)
    for (const bar of this.#own) bar.node.active = false
    for (const [place, id] of game._list.entries()) {
      const fighter = heroNode(game, id)
      // The captain of either team counts, while the icon above looks only at the first hero in
      // `_list`.
      if (fighter) fighter.captain = sameId(id, captainid) || sameId(id, captainid2)
      if (!ownWindow) draw(this.#ownBar(place), id, fighter)
    }
    if (!ownWindow) TickerMgr.setTimeout(GREY_DELAY, () => this.updateHeads())
    else if (UIMgr.isShow(UIEnums.DAOYUNTEAMHP)) MsgMgr.emit('DAOYUNTEAMHP', game._list)
    else UIMgr.dispatch(UIEnums.DAOYUNTEAMHP, 'DAOYUNTEAMHP', game._list)
  }

  /** The same for the opponent's. */
  updatePlayerHps1(): void {
    const game = this.#game
    this._hps1.active = !SceneModel.mode.duel
    this._hps1.need('zd_icon_duizhang').active = sameId(game._pvpList[0], SceneModel.ecaptainid)
    for (const bar of this.#opponents) bar.node.active = false
    for (const [place, id] of game._pvpList.entries()) {
      const fighter = opponentNode(game, id)
      if (fighter) fighter.captain = sameId(id, SceneModel.ecaptainid)
      draw(this.#enemyBar(place), id, fighter)
    }
    TickerMgr.setTimeout(GREY_DELAY, () => this.updateHeads1())
  }

  updateHeads(): void {
    const { running, mode } = SceneModel
    // This also runs from a delayed call, by which time the fight may have stopped.
    if (!running || this.#game._skillcell2) return
    for (const [place, id] of this.#game._battleList.entries()) {
      const bar = this.#ownBar(place)
      if (bar) bar.fallen = isDown(heroNode(this.#game, id))
    }
    if (!mode.duel) return
    // Index 0 is left out below: the two small heads belong to the heroes at 1 and 2.
    const heroes = mode.duel.heroes()
    for (const place of [1, 2]) {
      const id = heroes[place]
      const head = this._bigHp1.node.need(`head${place}/img`, Sprite)
      // With only two heroes, `heroes[2]` is undefined: that head is hidden, and `hasFallen` isn't
      // asked about it.
      this._bigHp1.node.need(`head${place}`).active = id !== undefined
      showIcon(head.node, roleOf(id)?.icon)
      head.grey = id !== undefined && mode.duel.hasFallen(id)
    }
  }

  updateHeads1(): void {
    if (!SceneModel.running) return
    for (const [place, id] of this.#game._pvpList.entries()) {
      const bar = this.#enemyBar(place)
      if (bar) bar.fallen = isDown(opponentNode(this.#game, id))
    }
  }

  /** An effect with icons came or went. Heroes of the second team show none. */
  hpBarBuff(effect: Effect, shown: boolean, fighter: RoleBase, stacks = 1): void {
    // Effects find their place in `_battleList`, whereas health and energy use `_list`.
    const bar = this.#barOf(fighter, this.#game._battleList)
    if (bar) {
      GameTool.addHpbuff(shown, bar.buffs, effect, `buff${effect.id}`, stacks, 'vfxBuffIcon', true)
      // Counted only where a bar was found, so `refreshHpBuff` can't bring back effects that came
      // to a hero without one.
      this.addAllBuff(effect, shown, fighter, stacks)
    } else if (!fighter.isOwn && fighter.isBoss) this.#game.hud.boss.showBuff(effect, shown, fighter, stacks)
  }

  addAllBuff(effect: Effect, added: boolean, fighter: RoleBase, stacks = 1): void {
    const effects = this._allBuff.get(fighter) ?? new Map<Effect, number>()
    // Two stacks added and one taken leave 1; taking another gives 0 and drops the effect. A
    // removal with no arrival before it ends the same way, so no negative count is stored.
    const left = (effects.get(effect) ?? 0) + (added ? stacks : -stacks)
    if (left > 0) effects.set(effect, left)
    else effects.delete(effect)
    this._allBuff.set(fighter, effects)
  }

  /** After a death the bars have changed hands: the icons of the living follow them. */
  refreshHpBuff(): void {
    fightTimers.setTimeout(() => {
      // Copied before clearing, because `hpBarBuff` below fills the same map again. Fighters who
      // are skipped, or have no bar now, are thereby forgotten.
      const known = [...this._allBuff]
      this._allBuff.clear()
      for (const { buffs } of [...this.#ownBars, ...this.#enemyBars]) buffs.clear()
      for (const [fighter, effects] of known) {
        if (!fighter.valid || fighter.isDie) continue
        for (const effect of effects.keys()) {
          // The fighter's own record gives the number of stacks, not the sum kept here. An effect
          // that he no longer holds isn't drawn again.
          const held = fighter.vo.buffs[effect.id]
          if (held) this.hpBarBuff(effect, true, fighter, held.superpositionNum)
        }
      }
    }, 1)
  }

  /**
   * Touching `hp3` gives index 2, or 0 in a duel. Without a target the index is NaN and no id is
   * found.
   */
  hpHandler({ target }: TouchInfo): void {
    const hero = heroNode(this.#game, this.#game._list[placeOf(target)])
    showBuffsOf(hero, 'alias', target, 300, 0)
  }

  hp1Handler({ target }: TouchInfo): void {
    const hero = opponentNode(this.#game, this.#game._pvpList[placeOf(target)])
    showBuffsOf(hero, 'alias', target, -150, 0)
  }
}

/** "hp3" is the third bar. */
const placeOf = (bar: Node | undefined) => (SceneModel.mode.duel ? 0 : Number(bar?.name.slice(2)) - 1)
/**
 * A hero without a node counts as fallen, so his bar stays but turns grey.
 */
const isDown = (fighter: RoleBase | undefined) => !fighter || fighter.isDie

function draw(bar: HeroBar | undefined, id: string, fighter: RoleBase | undefined): void {
  if (!bar) return
  bar.node.active = true
  bar.showHero(roleOf(id))
  bar.fallen = isDown(fighter)
  // The dead show an empty bar whatever `curHp` still says, and so does an id without a fighter.
  bar.health = fighter && !fighter.isDie ? fighter.vo.curHp / fighter.vo.hp : 0
  bar.energy = (fighter?.energy ?? 0) / FULL_ENERGY
}
