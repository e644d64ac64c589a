/*
 * Shows whom the team on screen will face and answers taps on the heads and on the boss advice.
 * currentEnemy picks the source, recordsOf turns it into a flat list, and refreshEnemyInfo builds
 * one head per record and leaves the enemy's power in SceneModel.enemyFight. The panel depends on
 * the current team, so tabHandler in team.ts redraws it after a switch.
 */
import { playClick } from '#common/AudioBtn.ts'
import { Label, marks, type Node } from '#engine'
import { CampEnums } from '#enums/CampEnums.ts'
import { TeamEnumMulti } from '#enums/TeamEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { RoleHeadView } from '#modules/HeroView/RoleHeadView.ts'
import { int } from '#utils/num.ts'
import type { EmbattleModel } from '../EmbattleModel.ts'
import type { EnemyPreview, EnemyRecord } from '../EmbattleOptions.ts'
import type { newEmbattle } from '../newEmbattle.ts'

/** The row of heads shrinks where it would be wider than its panel. */
const HEADS = { scale: 0.78, maxWidth: 384 }

export function refreshEnemyInfo(editor: newEmbattle): void {
  const panel = editor.need('enemyinfo')
  const enemy = currentEnemy(editor.model)
  panel.active = !!enemy
  if (!enemy) return
  const heads = panel.need('content')
  const isRobbery = editor.model.data.fromData?.name === 'escort'
  // The panel is filled again on a change of tab; without this the new heads would join the old
  // ones.
  heads.clear()
  for (const record of recordsOf(enemy)) {
    const head = heads.add(RoleHeadView.create())
    head.id = record.heroId ?? record.roleId ?? 0
    head.lv = record.lv
    // Monsters show no stars, even though recordsOf gives a starLv of 1 to those listed as pairs.
    head.starLv = isHero(head) ? record.starLv : 0
    // The escort flag goes onto a copy, so the record held by the model stays as it was.
    head.data = isRobbery ? { ...record, escort: true } : record
    head.on('touchend', () => editor.onClickEnemy(head))
  }
  // This has to follow the loop, because the row's width depends on the heads in it. A row 600
  // wide gets 384 / 600 = 0.64, one 400 wide would get 0.96 and is held at 0.78. An empty row of
  // width 0 gives Infinity, and the minimum is again 0.78.
  heads.scale = Math.min(HEADS.scale, HEADS.maxWidth / heads.width)
  panel.need('title', Label).text = enemy.name
  panel.need('lab2', Label).text = String(enemy.battlePower)
  SceneModel.enemyFight = Number(enemy.battlePower)
}

const isHero = (head: RoleHeadView) => head.roleDB?.objectType === CampEnums.PLAYER

/** In the competition each attack team faces a rival team of its own. */
function currentEnemy({ guide, curTeamId, data: { enemyInfo } }: EmbattleModel): EnemyPreview | undefined {
  // A guide outranks enemyInfo, and its monsters come as pairs, which recordsOf unpacks.
  if (guide)
    return { name: guide.pointname, heroMap: guide.monsterinformation ?? [], battlePower: guide.BattlePower ?? 0 }
  const attackTeams: readonly number[] = TeamEnumMulti.pvpMultiAtk
  // A team that is not among the attack teams gives -1, for which the result list holds no rival,
  // so the common enemyInfo is used.
  const round = attackTeams.indexOf(curTeamId)
  const rival = enemyInfo?.multipvp?.data.multiStartChallengeResultList[round]
  if (!enemyInfo || !rival) return enemyInfo
  // Empty pieces are dropped before the conversion, since Number would turn them into hero 0:
  // '101,,102' becomes 101 and 102.
  const heroids = rival.heroids ?? rival.team.teamHeroIdList.split(',').filter(Boolean).map(Number)
  return { name: enemyInfo.name, heroMap: rival.heroMap, battlePower: rival.fightValue ?? 0, heroids }
}

/** A monster that is listed twice gives one record. */
function recordsOf({ heroMap, heroids }: EnemyPreview): EnemyRecord[] {
  // Pairs of id and level become records keyed by id, and the last pair of an id wins. A map that
  // is already keyed passes through unchanged.
  const byId: ById<EnemyRecord> = Array.isArray(heroMap)
    ? Object.fromEntries(heroMap.map(([id, lv]) => [int(id), { heroId: int(id), lv: int(lv), starLv: 1 }]))
    : heroMap
  // heroids sets both the choice and the order, and ids without a record are left out. Without it,
  // or when it is empty, the whole map is shown, with whole-number ids in ascending order, as
  // JavaScript keeps such keys.
  return heroids?.length ? heroids.flatMap(id => byId[id] ?? []) : Object.values(byId)
}

export function onClickEnemy({ model }: newEmbattle, head: RoleHeadView): void {
  if (model.isLocked) return
  playClick()
  // In a mode with a boss of its own, a tap on any head opens that boss's details, whichever head
  // it was.
  const boss = model.data.hundun?.chaosLabyrinthCopyRewardTb ?? model.data.daoyun?.rewardDB
  if (boss) UIMgr.dispatch(UIEnums.CHAOSLABYRINTHBOSSINFOTIP, 'CHAOSLABYRINTHBOSSINFOTIP', boss)
  else if (isHero(head)) TipMgr.heroInfoTip(head.data)
  else TipMgr.MonsterInfoTip({ id: head.id, lv: head.lv })
}

export function bindBossAdvice(editor: newEmbattle): void {
  editor.need('right/btnRecommendHero').on('touchend', editor.on_btnRecommendHero_tap)
  for (const tag of editor.need('bossGuide/tags').children) tag.on('touchend', () => editor.on_tag_tap(tag))
}

export function updateBossGuideView(editor: newEmbattle): void {
  const advice = editor.model.btnRecommendHeroDara
  editor.need('right/btnRecommendHero').active = !!advice
  editor.need('bossGuide').active = !!advice
  for (const [index, tag] of editor.need('bossGuide/tags').children.entries()) {
    // Tags beyond the end of the list get undefined and are hidden. Without advice this holds for
    // all of them.
    const name = advice?.bossTages[index]
    tag.active = name !== undefined
    tag.need('nameLbl', Label).text = name ?? ''
  }
}

export function on_tag_tap(editor: newEmbattle, tag: Node): void {
  const { model } = editor
  const { daoyun } = model.data
  const boss = daoyun ? DBMgr.data.DaoYunSecretRealmInfoDB[daoyun.rewardDB.id] : model.btnRecommendHeroDara
  // The last character of the node's name is the index of the description, so tag2 reads entry 2.
  // This works for single digits, and the nodes must keep their numbered names.
  const desc = boss?.bossTagesDec?.[int(tag.name.at(-1))]
  if (model.isLocked || !desc) return
  // The popup receives just the tag, so the description and the position travel as marks on that
  // node.
  Object.assign(marks(tag), { desc, posX: editor.need('bossGuide').x })
  UIMgr.dispatch(UIEnums.CHAOSLABYRINTHTAGTIP, 'CHAOSLABYRINTHTAGTIP', tag)
}

export function on_btnRecommendHero_tap({ model }: newEmbattle): void {
  if (model.isLocked) return
  UIMgr.dispatch(UIEnums.CHAOSLABYRINTHRECOMMENDTEAM, 'CHAOSLABYRINTHRECOMMENDTEAM', model.btnRecommendHeroDara)
}
