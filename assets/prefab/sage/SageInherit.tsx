/*
 * Lays out the popup of one seat, with its holder on the left and one of two panels on the right.
 * The challenge panel shows the defenders, the choice of layers and the rank needed; the defence
 * panel shows the days held and the record of challenges. Both right panels stand at the same
 * place and neither is hidden here, so the SageInherit script has to leave just one of them
 * active.
 */
import { sizes, text } from '#art/style.ts'
import type { Piece } from '#engine'
import { Avatar, Btn, Cells, Check, Heading, Line, Paper, Popup, Rich, Row, Small, Text } from '#kit'
import { SageInherit } from '#modules/sage/SageInherit.ts'
import { SageRecordItem } from '#modules/sage/SageRecordItem.ts'
import { roundPlace } from '#src/prefab/contests/pieces.tsx'

/**
 * With these centres the left paper, 330 wide, covers x -510 to -180 and the right one, 640 wide,
 * covers -132 to 508. Both stay inside the popup, whose edges are at 530 on either side.
 */
const LEFT_X = -345
const RIGHT_X = 188
const RIGHT_W = 640
const ROW = { kind: 'row', gap: 10, across: 'center', resize: true } as const

/**
 * The name ends at x 4 and the value starts at 18, so the gap between them stays 14 however long
 * either text is.
 */
const attribute = (place: number, y: number) => (
  <node name={`attr${place}`} y={y}>
    <Small name="lb_attName" ax={1} x={4} />
    <Text name="lb_value" bold color="#409a43" ax={0} x={18} />
  </node>
)

const left = (
  <node name="panel_left" x={LEFT_X} y={-22}>
    <Paper w={330} h={510} />
    <spine name="appellation" y={212} scale={0.84} />
    <sprite name="dk_swzz_kong" src="ui/sage#dk_swzz_kong" y={40} />
    <spine name="q_role" y={6} scale={0.95} />
    <Text name="userName" size={sizes.large} bold y={-30} w={290} h={30} fit="shrink" />
    <Line w={280} y={-60} />
    <Text name="lab_1" bold color={text.titleOnPaper} y={-86} />
    {attribute(1, -120)}
    {attribute(2, -152)}
    <Btn name="btn_jjc_zhanbao" text="挑战记录" tone="blue" y={-210} w={180} h={52} />
  </node>
)

/**
 * Subtracting 2.5 centres four places around 0: x is -225, -75, 75 and 225 for places 1 to 4. The
 * place names the node and the layers are only its caption, so kuang3 is the choice of 5 layers.
 */
const climb = (place: number, layers: number): Piece => (
  <node name={`kuang${place}`} w={142} h={44} x={150 * (place - 2.5)} button={{ zoom: 0.97 }}>
    <Check text={`攀登${layers}阶`} mark="mark" x={-52} />
  </node>
)

/**
 * The tick repeats the x of climb and adds the -52 of its box, so place 1 gives -277. A change to
 * the spacing or to the box in climb must be made here too, or the ticks leave their boxes.
 */
const mark = (place: number) => (
  <sprite name={`gou${place}`} src="ui/public#img_common_gou" x={150 * (place - 2.5) - 52} active={false} />
)

/**
 * The ticks come after all the choices in the tree and so are drawn over them. They are siblings
 * of the kuang nodes, not children, and start hidden until a choice is made.
 */
const challenge = (
  <node name="panel_right1" x={RIGHT_X} y={-22}>
    <Paper w={RIGHT_W} h={510} />
    <Text name="lab_1" size={sizes.title} bold color={text.titleOnPaper} y={216} />
    <Heading text="守关阵容" w={580} y={166} />
    <node name="enemy" h={90} x={-60} y={98} layout={ROW} />
    <node name="fb" x={190} y={98}>
      {roundPlace}
      <sprite name="icon" w={78} h={78} />
    </node>
    <Heading text="选择阶数" w={580} y={20} />
    <node name="choose" y={-26}>
      {[1, 2, 5, 20].map((layers, index) => climb(index + 1, layers))}
      {[1, 2, 3, 4].map(mark)}
    </node>
    <Rich name="rt_1" y={-88} />
    <label
      name="lab_go"
      text="前往斗法台"
      size={sizes.body}
      bold
      color="#2f7d8c"
      w={130}
      h={40}
      y={-126}
      button={{ zoom: 0.97 }}
    />
    <Btn name="pulic_btn_yellow" text="挑战" y={-200} w={220} h={66} />
  </node>
)

/**
 * Pattern for one entry of the list in the defence panel. It is a narrower row than the one in the
 * popup of challenge records and has a script of its own, so a change to one does not reach the
 * other.
 */
const record = (
  <Row w={600} h={84} use={SageRecordItem}>
    <Avatar x={-250} scale={0.74} />
    <Text name="userName" bold ax={0} x={-200} y={14} w={200} h={28} fit="shrink" align="left" />
    <Small name="lb_1" ax={0} x={-200} y={-16} />
    <sprite src="ui/public#icon_common_zhanli" w={24} h={24} x={36} />
    <Text name="lb_2" bold ax={0} x={54} />
    <Text name="lb_3" ax={1} x={284} />
  </Row>
)

/**
 * The gap of 6 stands after the spread of ROW and so replaces its gap of 10 for the line of days,
 * while the row of defenders keeps 10.
 */
const defence = (
  <node name="panel_right2" x={RIGHT_X} y={-22}>
    <Paper w={RIGHT_W} h={510} />
    <Text name="lab_1" size={sizes.title} bold color={text.titleOnPaper} y={216} />
    <node name="day" h={40} y={172} layout={{ ...ROW, gap: 6 }}>
      <Text text="在位第" />
      <Text text="天" />
    </node>
    <Text name="lab_2" color={text.softOnPaper} y={134} />
    <Heading text="挑战记录" w={580} y={98} />
    <Cells name="scrollview" w={614} h={320} y={-84}>
      {record}
    </Cells>
  </node>
)

export default (
  <Popup use={SageInherit} title="圣位" w={1060} h={600}>
    {left}
    {challenge}
    {defence}
  </Popup>
)
