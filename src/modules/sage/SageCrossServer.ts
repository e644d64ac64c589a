/*
 * Waits for an event with a contest's remaining time and feature id, then opens, runs a countdown
 * and fills the server list from a request.
 */
import { Countdown } from '#common/Countdown.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Tool } from '#koru/utils/Tool.ts'
import { SECOND_MS } from '#koru/utils/time.ts'
import { UserModel } from '#model/UserModel.ts'

/** The servers that share a contest, and how long it still runs. */
export class SageCrossServer extends UIBase {
  override init(): void {
    this.hear('SAGECROSSSERVER', ({ time, funId }) => {
      this.show()
      // The event gives the seconds left, while the countdown takes an end on the server's clock:
      // 90 puts it 90,000 ms ahead.
      Countdown.start(this.need('time'), UserModel.instance.servertime + time * SECOND_MS, { format: closingText })
      this.request(10151, { funId }, ({ serverList }) =>
        this.need('scrollview', UIScrollView).setDataList(serverList ?? []),
      )
    })
  }
}

function closingText(seconds: number): string {
  if (!seconds) return '本次圣位之争已结束'
  return `本次圣位之争将于<color=#409a43>${Tool.formatDate(seconds * SECOND_MS)}</c>后关闭`
}
