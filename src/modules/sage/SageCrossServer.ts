import { RichText } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Tool } from '#koru/utils/Tool.ts'
import { SECOND_MS } from '#koru/utils/time.ts'

/** The servers that share a contest, and how long it still runs. */
export class SageCrossServer extends UIBase {
  private secondsLeft = 0

  override init(): void {
    this.hear('SAGECROSSSERVER', ({ time, funId }) => {
      this.secondsLeft = time
      this.show()
      this.unschedule(this.tick)
      this.schedule(this.tick, 1)
      this.tick()
      this.request(10151, { funId }, ({ serverList }) =>
        this.need('scrollview', UIScrollView).setDataList(serverList ?? []),
      )
    })
  }

  private readonly tick = (): void => {
    this.secondsLeft--
    const isOver = this.secondsLeft <= 0
    if (isOver) this.unschedule(this.tick)
    const time = Tool.formatDate(this.secondsLeft * SECOND_MS)
    this.need('time', RichText).text = isOver
      ? '本次圣位之争已结束'
      : `本次圣位之争将于<color=#409a43>${time}</c>后关闭`
  }
}
