/*
 * Asks for confirmation before a hero is fixed for the pass, since the choice cannot be changed
 * afterwards. nameLbl is left blank here for HeroWarOrderActyChooseTip to fill.
 */
import { sizes } from '#art/style.ts'
import { Btn, Popup, Rich } from '#kit'
import { HeroWarOrderActyChooseTip } from '#modules/heroWarOrderAct/HeroWarOrderActyChooseTip.ts'

export default (
  <Popup use={HeroWarOrderActyChooseTip} title="英雄选择" w={560} h={340}>
    <Rich name="nameLbl" size={sizes.large} y={56} />
    <Rich text="选中后将<color=#c03a2b>无法更换</color>心仪英雄！是否确定？" y={6} />
    <Btn name="btnCancel" tone="zi" text="取消" x={-115} y={-108} />
    <Btn name="btnConfirm" text="确认" x={115} y={-108} />
  </Popup>
)
