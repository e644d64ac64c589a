/*
 * Applies the player's changes to the team and redraws what depends on them. Changes go into the
 * model first, and refreshTeamHero then shows the slots, power, bonuses, tips and badges from it.
 * setUpTeam has to come before the first refresh, because it sets _needCap, which decides whether
 * a leader is marked. A switch of tab also redraws the hero list, the two equipment buttons and
 * the enemy, since these belong to the current team.
 */
import { stopTweens, tween } from '#engine'
import { TeamEnums } from '#enums/TeamEnums.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import type { OneKeyRecord } from '#modules/recommendTeam/events.ts'
import { int } from '#utils/num.ts'
import { fightsLeft } from '../fightLimits.ts'
import { forcedRoles } from '../heroRules.ts'
import type { newEmbattle } from '../newEmbattle.ts'
import { showTeamBonuses } from './bonuses.ts'
import type { HeroSlot } from './HeroSlot.ts'

const MIN_HEROES_TO_CHOOSE = 2
/** The shade that closes in on the heroes while a leader is chosen. */
const SHADE = {
  choosing: { seconds: 0.3, look: { width: 1700, height: 740, opacity: 255 } },
  editing: { seconds: 0.2, look: { width: 3200, height: 1300, opacity: 0 } },
}

/** What the opening itself decides about the team on screen. */
export function setUpTeam(editor: newEmbattle): void {
  const { guide, preface, sphero, checkpoints = 0 } = editor.model.data
  const team = editor.model.getCurEmbattleTeam()
  // The setting holds a checkpoint and a hero, parted by a bar: '5|1001' would make hero 1001 the
  // leader at checkpoint 5.
  const [captainCheckpoint, captain] = DBMgr.setting('DEFAULT_CAPTAIN').split('|')
  if (checkpoints > 0 && checkpoints === int(captainCheckpoint)) team.setLeader(int(captain))
  // Openings of these two kinds start without a gubao or creature, even if the team had them
  // stored.
  if (preface || guide?.epicExploitId === 0) {
    team.setGubao(0)
    team.setCreatur(0)
  }
  if (guide?.robotHeroid?.length) {
    // The forced heroes all join before the leader is chosen, so the choice sees the complete
    // team.
    for (const role of forcedRoles(guide)) team.addHero(role)
    team.chooseLeader()
  }
  if (preface) {
    team.addHero(int(preface.hero[0]))
    team.setLeader(int(preface.hero[0]))
  }
  if (sphero) team.takeGuest(int(sphero[0]))
  // A checkpoint of 0 means that the opening is not a checkpoint, and leaders are then allowed.
  // With a setting of 10, checkpoint 9 hides the leader while 10 and 0 show him; a preface hides
  // him in any case.
  editor._needCap = !preface && (checkpoints <= 0 || checkpoints >= int(DBMgr.setting('HIDE_CAPTAIN')))
  editor.need('right/btn_setcaptain').active = editor._needCap
}

export function refreshTeamHero(editor: newEmbattle): void {
  const heroes = editor.model.getCurEmbattleTeamHeroList()
  // The loop runs over the slots, so a team with fewer heroes still clears its remaining places:
  // the missing entry becomes hero 0 in showSlot.
  for (const [index, slot] of editor.slots.entries()) showSlot(editor, slot, heroes[index])
  showPower(editor)
  showTeamBonuses(editor)
  editor.checkCaptainAniTip()
  editor.refreshConditionTip()
  showTabBadges(editor)
}

function showSlot(editor: newEmbattle, slot: HeroSlot, hero = 0): void {
  const { model } = editor
  const role = model.roleOf(hero)
  slot.filled = !!role
  slot.skillBadge.active = !!role && model.heroOccSkillRed(hero)
  // An empty slot needs just its flag and badge reset; the rest would have no role to read from.
  if (!role) return
  slot.showInfo(role, {
    isGuest: !!model.heroMap[hero]?.nodeId || model.isLentHero(role.id),
    isLeader: editor._needCap && hero === model.getCurEmbattleTeam().leaderHeroId,
    fights: fightsLeft(model.curTeamId, role.id),
  })
  editor.setTeamHeroSkin(slot, hero)
}

export function setTeamHeroSkin({ model }: newEmbattle, slot: HeroSlot, hero: number): void {
  const role = model.roleOf(hero)
  // Stars of a hired hero's weapon count for this one kind of team. They are used if the player
  // has no entry of his own for that hero, and an own entry with 0 stars still wins.
  const hiredStars = model.curTeamId === TeamEnums.PL_PVE ? model.heroMap[hero]?.weaponStarLv : 0
  if (role) slot.showFigure(role, UserModel.instance.weaponMap[hero]?.starLv ?? hiredStars ?? 0)
}

