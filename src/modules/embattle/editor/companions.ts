/*
 * Opens the two pickers, or gives a hint where the player owns nothing to pick, and keeps both
 * buttons in step with the team on screen. The refresh functions look up the team's treasure or
 * creature and leave the common look to `showChoice`. The two change functions are for use after a
 * choice: both redraw their button and the tab badges, and that for creatures redraws the power as
 * well.
 */
import { type Node, Sprite } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { GameTool } from '#utils/GameTool.ts'
import { showImage } from '#utils/showImage.ts'
import type { newEmbattle } from '../newEmbattle.ts'
import { showPower, showTabBadges } from './team.ts'

// The buttons of the treasure and of the creature that the team takes along.

const ownsTreasure = () => Object.keys(UserModel.instance.activeGubaoMap).length > 0

export function bindCompanions(editor: newEmbattle): void {
  const banNote = editor.need('disableTip')
  editor.tapUnlocked('right/btn_fb', openTreasures)
  editor.tapUnlocked('right/btnCreatur', openCreatures)
  // Both nodes flip the same note. The second lies inside it, so it can be tapped only while the
  // note is open.
  for (const path of ['right/btnDis', 'disableTip/dk_common_menhei80']) {
    editor.tapUnlocked(path, () => {
      banNote.active = !banNote.active
    })
  }
}

function openTreasures(): void {
  if (ownsTreasure()) UIMgr.show(UIEnums.EMBATTLEACTIVEGUBAO)
  else TipMgr.showTip(DBMgr.data.FunctionUnlockDB[Feature.ACTIVE_TREASURES]?.clew ?? '')
}

function openCreatures(): void {
  if (!SceneModel.funOpen(Feature.CREATURES, true)) return
  if (Object.keys(UserModel.instance.creaturMap).length) UIMgr.show(UIEnums.EMBATTLECREATUR)
  else TipMgr.langTip(2049 /* 还没有可以上阵的灵兽 */)
}

export function refreshGubaoBtn(editor: newEmbattle): void {
  const { model } = editor
  const { gubaoId } = model.getCurEmbattleTeam()
  const button = editor.need('right/btn_fb')
  // A `gubaoId` without a row leaves the icon undefined, which `showChoice` takes for an empty
  // place; the stars are hidden too.
  const icon = DBMgr.data.ActiveGubaoDB[gubaoId]?.icon
  showChoice(button, 'icon_tx_fb', icon, !ownsTreasure())
  button.need('stars').active = !!icon
  GameTool.heroStar(button.need('stars'), UserModel.instance.getActiveGubaoStar(gubaoId))
  button.need('red').active = model.getTeamActiveGubaoRed(model.curTeamId)
}

export function refreshCreaturBtn(editor: newEmbattle): void {
  const { model } = editor
  const { creaturMap, isUnlockCreatur } = UserModel.instance
  const creature = creaturMap[model.getCurEmbattleTeam().creaturId]
  const button = editor.need('right/btnCreatur')
  // A team without a creature ends at number 0 of the table; where that gives no `head`, the
  // button counts as empty.
  showChoice(button, 'icon', DBMgr.data.CreaturroleDB[creature?.creaturNo ?? 0]?.head, !isUnlockCreatur)
  button.need('red').active = model.getTeamCreaturRed(model.curTeamId)
}

/**
 * Lock and icon are independent. Locked without an icon shows the lock alone, unlocked without an
 * icon shows `dk_buzhen_jia`, and an icon shows in either case. The image is loaded only if there
 * is one, so the hidden node keeps its last picture.
 */
function showChoice(button: Node, iconName: string, icon: string | undefined, locked: boolean): void {
  button.need('img_common_unclock').active = locked
  button.need('dk_buzhen_jia').active = !locked && !icon
  button.need(iconName).active = !!icon
  if (icon) showImage(button.need(iconName, Sprite), `icon/${icon}`)
}

export function showTreasureChange(editor: newEmbattle): void {
  editor.refreshGubaoBtn()
  showTabBadges(editor)
}

export function showCreatureChange(editor: newEmbattle): void {
  showPower(editor)
  editor.refreshCreaturBtn()
  showTabBadges(editor)
}
