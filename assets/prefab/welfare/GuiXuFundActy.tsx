/*
 * Fills the shared fund sheet for the Gui Xu fund, whose rows are measured in cleared floors. The
 * paid column sits further right than in the level fund, at 172 instead of 126.
 */
import { GuiXuFundActy } from '#modules/growthFund/GuiXuFundActy.ts'
import { GuiXuFundActyItem } from '#modules/growthFund/GuiXuFundActyItem.ts'
import { GuiXuFundActyTabItem } from '#modules/growthFund/GuiXuFundActyTabItem.ts'
import { FundSheet } from '#modules/growthFund/pieces.tsx'

export default (
  <FundSheet
    use={GuiXuFundActy}
    picture="ui/guiXuFundActy#img_guixujijing"
    slogan="深入归墟 层层有礼"
    threshold="通关层数"
    row={GuiXuFundActyItem}
    tab={GuiXuFundActyTabItem}
    paidX={172}
  />
)