export function showPower({ model, power }: newEmbattle): void {
  const { teamHeroIdList, creaturId } = model.getCurEmbattleTeam()
  // The figure is kept in SceneModel as well as shown, so other screens can read the power of the
  // team being edited.
  SceneModel.curFight = AttMgr.teamFight(teamHeroIdList, model.heroMap, creaturId)
  power.value = SceneModel.curFight
}

export function showTabBadges(editor: newEmbattle): void {
  const { model } = editor
  for (const [index, tab] of editor.need('role_list/tabs').children.entries()) {
    const type = model.teamIdList[index]
    // A mode with fewer teams than tabs leaves the badges of the surplus tabs alone.
    if (type !== undefined) tab.need('red').active = model.getTeamRed(type)
  }
}

/** The list keeps its order, so that no card moves away under the player's finger. */
export function selectHeroHandler(editor: newEmbattle): void {
  editor.refreshTeamHero()
  editor.showBuffEffect()
  editor.list.flush()
}

export function onclickHero(editor: newEmbattle, index: number): void {
  const { model } = editor
  const team = model.getCurEmbattleTeam()
  const hero = team.teamHeroIdList[index]
  if (model.fightState > 0 || !hero || model.refuseLentHero(hero)) return
  // The same tap has two meanings: while a leader is being chosen it appoints the hero, otherwise
  // it takes him out of the team. The first way redraws through refreshSetLeaderView, the second
  // through selectHeroHandler, and the latter just when the removal succeeded.
  if (model.chooseLeaderState) {
    team.setLeader(hero)
    editor.refreshSetLeaderView(false)
  } else if (model.teamRemoveHero(model.curTeamId, hero)) editor.selectHeroHandler()
}

export function startLeaderChoice(editor: newEmbattle): void {
  const { model } = editor
  if (model.isLocked) return
  if (model.isSphero) TipMgr.langTip(2008 /* 本关由助阵英雄担任队… */)
  else if (model.getCurEmbattleTeam().teamLength >= MIN_HEROES_TO_CHOOSE) editor.refreshSetLeaderView(true)
}

export function refreshSetLeaderView(editor: newEmbattle, choosing: boolean): void {
  const shade = editor.need('dk_buzhen_mh')
  const { seconds, look } = choosing ? SHADE.choosing : SHADE.editing
  editor.model.chooseLeaderState = choosing
  // If the player switches back and forth quickly, the earlier tween would still be pulling the
  // shade to its old size.
  stopTweens(shade)
  tween(shade).to(seconds, look).start()
  editor.need('lb_captain_buff').active = choosing
  // The new leader is already in the model when a choice ends, so this moves the mark to him.
  editor.refreshTeamHero()
}

/** Tabs count from 1. */
export function tabHandler(editor: newEmbattle, tab: number): void {
  const { model } = editor
  // A number outside the teams gives undefined, and the current team stays.
  const type = model.teamIdList[tab - 1]
  if (!model.isLocked && type !== undefined && type !== model.curTeamId) {
    // The id has to change before the calls below, as they read the current team from the model.
    model.curTeamId = type
    editor.refreshTeamHero()
    editor.refreshHeroList()
    editor.refreshGubaoBtn()
    editor.refreshCreaturBtn()
    editor.refreshEnemyInfo()
  }
  // the strip marks a tapped tab by itself, also one that was refused here
  editor.tabs.index = model.curTeamIdx + 1
}

/** Places a recommended line-up as it is, whatever the mode bans. */
export function recommendTeamSucess(editor: newEmbattle, { heroList, recommendTeamTb }: OneKeyRecord): void {
  const { model } = editor
  if (model.isSphero) return void TipMgr.langTip(2031 /* 有英雄前来助阵，不能… */)
  // a lesson offers only its own heroes
  const heroes = heroList.filter(hero => model.heroMap[hero])
  // If none of the recommended heroes can be used, the present team is kept and not emptied.
  if (!heroes.length) return
  const team = model.getCurEmbattleTeam()
  team.teamHeroIdList = heroes
  team.chooseLeader(Number(recommendTeamTb.captain))
  // A hero may stand in one team at a time, so those just placed are taken out of the others.
  for (const other of model.teams.filter(one => one !== team)) {
    for (const hero of heroes) if (other.has(hero)) other.removeHero(hero)
  }
  editor.selectHeroHandler()
}
