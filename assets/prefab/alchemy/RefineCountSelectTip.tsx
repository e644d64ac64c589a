/*
 * Lays out the popup for the number of refinings, with a stepper between the buttons for fewest
 * and most. REFINING_STEPPER is shared with the class, so both use the same node names.
 */
import { sizes } from '#art/style.ts'
import { Btn, Counter, Popup, Small, Text } from '#kit'
import { REFINING_STEPPER, RefineCountSelectTip } from '#modules/alchemy/RefineCountSelectTip.ts'

/**
 * In the cost line the words end at -40 and the number starts at 8, so a longer number grows to
 * the right and leaves the icon in place.
 */
export default (
  <Popup use={RefineCountSelectTip} title="炼制次数" w={640} h={460}>
    <node name="itemNode" x={-180} y={108} />
    <Text name="name" size={sizes.large} bold ax={0} x={-116} y={124} />
    <Small text="拥有铜钱：" ax={0} x={-116} y={88} />
    <Small name="huobiLbl" ax={0} x={-22} y={88} />
    <Btn name="btnMin" text="最少" tone="blue" w={100} h={46} x={-200} y={12} />
    {Counter({ names: REFINING_STEPPER, y: 12 })}
    <Btn name="btnMax" text="最多" tone="blue" w={100} h={46} x={200} y={12} />
    <node name="consume" y={-60}>
      <Text text="共需" ax={1} x={-40} />
      <sprite name="itemIcon" x={-16} />
      <Text name="valueLbl" bold ax={0} x={8} />
    </node>
    <Btn name="btnCancel" text="取消" tone="zi" x={-110} y={-152} />
    <Btn name="btnConfirm" text="炼制" x={110} y={-152} />
  </Popup>
)
