import { Node, type Skeleton } from '#engine'
import { flog } from '#koru/utils/flog.ts'
import { SktBase } from './SktBase.ts'

/** Holds one effect and goes when that is over; a looped one stays until its owner destroys it. */
export class CommonSpineAni extends Node {
  sktBase: SktBase | undefined

  constructor() {
    super('CommonSpineAni')
  }

  initData(name: string, loop = false, animation = ''): void {
    const effect = SktBase.create(`effect/${name}`, loop, animation.length > 1 ? animation : 'animation')
    effect.timeout = SktBase.NEVER
    effect.completedCallBack = () => {
      flog.log('===spine completeHandler')
      this.sktBase = undefined
      this.destroy()
    }
    this.sktBase = this.add(effect)
  }

  get skt(): Skeleton | undefined {
    return this.sktBase?.skt
  }
}
