/*
 * Lays out the prompt that asks before the garden's ores are refilled for a price.
 */
import { sizes, text } from '#art/style.ts'
import { Btn, BtnWord, ON_BUTTON, Popup, PriceNum, Text } from '#kit'
import { art } from '#modules/creatur/cards.ts'
import { CreaturRefreshTip } from '#modules/creatur/gathering/CreaturRefreshTip.ts'

/**
 * The two lines are stacked by the column layout and have no y of their own. The warning concerns
 * ores of level 4 and up, and the button's icon, price and word are arranged by ON_BUTTON.
 */
export default (
  <Popup use={CreaturRefreshTip} title="提示" w={580} h={320}>
    <node name="texts" y={18} layout={{ kind: 'column', gap: 12, across: 'center', resize: true }}>
      <Text text="刷新后会补满仙圃内的物资" size={sizes.large} />
      <Text name="warningLbl" text="当前存在4级以上的资源!是否确定刷新？" color={text.warning} />
    </node>
    <Btn name="btnRefresh" tone="red" w={210} y={-100} layout={ON_BUTTON}>
      <sprite src={art('icon_yuanbao')} />
      <PriceNum name="priceLbl" />
      <BtnWord text="刷新" tone="red" />
    </Btn>
  </Popup>
)
