import { figureDrawings } from '#art/paint/figureDrawings.ts'
import { CampEnums } from '#enums/CampEnums.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { HuiJuanModel } from '#modules/huiJuan/HuiJuanModel.ts'
import type { Game } from '#src/Game.ts'
import type { Num } from '#types'
import { int } from '#utils/num.ts'
import { EffectType } from '../kinds.ts'
import { roleOf } from './fighters.ts'
import { paintAhead, paintEffectsAhead } from './paintAhead.ts'
import { giveUp } from './start.ts'

// Skeletons are loaded behind the curtain, so that nothing stalls in the fight.

const monstersOf = (waves: readonly Num[]) => waves.flatMap(id => DBMgr.data.MonsterWaveDB[id]?.monsterID ?? [])

/** Loads the monsters of these waves. Answers the waves, or nothing where no monsters come. */
export function prevloadMonster(game: Game, waves: readonly Num[]): readonly Num[] | undefined {
  if (game.isPvp || SceneModel.testModel) {
    game._rolecmp = true
    return undefined
  }
  const actors = new Set<string>()
  for (const id of monstersOf(waves)) {
    const role = DBMgr.data.RoleDB[id]
    if (!role) {
      fail(game, `找不到ROLEDB：:${id}`)
      return undefined
    }
    actors.add(role.actorID)
  }
  HuiJuanModel.sendUnlockMonster([...actors])
  const paths = [...actors].map(actor => `role/${actor}`)
  loadSkeletons(game, paths, '加载人物错误:', '_rolecmp')
  return waves
}

/** Loads the effects of the heroes' cards, of the team powers and of the bosses in these waves. */
export function prevloadSkill(game: Game, waves: readonly Num[] = []): void {
  if (SceneModel.testModel) {
    game._skillcmp = true
    return
  }
  const heroes = [
    ...(game.mode.duel?.heroes() ?? UserModel.instance.battleList),
    ...(game._eskillcell?.battleList ?? []),
  ]
  const bosses = monstersOf(waves).filter(id => DBMgr.data.RoleDB[id]?.objectType === CampEnums.BOSS)
  const skills = [
    ...heroes.flatMap(activeSkills),
    ...[game._skill1Id, game._skill2Id, game._eskill1, game._eskill2],
    ...bosses.flatMap(id => untilUnknown(activeSkills(id))),
  ]
  const paths: string[] = []
  for (const id of skills) game.parseSkillEffect(DBMgr.data.SkillDB[id], paths)
  const attacks = [...heroes, ...monstersOf(waves)].flatMap(id => roleOf(id)?.baseSkillLvGroupId ?? [])
  paintEffectsAhead(game, [...game._checkEnds, ...attacks])
  paintAhead(
    game,
    heroes.flatMap(id => roleOf(id) ?? []).map(({ actorID }) => `role/${actorID}`),
  )
  loadSkeletons(game, [...new Set(paths)], '加载技能错误:', '_skillcmp')
}

const activeSkills = (role: Num) => roleOf(role)?.activeSkillLvGroupId ?? []

function untilUnknown(skills: readonly number[]): readonly number[] {
  const unknown = skills.findIndex(id => !DBMgr.data.SkillDB[id])
  return unknown < 0 ? skills : skills.slice(0, unknown)
}

/** Adds the effects of a skill, and of the skills that it leads to, to `paths`. */
export function parseSkillEffect(game: Game, skill: Row<'SkillDB'> | undefined, paths: string[]): void {
  if (!skill || game._checkEnds.has(skill.skillID)) return
  game._checkEnds.add(skill.skillID)
  const look = DBMgr.data.SkillVFXDB[skill.action]
  for (const name of [look?.vfxAttack, look?.vfxAttack2, look?.vfxBackdrop]) {
    // Tables write "0" for none.
    if (name && name.length > 1) paths.push(`effect/${name}`)
  }
  const cast = skill.effectID.flat().flatMap(id => {
    const effect = DBMgr.data.SkillEffectDB[id]
    return effect?.effectType2 === EffectType.Cast ? [int(effect.effectType2Par.flat()[0])] : []
  })
  for (const id of [...cast, skill.effectID2, skill.effectID3]) {
    if (id) parseSkillEffect(game, DBMgr.data.SkillDB[id], paths)
  }
}

function loadSkeletons(game: Game, paths: string[], complaint: string, flag: '_rolecmp' | '_skillcmp'): void {
  const start = () => {
    game[flag] = true
    game.tryEnd()
  }
  const loaded = (error: Error | undefined) => {
    if (error) return fail(game, complaint + error.message)
    for (const path of paths) hold(path)
    paintAhead(game, paths)
    // What is painted later would pop up in the middle of the fight.
    figureDrawings.whenPainted(game.node, game.attempt.guard(start))
  }
  const requests = paths.map(path => ({ kind: 'spine' as const, path }))
  ResMgr.loadResArrayTypes(requests, undefined, game.attempt.guard(loaded))
}

/** One reference until the fight ends; the second fight of a series finds it there. */
function hold(path: string): void {
  const asset = ResMgr.getRes(path, 'spine')
  if (!asset || ResMgr.gamespines.has(path)) return
  asset.refs++
  ResMgr.gamespines.set(path, asset)
}

function fail(game: Game, complaint: string): void {
  TipMgr.showTip(complaint)
  giveUp(game)
}
