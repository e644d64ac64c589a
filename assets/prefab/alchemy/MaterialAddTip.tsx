/*
 * Lays out the popup for choosing how many of a herb to add, with the element totals that would
 * result. HERB_STEPPER comes from the class's own module, so the stepper's nodes bear the names
 * the class looks for.
 */
import { sizes } from '#art/style.ts'
import { Btn, Counter, Popup, Text } from '#kit'
import { HERB_STEPPER, MaterialAddTip } from '#modules/alchemy/MaterialAddTip.ts'
import { ElementRows } from '#modules/alchemy/pieces.tsx'

export default (
  <Popup use={MaterialAddTip} title="添加药材" w={760} h={460}>
    <node name="itemNode" x={-200} y={104} />
    <Text name="name" size={sizes.large} bold ax={0} x={-136} y={104} />
    {Counter({ names: HERB_STEPPER, x: 200, y: 104 })}
    <Text text="放入后的五行" y={24} />
    <ElementRows on="paper" gap={134} y={-36} />
    <Btn name="btnCancel" text="取消" tone="zi" x={-120} y={-152} />
    <Btn name="btnConfirm" text="放入" x={120} y={-152} />
  </Popup>
)
