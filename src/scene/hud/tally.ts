import type { SkillRow } from '#db/SkillDB.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Game } from '#src/Game.ts'
import type { Num } from '#types'
import { SkillType } from '../kinds.ts'
import type { RoleBase } from '../RoleBase.ts'
import { Figure } from './Panels.ts'
import { TREASURE_SLOTS } from './panelLayout.ts'

// Who dealt, took and healed how much: counted for the result, and shown at once in the live panel.

const add = (totals: ById<number>, key: Num, amount: number) => (totals[key] = (totals[key] ?? 0) + amount)

/** What a clone does and suffers counts for its host. */
const accountOf = (fighter: RoleBase) => (fighter.vo.isImage && fighter.vo.imageHost?.name) || fighter.name

export function countDamage(game: Game, attacker: RoleBase, target: RoleBase, value: number, skill?: SkillRow): void {
  const amount = attacker === target ? 0 : Math.abs(value)
  const byHero = attacker.isOwn && !attacker.isPet
  if (skill?.skillType === SkillType.Treasure) {
    countUltimate(game, attacker, skill, 'hurts', amount)
    // the total that goes to the server holds the player's ultimates twice: here, and as hits of his side
    if (attacker.isOwn) game._allhurt += amount
  }
  add(SceneModel.hurtlist, accountOf(attacker), amount)
  add(SceneModel.injuredlist, accountOf(target), amount)
  if (byHero) game._allhurt += amount
  if (byHero) showTotal(game, attacker, Figure.DAMAGE, SceneModel.hurtlist)
  else showTotal(game, target, Figure.TAKEN, SceneModel.injuredlist)
}

export function countHealing(game: Game, healer: RoleBase, effective: number, skill?: SkillRow): void {
  const amount = Math.floor(Math.abs(effective))
  if (skill?.skillType === SkillType.Treasure) countUltimate(game, healer, skill, 'treatment', amount)
  add(SceneModel.treatmentlist, healer.name, amount)
  showTotal(game, healer, Figure.HEALING, SceneModel.treatmentlist)
}

/** Treasure 1 is the first team's, 2 the enemy's and 3 the second team's. */
function countUltimate(
  game: Game,
  caster: RoleBase,
  skill: SkillRow,
  what: 'hurts' | 'treatment',
  amount: number,
): void {
  const treasure = !caster.isOwn ? 2 : skill.skillID === game._skill3Id ? 3 : 1
  const id = SceneModel[`gubao${treasure}`][SceneModel.gameindex] ?? 0
  const total = add(SceneModel[`gubao${treasure}${what}`], id, amount)
  const slot = TREASURE_SLOTS[treasure === 3 ? 1 : 0]
  if (caster.isOwn && slot) game.initLab(slot, what === 'hurts' ? Figure.DAMAGE : Figure.HEALING, total)
}

function showTotal(game: Game, fighter: RoleBase, kind: Figure, totals: ById<number>): void {
  const second = fighter.teamTag === 2
  const place = (second ? game._battleList2 : game._battleList).findIndex(id => fighter.name === `player${id}`)
  const total = totals[fighter.name]
  if (place < 0 || !total) return
  if (SceneModel.testModel) game.hud.tools?.showTotal(place, kind, total)
  else game.initLab(place + (second ? 5 : 1), kind, total)
}

/** An enemy died of a hit. */
export function hurtDie(_victim: RoleBase, killer: RoleBase): void {
  if (killer.valid) killer.killNum++
}
