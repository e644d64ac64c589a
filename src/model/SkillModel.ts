import { intersects, type Rect } from '#engine'
import { CampEnums } from '#enums/CampEnums.ts'
import { SkillCDMgr } from '#managers/SkillCDMgr.ts'
import { isStanding } from '#scene/fighter/sides.ts'
import * as fanOuts from '#scene/rules/fanOuts.ts'
import * as fields from '#scene/rules/fields.ts'
import * as positions from '#scene/rules/positions.ts'
import * as resolve from '#scene/rules/resolve.ts'
import type { SkillBase } from '#scene/skills/SkillBase.ts'
import * as picks from '#scene/targets/picks.ts'
import { findSkillTarget } from '#scene/targets/select.ts'
import { isTarget } from '#scene/targets/tests.ts'

/** How skills take effect, and what all skills of a fight share. */
export class SkillModel {
  /** Trigger kinds that some fighter of this fight has; nobody is told of the others. */
  static allPassive: Partial<Record<number, boolean>> = {}
  /** Effect objects that hit whom they touch. */
  static collisionlist: SkillBase[] = []
  /** The fields on the ground by their type, the oldest first. */
  static _fields: Partial<Record<number, fields.Field[]>> = {}
  /** Scratch box of the target rules. */
  static readonly _rect: Rect = { x: 0, y: 0, width: 0, height: 0 }

  // Hero and cards of the player's current clear and of the one before; with "e" the opponent's.
  static curid = 0
  static curnum = 0
  static previd = 0
  static prevnum = 0
  static ecurid = 0
  static ecurnum = 0
  static eprevid = 0
  static eprevnum = 0

  /** A camp's current clear becomes its previous one, which is the answer. */
  static shiftClear(camp: number, id: number, num: number): { pid: number; pnum: number } {
    if (camp === CampEnums.SELFCAMP) {
      ;[this.previd, this.prevnum, this.curid, this.curnum] = [this.curid, this.curnum, id, num]
      return { pid: this.previd, pnum: this.prevnum }
    }
    ;[this.eprevid, this.eprevnum, this.ecurid, this.ecurnum] = [this.ecurid, this.ecurnum, id, num]
    return { pid: this.eprevid, pnum: this.eprevnum }
  }

  /** The fight is over: nothing of it reaches the next one. */
  static reset(): void {
    this.allPassive = {}
    this.collisionlist = []
    this.clearField()
    this.curid = this.curnum = this.previd = this.prevnum = 0
    this.ecurid = this.ecurnum = this.eprevid = this.eprevnum = 0
    SkillCDMgr.resetCds()
  }

  static exeSkill = resolve.exeSkill
  static skillcondition = resolve.skillcondition
  static exeEffect = resolve.exeEffect

  static findSkillTarget = findSkillTarget
  static isTarget = isTarget
  static validRole = isStanding
  static sortDis = picks.sortDis
  static sortHp = picks.sortHp

  static teamClear = fanOuts.teamClear
  static enemyClear = fanOuts.enemyClear
  static teamPassive = fanOuts.teamPassive
  static teamPassive90 = fanOuts.teamPassive90
  static enemyPassive = fanOuts.enemyPassive
  static enemyPassive98 = fanOuts.enemyPassive98

  static addField = fields.addField
  static removeField = fields.removeField
  static clearField = fields.clearField
  static inField = fields.inField

  static findTarget = positions.findTarget
  static isBestFar = positions.isBestFar
  static playerDie = positions.playerDie
  static playerDis = positions.playerDis
  static knockbackDis = positions.knockbackDis
  static collision = intersects
}
