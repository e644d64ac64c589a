/*
 * Fills the shared fund sheet for the level fund, passing its picture, texts and the classes for
 * rows and tabs. It also adds a paid button as a child, which the Gui Xu fund does without.
 */
import { GradeFundActivityItem } from '#modules/growthFund/GradeFundActivityItem.ts'
import { GradeFundActy } from '#modules/growthFund/GradeFundActy.ts'
import { GradeFundActyTabItem } from '#modules/growthFund/GradeFundActyTabItem.ts'
import { FundSheet, paidButton } from '#modules/growthFund/pieces.tsx'

export default (
  <FundSheet
    use={GradeFundActy}
    picture="ui/gradeFundActy#img_dengjijijing"
    slogan="步步登高 级级有礼"
    threshold="等级"
    row={GradeFundActivityItem}
    tab={GradeFundActyTabItem}
    paidX={126}
  >
    {paidButton(286)}
  </FundSheet>
)
