/*
 * Builds the bonus window in two columns: how the races counter each other on the left, and the
 * bonus lines on the right. The diagrams are fixed pictures, while the texts are empty labels that
 * the controller fills by name.
 */
import { sizes } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import { Backdrop, Close, Heading, Panel, Text } from '#kit'
import { art } from '#modules/embattle/pieces.tsx'
import { TeamRepression } from '#modules/embattle/TeamRepression.ts'

const SIZE = [1000, 580] as const
/**
 * Column centres. The left headings, 400 wide, span -470 to -70 and the right ones, 480 wide, -20
 * to 460, inside a panel that reaches 500 each way.
 */
const [LEFT, RIGHT] = [-270, 220]

const race = (id: number, x: number, y: number) => (
  <sprite src={`ui/public#dk_common_zhongzu${id}`} x={x} y={y} scale={1.45} />
)
const arrow = (x: number, y: number, angle: number) => (
  <sprite src={art('icon_buzhen_kezhi')} x={x} y={y} angle={angle} />
)

/**
 * Lines are named from line1 and step down by 42, so five lines starting at 160 end at -8. The
 * rest props come after x, so a caller may override it.
 */
function Bonuses({ lines, ...rest }: NodeProps & { lines: number }): Piece {
  return (
    <node x={RIGHT} {...rest}>
      {Array.from({ length: lines }, (_, index) => (
        <node name={`line${index + 1}`} y={-42 * index}>
          <sprite name="marker" x={-222} />
          <label name="name" size={sizes.body} bold ax={0} x={-202} />
          <label name="desc" size={sizes.body} ax={0} x={-102} w={340} h={30} align="left" fit="shrink" />
        </node>
      ))}
    </node>
  )
}

export default (
  <node use={TeamRepression}>
    <Backdrop />
    <Panel title="战斗加成" w={SIZE[0]} h={SIZE[1]} />
    <Heading text="种族克制" w={400} x={LEFT} y={204} />
    <node x={LEFT - 60} y={70}>
      {[race(3, 0, 76), race(4, 84, -64), race(5, -84, -64)]}
      {[arrow(44, 8, -59), arrow(0, -64, 180), arrow(-44, 8, 59)]}
    </node>
    <node x={LEFT + 140} y={76}>
      {[race(1, 0, 70), race(6, 0, -70)]}
      <sprite src={art('icon_buzhen_huke')} />
    </node>
    <Heading text="克制效果" w={400} x={LEFT} y={-76} />
    <Text name="lb5" fit="wrap" align="left" w={390} ay={1} x={LEFT} y={-104} />
    <Text name="lb8" fit="wrap" align="left" w={390} ay={1} x={LEFT} y={-180} />
    <Heading text="消除加成" w={480} x={RIGHT} y={204} />
    <Bonuses name="xiaochu" lines={5} y={160} />
    <Heading text="种族加成" w={480} x={RIGHT} y={-76} />
    <Bonuses name="zhongzu" lines={4} y={-120} />
    <Close of={SIZE} />
  </node>
)
