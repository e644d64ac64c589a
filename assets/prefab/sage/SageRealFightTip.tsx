/*
 * Lays out the notice that a rank is too low, with a button to cancel and one to go on to the
 * arena.
 */
import { Btn, Popup, Rich } from '#kit'
import { SageRealFightTip } from '#modules/sage/SageRealFightTip.ts'

export default (
  <Popup use={SageRealFightTip} title="排名不足" w={560} h={310}>
    <Rich name="richtext" maxWidth={480} align="center" y={30} />
    <Btn name="cancel" text="取消" tone="zi" x={-120} y={-92} />
    <Btn name="ok" text="前往斗法台" x={120} y={-92} />
  </Popup>
)
