/*
 * Takes the team from a tap on the battle button to the moment the opener takes over.
 * onClickFightHandler runs the checks, saveTeamHide stores the teams, and its callback either
 * closes the editor or starts realFight. That one clears the screen and sets scene.lookAt, which
 * followWalkOff waits on before it sends the heroes off. Test, preface and sphero openings skip
 * storing and the walk, and hand over at once.
 */
import { tween } from '#engine'
import { TeamEnums } from '#enums/TeamEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { SECOND_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { GuildDuelModel } from '#modules/guild/guiildDuel/GuildDuelModel.ts'
import { RaceTowerModel } from '#modules/raceTower/RaceTowerModel.ts'
import type { EmbattleModel, EmbattleTeam } from '../EmbattleModel.ts'
import type { newEmbattle } from '../newEmbattle.ts'
import { saveTeams } from '../saveTeams.ts'
import { raceProgress } from './conditions.ts'

const WALK_OFF_SOUND = 3005
const WALK = { seconds: 1, x: 200 }
/** The camera adds up its steps, so it may miss its target by a rounding error. */
const CENTER_TOLERANCE = 0.01

/**
 * These vanish at once, while the nodes in EXITS slide away to the positions given there.
 */
const HIDDEN_AT_WALK_OFF = ['jobs', 'maxworld', 'attGroup', 'bossGuide', 'dk_common_menhei']
const EXITS = [
  { path: 'enemyinfo', seconds: 0.2, x: 0, y: 600 },
  { path: 'right', seconds: 0.2, x: 0, y: -600 },
  { path: 'role_list', seconds: 0.3, x: -800, y: 0 },
  { path: 'btn_team_buffer', seconds: 0.2, x: 0, y: 600 },
  { path: 'CaptainTip', seconds: 0.2, x: -800, y: 0 },
]

export function onClickFightHandler(editor: newEmbattle): void {
  const { model } = editor
  if (!model.initRoleFinish || model.isLocked) return
  // A team that is only stored is nobody's rival for the battle.
  if (!model.isSave && SceneModel.istrusteeship(true)) return
  // This branch comes before the check for full teams, because these openings are content with a
  // single hero.
  if (model.data.isTest || model.isPreface || model.isSphero) return void handOverAtOnce(editor)
  const short = model.findTeamHeroNotFull()
  if (short) return void askForHeroes(editor, short)
  // The race tower is asked first, and its reason hides that of the robbery. Both give undefined
  // when nothing stands in the way.
  const refusal = raceTowerRefusal(model) ?? robberyRefusal(model)
  if (refusal) TipMgr.showTip(refusal)
  else editor.saveTeamHide()
}

/** These teams are not stored, and one hero is enough. */
function handOverAtOnce(editor: newEmbattle): void {
  if (!editor.model.getCurEmbattleTeam().teamLength) return void TipMgr.langTip(1017 /* 请至少上阵一名英雄 */)
  // The line-up is written to UserModel before the callback runs, so the opener finds the new team
  // there.
  editor.saveUserModelBattleTeam()
  editor.model.data.cb?.()
  editor.hide()
}

function askForHeroes(editor: newEmbattle, team: EmbattleTeam): void {
  const { model } = editor
  if (model.isMultiTeam) {
    // getTeamIndex counts from 0 and tabHandler from 1, hence the added one: the short team at
    // index 1 opens tab 2, where the player can fill it.
    const index = model.getTeamIndex(team.teamId)
    TipMgr.langTip(2175 /* …人数不足，请继续布… */, model.teamIndexToName(index))
    editor.tabHandler(index + 1)
  } else if (model.isSave) TipMgr.langTip(2083 /* 需要上阵三名英雄才能… */)
  else TipMgr.langTip(1241 /* 需要上阵三名英雄才能… */)
}

