/*
 * Fills the two displays under the countdown, which stand apart: one marks the results of a
 * series, the other compares the races of a duel's leading fighters. Each call reads the game and
 * SceneModel afresh and switches its own display on or off, so teams, waves and mode must be set
 * before it. Nothing is kept between calls except the nodes.
 */
import { type Node, Sprite } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Game } from '#src/Game.ts'
import { roleOf } from '../game/fighters.ts'
import { showFrame } from './screen.ts'

/** A race's bonus against another that counts as strong, in ten-thousandths. */
const STRONG_BONUS = 2000

/** How the two sides stand to each other, under the countdown: the matches of a series, or the races of a duel. */
export class Matchup {
  readonly #game: Game
  readonly #matches: Node
  readonly #races: Node

  constructor(game: Game) {
    this.#game = game
    this.#matches = game.need('topui/multiResult')
    this.#races = game.need('topui/kezhi')
  }

  initMultiResult(): void {
    this.#matches.active = SceneModel.mode.series !== undefined
    for (const [
      index,
      {
        children: [mark],
      },
    ] of this.#matches.children.entries()) {
      // A place without a recorded match hides its mark; a recorded result other than 1 gets the
      // second picture.
      if (!mark) continue
      const match = SceneModel.multiresult[index]
      mark.active = match !== undefined
      if (match) showFrame(mark, match.result === 1 ? 'wz_zhandou_sheng' : 'wz_zhandou_fu')
    }
  }

  initKezhi(): void {
    const { _battleList, _waves, _eskillcell } = this.#game
    const own = roleOf(_battleList[0])
    // The first monster of the first wave stands for the other side; the enemy's battle list
    // serves when the wave gives none.
    const other = roleOf(DBMgr.data.MonsterWaveDB[_waves[0] ?? 0]?.monsterID[0] ?? _eskillcell?.battleList[0])
    this.#races.active = Boolean(SceneModel.mode.duel && own && other)
    if (!this.#races.active || !own || !other) return
    this.#races.need('icon1', Sprite).src = `ui/public#${SceneModel.racialTypeImg[own.racialType] ?? ''}`
    this.#races.need('icon2', Sprite).src = `ui/public#${SceneModel.racialTypeImg[other.racialType] ?? ''}`
    const [ours, theirs] = [raceBonus(own, other), raceBonus(other, own)]
    const strong = ours === STRONG_BONUS || theirs === STRONG_BONUS
    const arrow = this.#races.need('jiantou')
    // Equality is tested first, so 2000 against 2000 shows the mutual picture, not the strong one.
    showFrame(arrow, `dk_kldx_${ours === theirs ? 'huxiang' : strong ? 'qiang' : 'luo'}kezhi`)
    // With ours 0 and theirs 2000 the strong picture is turned round.
    arrow.scale = ours < theirs ? -1 : 1
  }
}

function raceBonus(attacker: Row<'RoleDB'>, target: Row<'RoleDB'>): number {
  // A missing row spreads to nothing, so the bonus becomes 0.
  const attributes: Partial<Record<string, number>> = { ...DBMgr.data.AttritubeDB[attacker.attritubeID] }
  return attributes[`damagePer_Racial${target.racialType}`] ?? 0
}
