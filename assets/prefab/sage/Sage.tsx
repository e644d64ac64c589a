/*
 * Lays out the sage screen as a tree of named nodes which the Sage script on the root drives. The
 * seats come from SAGE_PLACES, one node for each pair of coordinates, and the two tabs switch
 * between the seats of the own server and the shared ones. Names are what tie the layout to code:
 * the samples reach the tab and the countdown by path, so renaming or moving a node breaks them.
 */
import { sizes, text } from '#art/style.ts'
import { FILL, Knob, Num, Plate } from '#kit'
import { Sage } from '#modules/sage/Sage.ts'
import { SAGE_PLACES } from '#src/prefab/contests/sagePlaces.ts'

const SEAT = { w: 170, h: 190 } as const
const TAB = { w: 150, h: 50 } as const
const HEAD_Y = 332

/**
 * Seat names count from 0 with the order of SAGE_PLACES, so reordering that list moves the seats.
 * Each seat is raised by 70 over its listed y.
 */
const seats = SAGE_PLACES.map(([x, y], index) => (
  <node name={`sage${index}`} {...SEAT} x={x} y={y + 70} button={{ zoom: 0.98 }}>
    <sprite name="dk_swzz_kong" src="ui/sage#dk_swzz_kong" y={-40} />
    <spine name="role" y={-74} scale={0.72} active={false} />
    <spine name="appellation" y={96} scale={0.74} />
    <Plate w={190} h={28} y={-96} />
    <Num name="lb_name" size={sizes.body} w={180} h={28} fit="shrink" y={-96} />
  </node>
))

/**
 * Places count from 1: tab 1 stands at x -548 and tab 2 at -388, and the width of 150 leaves a gap
 * of 10.
 */
const tab = (place: number, caption: string) => (
  <sprite
    name={`btn${place}`}
    src="ui/public#dk_common_fenlan2_2"
    mode="sliced"
    {...TAB}
    x={-548 + 160 * (place - 1)}
    y={268}
    button={{ zoom: 0.97 }}
  >
    <label name="lab" text={caption} size={sizes.large} bold outlineWidth={2} w={130} h={40} fit="shrink" />
  </sprite>
)

export default (
  <node widget={FILL} use={Sage}>
    <sprite name="bg" src="imgs/bg_sage" blocks />
    <node name="content">{seats}</node>
    <node name="title">
      <sprite src="ui/public#dk_head" mode="sliced" w={590} h={56} ax={0} x={-810} y={HEAD_Y} />
      <Knob src="btn_common_back" x={-596} y={HEAD_Y - 2} />
      <label name="lb" text="圣人道场" size={sizes.title} bold color={text.titleOnInk} ax={0} x={-556} y={HEAD_Y - 1} />
      <Knob src="btn_common_xq" x={-412} y={HEAD_Y - 1} />
    </node>
    <node name="btns">
      {tab(1, '本服圣位')}
      {tab(2, '跨服圣位')}
    </node>
    <node name="dk_swzz_shijiandi" x={-388} y={210}>
      <Plate w={290} h={38} x={-98} />
      <Num text="距本次结束" size={sizes.small} x={-186} />
      <Num name="time" size={sizes.body} color={text.titleOnInk} x={-76} />
    </node>
    <Knob name="infoBtn" src="btn_common_xq" x={572} y={268} scale={1.2}>
      <Num text="参与服务器" y={-36} />
    </Knob>
  </node>
)