function raceTowerRefusal(model: EmbattleModel): string | undefined {
  // Openings without a chapter look up 0. Where the table has no such floor, nothing is refused.
  const floor = DBMgr.data.RaceChapterDB[model.data.raceTowerChapter ?? 0]
  if (!model.isRactTowerType || !floor) return undefined
  const progress = raceProgress(model)
  // The count of heroes is checked before the tower's opening, so two placed of three gives the
  // message about heroes even on a day when the tower is closed.
  if (progress && progress.placed < progress.count)
    return DBMgr.getLang(2121 /* 需要上阵…名…英雄才… */, progress.count, progress.raceName)
  return RaceTowerModel.isUnlockRaceTower(floor.pagodaId) ? undefined : DBMgr.getLang(2143 /* 今日该种族塔未开放 */)
}

function robberyRefusal({ data: { fromData } }: EmbattleModel): string | undefined {
  // The difference is in milliseconds. Less than one second left counts as arrived, and so does an
  // end time already past, which makes the difference negative.
  const hasArrived = fromData?.name === 'escort' && fromData.endTime - UserModel.instance.servertime < SECOND_MS
  return hasArrived ? DBMgr.getLang(1895 /* 该仙船已经抵达，无法… */) : undefined
}

export function saveTeamHide(editor: newEmbattle): void {
  const { model } = editor
  if (model.data.type === TeamEnums.GUILDDUELDEF && !GuildDuelModel.isChangeTeam()) {
    return void TipMgr.showTip('当前防守阵容已锁定')
  }
  saveTeams(model, () => {
    // The answer to the save may come after the editor has been closed, and then nothing may touch
    // its nodes or start the battle.
    if (!editor.valid) return
    // An opening that just edits a team ends here: the opener is told, the editor closes, and no
    // walk follows.
    if (model.isSave) {
      model.data.cb?.()
      editor.hide()
      return
    }
    // fights of several teams read the stored ones
    if (!model.isMultiTeam) editor.saveUserModelBattleTeam()
    editor.realFight()
  })
}

export function saveUserModelBattleTeam({ model }: newEmbattle): void {
  const team = model.getCurEmbattleTeam()
  if (model.data.isTest) {
    SceneModel.testgubao = team.gubaoId
    SceneModel.testCreatur = team.creaturId
  }
  UserModel.instance.captainid = team.leaderHeroId
  // The ids are numbers in the team but strings in battleList.
  UserModel.instance.battleList = team.teamHeroIdList.map(String)
}

/** The panels leave, and the camera turns to the middle hero. */
export function realFight(editor: newEmbattle): void {
  for (const slot of editor.slots) slot.clearMarks()
  for (const path of HIDDEN_AT_WALK_OFF) editor.need(path).active = false
  editor.hideCaptainAniTip()
  for (const { path, seconds, x, y } of EXITS) tween(editor.need(path)).to(seconds, { x, y }).start()
  // Slot 1 is the middle one of the places. Setting lookAt is what sets followWalkOff going, as it
  // does no more than update the scene while this is empty.
  editor.scene.lookAt = editor.slots[1]?.node
  MsgMgr.emit('SOUND', WALK_OFF_SOUND)
  SceneModel.left = 0
  SceneModel.right = 0
  SceneModel.teamFight = Number(editor.power.value)
}

/** Once the camera has reached them the heroes set out, and then the opener takes over. */
export function followWalkOff(editor: newEmbattle, dt: number): void {
  const { scene, slots, model } = editor
  scene.update(dt)
  // The hero is centred when his x and the shift of scene.left cancel out: with the hero at 120
  // and the shift at -119.995 the sum is 0.005, which is within the tolerance.
  if (!scene.lookAt || Math.abs(scene.lookAt.x + scene.left.x) > CENTER_TOLERANCE) return
  // Clearing the target makes the rest run once. Otherwise later updates could start the walk
  // again while the camera is still held on the hero.
  scene.lookAt = undefined
  for (const slot of slots) slot.walk()
  // The opener's callback and backOut are handed to leaveBy as functions, and not before the walk
  // has ended.
  tween(scene.left)
    .to(WALK.seconds, { x: WALK.x })
    .call(() =>
      editor.leaveBy(
        () => model.data.cb?.(),
        () => editor.backOut(),
      ),
    )
    .start()
}
