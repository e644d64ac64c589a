import { type Asset, platform } from '#engine'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Layer } from '#koru/ui/window.ts'
import { Global } from '#src/Global.ts'

/** Plays one of the client's clips. */
export class PlayVideo extends UIBase {
  protected override layer = Layer.MAIN
  private path = ''

  override init(): void {
    this.openOn('PLAYVIDEO', ({ path }) => {
      this.path = path
    })
    this.tap('blackBg', this.hide)
  }

  override start(): void {
    const { width, height } = this.need('video')
    const stop = platform.playVideo(this.path, { width, height, volume: Global.bgm ? 1 : 0 })
    if (stop) this.atEnd(stop)
    else this.showStandIn()
  }

  /** Where a clip has no file yet, the prefab of its name plays. */
  private showStandIn(): void {
    const show = this.whileOpen((prefab: Asset<'prefab'>) => this.need('video').add(ResMgr.instantiatePrefab(prefab)))
    ResMgr.loadPrefab(`prefab/${this.path}`, show)
  }
}
