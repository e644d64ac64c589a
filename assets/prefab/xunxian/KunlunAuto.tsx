/*
 * Shows a single knob for automatic climbing, on a root whose `ZOrder.ASCENT` sets its place among
 * the other windows.
 */
import { sizes } from '#art/style.ts'
import { Knob, Num } from '#kit'
import { ZOrder } from '#koru/ui/window.ts'
import { KunlunAuto } from '#modules/xunxian/KunlunAuto.ts'

export default (
  <node w={1280} h={720} z={ZOrder.ASCENT} use={KunlunAuto}>
    <Knob name="trusteeshipBtn" src="ui/xunxian#btn_kldx_tuoguan" y={10}>
      <Num text="挂机托管" size={sizes.body} y={-46} />
    </Knob>
  </node>
)
