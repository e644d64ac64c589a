import type { ItemsGetWayRow } from '#db/ItemsGetWayDB.ts'
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { place } from '../../itemWays.ts'

/** Template of the hunt: its sources are offered only while it runs. */
const whileItRuns = { activeId: 15 }

export const rows: ItemsGetWayRow[] = [
  { ...place(56500, '遗迹探宝-任务', Feature.ACTIVITY_HALL, UIEnums.ACTICITYTREASUREHUNTINGTASK), ...whileItRuns },
  { ...place(56501, '遗迹探宝-礼包', Feature.ACTIVITY_HALL, UIEnums.ACTICITYTREASUREHUNTINGGIFT), ...whileItRuns },
  { ...place(56502, '遗迹探宝', Feature.ACTIVITY_HALL, UIEnums.ACTICITYTREASUREHUNTING), ...whileItRuns },
]
