import { gold, sizes } from '#art/style.ts'
import { Num } from '#kit'
import { kunlunDuijue } from '#modules/xunxian/kunlunDuijue.ts'

const side = (name: string, x: number) => (
  <node name={name} x={x} opacity={0}>
    <sprite src={`ui/xunxian#dk_kldx_${name}`} />
    <node name="view" w={500} h={640} mask>
      <sprite name="img" />
    </node>
    <Num name="name" size={sizes.banner} color={gold.light} y={-270} />
  </node>
)

export default (
  <node w={1280} h={720} widget={{ left: 0, right: 0 }} use={kunlunDuijue}>
    <sprite src="ui/public#dk_common_menhei80" mode="sliced" w={2000} h={1000} blocks />
    {side('own', -703)}
    {side('rival', 703)}
    <spine name="spine" src="effect/uiEft_kldx_duijue" />
  </node>
)
