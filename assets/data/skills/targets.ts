import { TargetGroup as Group, TargetRule as Rule } from '#scene/kinds.ts'
import type { Target } from './skill.ts'

const target = (id: number, words: string, group: number, rule: number, ...par: number[]): Target => ({
  row: { id, target: group, targetType: rule, par },
  words,
})

const LOWEST = 1
const HIGHEST = 2
const ANYWHERE = 0
/** Pixels: farther than the screen is wide. */
const SIGHT = 2000

/** Whoever the caster's blow or the skill's projectile touches. */
export const struck = target(1, '命中的敌人', Group.Enemies, Rule.InAttackBox)
export const self = target(2, '自身', Group.Self, Rule.All)
export const allies = target(3, '全体同伴', Group.Allies, Rule.All)
export const nearest = target(4, '最近的敌人', Group.Enemies, Rule.Nearest, SIGHT)
export const enemies = target(5, '全体敌人', Group.Enemies, Rule.All)
export const weakestAlly = target(6, '生命比例最低的同伴', Group.Allies, Rule.ByHealthShare, LOWEST)
export const strongest = target(7, '攻击力最高的敌人', Group.Enemies, Rule.ByAttack, HIGHEST)
export const threeAtRandom = target(8, '随机三名敌人', Group.Enemies, Rule.Random, ANYWHERE, 3)
/** The fighter whom a trigger hands over: the attacker, the victim or the healed one. */
export const thatOne = target(9, '该目标', Group.Trigger, Rule.All)
export const otherAllies = target(10, '其他同伴', Group.OtherAllies, Rule.All)
export const farthest = target(11, '最远的敌人', Group.Enemies, Rule.Farthest, SIGHT)
export const weakest = target(12, '生命比例最低的敌人', Group.Enemies, Rule.ByHealthShare, LOWEST)
/** Bosses are too heavy to be dragged about. */
export const lesserEnemies = target(13, '首领以外的全体敌人', Group.LesserEnemies, Rule.All)
