/*
 * Loads the scene behind the editor and brings the editor to life in stages. When the prefab
 * arrives, the slots move onto it; 0.1 seconds later the team is drawn and `initRoleFinish` is
 * set; 0.8 seconds after the arrival the blocker goes, and guides and plot may start. A failed
 * load closes the editor.
 */
import { type Node, tween } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { GuideMgr } from '#managers/GuideMgr.ts'
import { GuideTrigger } from '#managers/guide/kinds.ts'
import { PlotMgr } from '#managers/PlotMgr.ts'
import { PlotTrigger } from '#managers/plot/kinds.ts'
import type { newEmbattle } from '../newEmbattle.ts'

const FADE_SECONDS = 0.3
const TEAM_DELAY_SECONDS = 0.1
const READY_DELAY_MS = 800

export function loadBackdrop(editor: newEmbattle): void {
  const { model } = editor
  // The first value that is not null or undefined wins, and only then does `||` look for an empty
  // name: an empty `bg` ends at the `ARENA_SCENE` setting.
  const name = (model.preface?.scene ?? model.guide?.sceneImage ?? model.data.bg) || DBMgr.setting('ARENA_SCENE')
  model.initRoleFinish = false
  ResMgr.loadPrefab(
    `prefab/bgs/${name}`,
    prefab => editor.valid && showBackdrop(editor, ResMgr.instantiatePrefab(prefab)),
    // the blocker would stay for good, over the back button too
    () => editor.hide(),
  )
}

function showBackdrop(editor: newEmbattle, backdrop: Node): void {
  const { scene } = editor
  scene.changeBg(backdrop)
  editor.need('scene').add(backdrop)
  backdrop.z = -1
  backdrop.opacity = 0
  tween(backdrop).to(FADE_SECONDS, { opacity: 255 }).start()
  scene.checkWorldBossBuZhen()
  // Done before the timer below, so that the heroes are drawn into slots that already stand in
  // place.
  for (const slot of editor.slots) slot.standOn(scene.left)

  editor.scheduleOnce(() => {
    editor.refreshTeamHero()
    editor.model.initRoleFinish = true
  }, TEAM_DELAY_SECONDS)
  // Not a timer of TimeMgr: a retry opens the editor while the last fight ends, and that cancels those.
  setTimeout(() => editor.valid && becomeReady(editor), READY_DELAY_MS)
}

function becomeReady(editor: newEmbattle): void {
  const { checkpoints = 0, enemyInfo, preface } = editor.model.data
  editor.need('block').active = false
  editor.inited()
  if (checkpoints > 0) GuideMgr.trigger(GuideTrigger.FORMATION_OPENED, checkpoints)
  if (preface) GuideMgr.prefaceGuide()
  if (enemyInfo?.form === UIEnums.DAILYCOPY) PlotMgr.check(PlotTrigger.DUNGEON_FORMATION, enemyInfo.formid)
}
