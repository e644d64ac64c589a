import { Label } from '#engine'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Tool } from '#koru/utils/Tool.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { Num } from '#types'
import { HallPage } from './HallPage.ts'

/** What a source has brought so far. */
interface Gathered {
  couponNum: number
  goldNum: number
}

export type RewardTotal = Row<'RewardTotalDB'> & Partial<Gathered>

declare module '#types' {
  interface Messages {
    /** What each source has brought; one without an entry has brought nothing. */
    14080: { ask: object; answer: { totalRewardMap: ById<Partial<Gathered>> | null } }
  }
}

const COLUMNS = ['couponNum', 'goldNum'] as const

/** Where summon tickets and jade come from, and how much of them the player has already gathered. */
export class RewardTotalActy extends HallPage {
  protected readonly curActivityId = 19001
  private readonly list = this.need('scrollView', UIScrollView<RewardTotal>)
  /** A copy, as the server's counts are written into it. */
  private readonly rows: RewardTotal[] = Tool.deepClone(DBMgr.rewardTotalArr)
  private readonly totals = this.getRewardTotalArr()

  override onLoad(): void {
    super.onLoad()
    for (const [index, [item]] of this.totals.slice(0, COLUMNS.length).entries()) {
      const name = DBMgr.row('itemsDB', item)?.name ?? ''
      this.need(`nameLbl${index + 1}`, Label).text = DBMgr.getLang(1963 /* 累计可得… */, name)
    }
  }

  override start(): void {
    this.request(14080, {}, ({ totalRewardMap }) => {
      for (const row of this.rows) Object.assign(row, totalRewardMap?.[row.id])
      this.list.setDataList(this.rows)
      for (const [index, column] of COLUMNS.entries()) {
        const gathered = this.rows.reduce((sum, row) => sum + (row[column] ?? 0), 0)
        this.need(`progressLbl${index + 1}`, Label).text = `${gathered}/${this.totals[index]?.[1] ?? 0}`
      }
    })
  }

  /** All that there is of each item, from all sources together. */
  getRewardTotalArr(): [item: Num, count: number][] {
    return Tool.mergeSameItems(this.rows.flatMap(({ goal }) => goal))
  }
}
