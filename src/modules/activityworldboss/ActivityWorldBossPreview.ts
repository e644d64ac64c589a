/*
 * Tells the player about the world boss: the rewards he can win, and either a button to the event
 * or a hint taken from the feature's unlock row. The init method wires the taps, and start fills
 * the window by whether the feature is open. The skip box keeps no state here; it reads and flips
 * a flag in LoginPopMgr, so the choice outlasts this window.
 */
import { RichText } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { LoginPopMgr } from '#managers/LoginPopMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { GameTool } from '#utils/GameTool.ts'
import { num } from '#utils/num.ts'
import { WORLD_BOSS_TEMPLATE } from './rules.ts'

/** Advertises the world boss after the login, and while the player can't fight him yet. */
export class ActivityWorldBossPreview extends UIBase {
  protected override layer = Layer.MAIN
  protected override undisturbed = true

  override init(): void {
    this.popup = Entrance.ZOOM
    this.tap('dk_common_menhei80', this.hide)
    this.tap('btnGo', this.openEvent)
    this.tap('dk_common_gouxuan', this.toggleSkip)
    MsgMgr.emit('CLOSETIANDAOGUIDE')
  }

  override start(): void {
    const isOpen = SceneModel.funOpen(Feature.WORLD_BOSS)
    // The setting holds item ids parted by "|" without amounts, so "101|102" becomes one piece of
    // each.
    const rewards = DBMgr.setting('WORLDBOSS_REWARD').split('|')
    GameTool.updateItems(
      this.need('rewards'),
      rewards.map(id => [num(id), 1]),
    )
    this.need('btnGo').active = isOpen
    this.need('clew').active = !isOpen
    this.need('clew', RichText).text = DBMgr.data.FunctionUnlockDB[Feature.WORLD_BOSS]?.clew ?? ''
    this.showSkip()
  }

  private showSkip(): void {
    // The tick is the flag's opposite: it shows while isActBossPop is false.
    this.need('dk_common_gouxuan/img_common_gou').active = !LoginPopMgr.isActBossPop
  }

  private toggleSkip(): void {
    LoginPopMgr.isActBossPop = !LoginPopMgr.isActBossPop
    this.showSkip()
  }

  private openEvent(): void {
    // An open feature doesn't mean that the activity is running now, so this is checked again at
    // the tap. The window closes in both cases.
    if (ActivityModel.isTemplateActivity(WORLD_BOSS_TEMPLATE)) UIMgr.show(UIEnums.ACTIVITYWORLDBOSS)
    this.hide()
  }

  override hide(): void {
    MsgMgr.emit('UPDATETIANDAOTIP')
    super.hide()
  }
}
