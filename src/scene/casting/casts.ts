/*
 * Decides when a fighter casts a skill that cleared cards or other skills call for, and keeps the
 * meters that such clears fill. A clear is traced to its hero and skill, pays energy, and then
 * either goes to `atk` at once or waits in the hero's `list`. Skills set off by skills take a
 * similar path, but one without an action creates its objects directly. The ultimates' meters, the
 * cooldown and the remaining casts of the opponent's creature are kept on the shared `Game`.
 */
import { CardType, MAX_RUN, type SkillClearInfo } from '#common/conveyor/cards.ts'
import type { SkillRow } from '#db/SkillDB.ts'
import { CampEnums } from '#enums/CampEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Game } from '#src/Game.ts'
import { int } from '#utils/num.ts'
import { listedId } from '../fighter/sides.ts'
import { playSound } from '../fighter/sounds.ts'
import { cooldownOf, heroNode, opponentNode } from '../game/fighters.ts'
import { Power } from '../hud/Powers.ts'
import { EffectType, SkillType } from '../kinds.ts'
import type { RoleBase } from '../RoleBase.ts'
import { announceUse } from '../skills/announce.ts'
import { hasEffectOfType, visualOf } from '../skills/rows.ts'
import { createSkill } from './objects.ts'

// From cleared cards, and from skills that set others off, to a fighter's cast.

const CLEAR_SOUND = 3003
const ENERGY_A_CARD = 20

export function skillClear(game: Game, clear: SkillClearInfo): void {
  if (game._bossshowshan) return
  playSound(CLEAR_SOUND)
  const hero = heroOf(game, clear)
  if (!hero || hero.isDie) return
  const skill = DBMgr.row('SkillDB', skillOf(hero, clear))
  if (!skill) return
  const { num, pnum, pid } = clear
  // Tallies count the clear itself, so they rise even if the cast has to wait.
  if (num === MAX_RUN) hero.vo.teamClear19num3++
  skill.clearnum = num
  if (hero.isOwn) game._clears[num] = (game._clears[num] ?? 0) + 1
  if (skill.skillType === SkillType.Card) {
    // The gain comes before `updateEnergy`, where a hero with a talent spends a full bar. At 60
    // energy a run of 3 adds 60, the setter caps the sum at 100, and the talent takes it down to
    // 0.
    if (!hero.vo.prohibitenergy) hero.energy += ENERGY_A_CARD * num
    updateEnergy(game, hero)
  }
  const order = { skillid: skill.skillID, num, id: int(clear.tempId || clear.roleid), pnum, pid }
  // Whoever is in the middle of a skill, stunned or in the air gets the order at the end of his
  // queue. The order carries its own `num`, so a waiting cast keeps the length of its run.
  if ((castsSkill(hero) && !hero.canNext) || hero.isVertigo || hero.isFly) hero.list.push(order)
  else hero.atk(order.skillid, order)
  chargeUltimate(game, hero, game._skilladd * num)
}

function heroOf(game: Game, { camp, roleid }: SkillClearInfo): RoleBase | undefined {
  return camp === CampEnums.SELFCAMP ? heroNode(game, listedId(roleid, camp)) : opponentNode(game, roleid)
}

/** A hero who has turned into another casts the skills of his new form. */
function skillOf({ vo }: RoleBase, { type, skillid, num, herodata }: SkillClearInfo): number {
  // Runs count from 1 and the list from 0: a run of 3 reads entry 2, and a missing entry passes 0.
  if (!vo.turned || type > CardType.LAST_HERO) return skillid
  return SceneModel.realskillid(type, vo.baseData.activeSkillLvGroupId[num - 1] ?? 0, num, herodata, vo.baseData)
}

/** A plain attack gives way to any skill; a skill does not. */
function castsSkill(fighter: RoleBase): boolean {
  return fighter.isAtk && !fighter.isNormalAtk
}

/**
 * A clear charges one meter at most, and only if that side has something to charge. Gains stop at
 * `_skillmax`: with a maximum of 100, 95 plus 10 gives 100.
 */
function chargeUltimate(game: Game, hero: RoleBase, gain: number): void {
  const { powers } = game.hud
  if (!hero.isOwn) {
    if (!game._eskill1) return
    game._eskill1energy = Math.min(game._eskill1energy + gain, game._skillmax)
    powers.enemySkill1Handler()
  } else if (hero.teamTag === 2) {
    game._skill3energy = Math.min(game._skill3energy + gain, game._skillmax)
    powers.updateSkill(Power.SECOND_TREASURE)
    powers.skill3Handler(Power.SECOND_TREASURE)
  } else if (game._gubaodata) addGubaoEnergy(game, gain)
}

export function addGubaoEnergy(game: Game, amount: number): void {
  game._skill1energy = Math.min(game._skill1energy + amount, game._skillmax)
  game.hud.powers.updateSkill(Power.TREASURE)
}

export function updateEnergy(game: Game, fighter: RoleBase): void {
  if (fighter.isAll) return
  fighter.updateEnergy()
  game.hud.heads.updatePlayerEnergy(fighter)
}

/** Casts a skill that no card ordered: at once, or as soon as the caster is free. */
export function exeSkillNow(skill: SkillRow, caster: RoleBase, target?: RoleBase): void {
  if (caster.isVertigo) {
    caster.vertigolist.push({ data: skill, source: caster, target })
    return
  }
  const visual = visualOf(skill, caster)
  // Without an action there is no animation to wait for, so the caster's state and queue are left
  // alone.
  if (!visual?.action) {
    announceUse(visual, caster)
    createSkill(skill, caster, target)
    caster.createImageSkill(skill, target)
    return
  }
  const order = { skillid: skill.skillID }
  // `Interrupts` breaks into a running skill, but not into a flight.
  const waits = caster.isFly || (castsSkill(caster) && !hasEffectOfType(skill, EffectType.Interrupts))
  if (!waits) caster.atk(order.skillid)
  else if (hasEffectOfType(skill, EffectType.JumpsQueue)) caster.list.unshift(order)
  else caster.list.push(order)
}

/** The team has reached the next wave and attacks: the cards are in play again. */
export function tranformEnd(game: Game): void {
  if (!SceneModel.running) return
  SceneModel.tranform = false
  game._skillcell.canclear = true
  for (const conveyor of game.conveyors) conveyor.pauseauto = false
}

/** The opponent's creature casts when it is due. Against a line-up of heroes, creatures only watch. */
export function enemySkill2Handler(game: Game): void {
  const pet = game._pet1
  if (!pet?.parent || game.isPvp || game._eskill2cdtime > 0 || game._eskill2times <= 0) return
  // Cooldown and count are spent before the cast is ordered, whatever becomes of it.
  game._eskill2cdtime = cooldownOf(game._eskill2)
  game._eskill2times--
  pet.atk(game._eskill2)
}
