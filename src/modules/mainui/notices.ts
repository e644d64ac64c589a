import { LoopRollNotice } from '#common/LoopRollNotice.ts'
import { stage } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'

/** Over the windows, below the toasts. */
const BAR_Z = 99

/** Has everything ready that may have to tell the player something; the bar of the notices ends with the main screen. */
export function readyNotices(screen: { readonly valid: boolean }): void {
  // without a question the window only loads
  UIMgr.dispatch(UIEnums.ALERT, 'TIPALERT')
  ResMgr.loadPrefab('prefab/public/LoopRollNotice', prefab => {
    if (!screen.valid || SceneModel.loopRollNotice) return
    const bar = stage.canvas.add(ResMgr.instantiatePrefab(prefab))
    bar.z = BAR_Z
    bar.need('', LoopRollNotice).init()
    SceneModel.loopRollNotice = bar
  })
}

export function endNotices(): void {
  SceneModel.loopRollNotice?.destroy()
  SceneModel.loopRollNotice = undefined
}
