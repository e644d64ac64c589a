/*
 * Builds two hidden pages under one root that carries `ListSheet`: one of list layouts, one of
 * drawing effects. The lists hold only a cell pattern each, while the wheel has its twelve cells
 * written out. The constants are built when the module loads, so `row` and `slot` must stand
 * before `lists`, and `looks` before `effects`.
 */
import { type Effect, give } from '#engine'
import { Cells, FILL, ItemCell, List, Paper, Ranking, Row, Slate, Small, Text } from '#kit'
import { CircularScrollView2 } from '#koru/ui/CircularScrollView2.ts'
import { VirtualList } from '#koru/ui/VirtualList.ts'
import { MotionTrail } from '#koru/utils/MotionTrail.ts'
import { ListSheet, SheetCell, SheetMessage } from '#src/dev/lists.ts'

/**
 * Cell of both vertical lists, `column` and `upwards`, so a change of its size shows in both.
 */
const row = (
  <Row w={220} h={50} button={{ zoom: 0.97 }} use={SheetCell}>
    <Text name="lb" />
  </Row>
)

/**
 * Cell shared by the grid, the sideways grid and the single row. It carries the same `SheetCell`
 * class as the text row above, so that class meets both cells with an `lb` text and cells without
 * one.
 */
const slot = <ItemCell icon="gem" use={SheetCell} />

/**
 * `upwards` differs from `column` only in its direction and place. In the ranking a row is
 * anchored at its top: the text sits at -25, the middle of the 50 high row, and the hidden team
 * panel, 70 high around -86, spans -51 to -121, just below the row. A message is anchored at its
 * top as well, and its text wraps at a width of 230.
 */
const lists = (
  <node name="lists" active={false}>
    <Paper w={1260} h={700} />
    <Cells name="column" w={230} h={300} x={-500} y={180} children={row} />
    <Cells
      name="upwards"
      w={230}
      h={300}
      x={-500}
      y={-170}
      list={{ verticalDirection: 'BOTTOM_TO_TOP' }}
      children={row}
    />
    <Cells name="grid" grid w={380} h={300} x={-180} y={180} children={slot} />
    <Cells name="columns" grid sideways w={380} h={190} x={-180} y={-115} children={slot} />
    <Cells name="row" sideways w={380} h={90} x={-180} y={-275} children={slot} />
    <Ranking name="ranking" w={260} h={300} x={160} y={180} row={50}>
      <Row w={250} h={50} ay={1} button={{ zoom: 0.98 }}>
        <Text name="lb" y={-25} />
        <Paper name="team" w={230} h={70} y={-86} active={false}>
          <Small text="三支队伍" />
        </Paper>
      </Row>
    </Ranking>
    <List
      name="messages"
      w={260}
      h={300}
      x={160}
      y={-170}
      flow={false}
      use={give(VirtualList, { type: 'VERTICAL', spacingY: 8 })}
    >
      <Slate w={250} h={46} ay={1} use={SheetMessage}>
        <Small on="ink" name="lb" ay={1} y={-8} w={230} fit="wrap" />
      </Slate>
    </List>
    <node name="wheel" ax={0} x={305} w={315} h={660} mask use={CircularScrollView2}>
      {Array.from({ length: 12 }, (_, i) => (
        <ItemCell icon={`gem_${i}`} />
      ))}
    </node>
  </node>
)

/**
 * Drawn from left to right in this order. The leading `undefined` is the untouched picture to
 * compare the others with, and its caption reads `plain`.
 */
const looks: readonly (Effect | undefined)[] = [
  undefined,
  { kind: 'blur', amount: 4 },
  { kind: 'glow', amount: 0.5 },
  { kind: 'dissolve', amount: 0.3 },
  { kind: 'dissolve', amount: 0.6 },
  { kind: 'oldPhoto', amount: 1 },
  { kind: 'saturation', amount: 0.5 },
  { kind: 'saturation', amount: -1 },
]

/**
 * Each look is applied to a sprite and to a figure, 145 apart: the first stands at x = -510, the
 * eighth at -510 + 7 * 145 = 505. The lower line shows half and full `flash`, and the star carries
 * the motion trail on a child node.
 */
const effects = (
  <node name="effects" active={false}>
    <Slate w={1240} h={700} />
    {looks.map((effect, i) => (
      <node x={-510 + i * 145}>
        <sprite src="icon/Hero_fuyou" y={250} scale={1.1} effect={effect} />
        <spine src="role/Hero_hulei" animation="wait" loop y={20} effect={effect} />
        <Small on="ink" text={effect ? `${effect.kind} ${effect.amount}` : 'plain'} y={-20} />
      </node>
    ))}
    {[0.5, 1].map((flash, i) => (
      <sprite src="icon/Hero_fuyou" x={-510 + i * 145} y={-150} flash={flash} />
    ))}
    <sprite name="star" src="ui/public#img_common_starda" x={-100} y={-280}>
      <node use={give(MotionTrail, { src: 'ui/public#img_common_starda', headWidth: 40 })} />
    </sprite>
  </node>
)

/** Lists of 100,000 records in every layout; effects and trails. Each case of the sample data turns on one page. */
export default (
  <node widget={FILL} use={ListSheet}>
    {lists}
    {effects}
  </node>
)
