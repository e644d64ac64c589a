/*
 * Lays out two stages under one root: the question, with its size and button, and the progress
 * view, which starts inactive.
 */
import { sizes } from '#art/style.ts'
import { Backdrop, Btn, Num, Panel, Rich } from '#kit'
import { HotupdateView } from '#modules/hotupdateview/HotupdateView.ts'

/**
 * Length of the full bar. The trough behind it is 8 wider, so 4 shows at either end, and `fill`
 * starts at 0, so the trough looks empty at first.
 */
const BAR = 760

export default (
  <node use={HotupdateView}>
    <Backdrop />
    <node name="hotupdate">
      <Panel title="版本更新" w={580} h={320} />
      <Rich name="size" w={480} align="center" y={22} />
      <Btn name="btn" text="立即更新" w={200} y={-106} />
    </node>
    <node name="updateview" active={false}>
      <sprite name="bg" />
      <spine name="role" src="role/jingwei" animation="move" loop y={-214} />
      <sprite src="ui/public#btn_common_jdtx1" mode="sliced" w={BAR + 8} h={26} y={-235} />
      <sprite name="bar" src="ui/public#btn_common_jdtx2_chang" mode="horizontal" w={BAR} h={18} y={-235} fill={0} />
      <Num name="pro" y={-235} />
      <Num name="csize" ax={1} x={-295} y={-266} />
      <Num name="tsize" ax={0} x={-289} y={-266} />
      <Num text="每秒" ax={1} x={300} y={-266} />
      <Num name="dlsize" ax={0} x={306} y={-266} />
      <Num name="text" size={sizes.body} y={-306} />
    </node>
  </node>
)
