import type { Node } from '#engine'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { ActivityGroup } from '#model/scene/activities.ts'
import { type TabEntry, TabGroupPage } from './TabGroupPage.ts'

/** A page of the discount group. Each keeps its own activity, whatever a jump says. */
export abstract class DiscountActBase extends TabGroupPage {
  protected readonly group = ActivityGroup.DISCOUNTS

  protected bindBadge({ id }: TabEntry, badge: Node): void {
    RedMgr.bindAtyRed(id, badge, 'DiscountAct')
  }

  protected openPage({ activityId }: TabEntry): void {
    const window = SceneModel.activityUIMap[activityId]
    if (window) UIMgr.jumpPage(window, 0, this.whileOpen(this.hide))
  }
}
