/*
 * Lists community tasks and carries out the taps their cells report. The server's states are kept
 * in a static array that the cells search by task id, while the rows come from the local table. A
 * claim or a visit returns a new status, which replaces the entry in the array before the list is
 * flushed, so the cells redraw from it.
 */
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Tool } from '#koru/utils/Tool.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import { Global } from '#src/Global.ts'
import type { Events } from '#types'
import { GameTool } from '#utils/GameTool.ts'
import { int, sameId } from '#utils/num.ts'
import type { CommunityTask } from './messages.ts'
import { WelfareActivityBase } from './WelfareActivityBase.ts'

type Task = Row<'activityLaxinDB'>

/** Tasks outside the game: each opens a link, and some give a reward afterwards. */
export class LaXinActy extends WelfareActivityBase {
  /** Where the tasks stand, for the cells too. */
  static infos: readonly CommunityTask[] = []
  override curActivityId = 42_001
  private readonly list = this.need('scrollView', UIScrollView<Task>)

  static infoOf({ ID }: Task): CommunityTask | undefined {
    return LaXinActy.infos.find(({ lxId }) => sameId(lxId, ID))
  }

  override onLoad(): void {
    this.hear('CLICKLAXINACTYITEM', this.doTask)
  }

  override start(): void {
    this.request(15410, {}, ({ infos }) => {
      LaXinActy.infos = infos ?? []
      this.showTotal()
      this.list.setDataList(DBMgr.activityLaxinMap[this.curActivityId] ?? [])
    })
  }

  private showTotal(): void {
    const all = LaXinActy.infos.flatMap(({ rewardMap }) =>
      Object.entries(rewardMap ?? {}).map(([item, count]): [number, number] => [int(item), count]),
    )
    const quality = (item: number) => DBMgr.data.itemsDB[item]?.quality ?? 0
    // Better quality comes first, and equal quality puts the higher id first: item 12 of quality 4
    // precedes item 30 of quality 3, but follows it if both have quality 4.
    const total = Tool.mergeSameItems(all).sort(([a], [b]) => quality(int(b)) - quality(int(a)) || int(b) - int(a))
    GameTool.updateItems(this.need('reward'), total)
  }

  private doTask({ btnName, activityLaxinTb, rspd }: Events['CLICKLAXINACTYITEM'][0]): void {
    const ask = { lxId: activityLaxinTb.ID }
    if (btnName === 'btnGet') {
      this.request(15412, ask, reply => {
        // The rewards shown are those the cell sent along with the tap; the reply adds the share
        // result and the new status.
        TipMgr.modifyRewardDataTip(rspd.rewardMap, reply.shareResult)
        this.showStatus(reply)
      })
      return
    }
    // the channel opens web and store addresses only
    Global.platform?.callSDK('openUrl', rspd.url)
    // A finished task's button only opens the link again; the others also tell the server about
    // the visit.
    if (btnName !== 'btnGo') this.request(15411, ask, this.showStatus)
  }

  private showStatus({ lxId, status }: Pick<CommunityTask, 'lxId' | 'status'>): void {
    // The entry is replaced by a copy, not changed in place, so an info that a tap has already
    // handed on keeps its old status.
    LaXinActy.infos = LaXinActy.infos.map(info => (sameId(info.lxId, lxId) ? { ...info, status } : info))
    this.list.flush()
  }
}
