/*
 * Shows one of two lists of features on a welfare page. The first load and a tap on a tab both end
 * in chooseKind, which repaints the tabs and hands the model's rows to the list.
 */
import { Sprite } from '#engine'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import type { Row } from '#model/db.ts'
import { WelfareActivityBase } from '#modules/welfare/WelfareActivityBase.ts'
import { int } from '#utils/num.ts'
import { ActivityRewardRetrieveModel } from './ActivityRewardRetrieveModel.ts'

const TABS = ['btn1', 'btn2'] as const

/** Shows the features whose missed rewards can be had back, in two kinds. */
export class ActivityRewardRetrieve extends WelfareActivityBase {
  curActivityId: number | undefined
  /**
   * 0 belongs to neither tab, so the first choice of 1 gets past the early return and fills the
   * list.
   */
  private kind = 0
  private readonly list = this.need('ScrollView', UIScrollView<Row<'RewardRecoveryDB'>>)

  override init(): void {
    super.init()
    // The kind is read from the name: 'btn2' gives 2.
    for (const name of TABS) this.tap(name, () => this.chooseKind(int(name.slice(3))))
  }

  override onLoad(): void {
    this.chooseKind(1)
  }

  private chooseKind(kind: number): void {
    if (kind === this.kind) return
    this.kind = kind
    for (const name of TABS) {
      const isChosen = int(name.slice(3)) === kind
      const tab = this.need(name)
      tab.need('', Sprite).enabled = isChosen
      tab.need('lb').color = isChosen ? '#A35A0A' : '#524C39'
    }
    const features = ActivityRewardRetrieveModel.getList(kind)
    this.list.setDataList(features)
    this.need('dk_common_juese').active = features.length === 0
  }
}
