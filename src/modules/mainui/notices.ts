import { LoopRollNotice } from '#common/LoopRollNotice.ts'
import { stage } from '#engine'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'

/** Over the windows, below the toasts. */
const BAR_Z = 99

/** The bar of the server's notices, which ends with the main screen. */
export function inintLoopRollNotice(screen: { readonly valid: boolean }): void {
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
