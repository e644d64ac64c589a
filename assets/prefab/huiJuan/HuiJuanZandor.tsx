/*
 * Lays out the story page: chapter tabs on the left, and on the right a sheet with heading,
 * summary and the list of entries.
 */
import { sizes } from '#art/style.ts'
import { Btn, Line, List, Paper, RedDot, Row, Text, Title } from '#kit'
import { HuiJuanZandor } from '#modules/huiJuan/HuiJuanZandor.ts'
import { NewMark, page } from '#modules/huiJuan/pieces.tsx'

const TAB = { w: 290, h: 63 }
/**
 * Middle of the sheet and of all that lies on it. The sheet starts at 160 - 433 = -273, clear of
 * the tabs, which end at -292.
 */
const SHEET_X = 160

/**
 * The summary hangs from y 160 and the line is at 20, so three lines of 36 fit and a fourth would
 * cross it.
 */
export default (
  <node use={HuiJuanZandor}>
    {page('山海旧事')}
    <List name="tabs" w={TAB.w + 10} h={570} x={-442} y={-25}>
      <node {...TAB} button={{ zoom: 0.97 }}>
        <sprite name="frame" mode="sliced" {...TAB} />
        <sprite name="select" src="ui/public#dk_common_tiaomuxuanzhong" mode="sliced" {...TAB} />
        <label name="lb" size={sizes.large} bold />
        <RedDot of={[TAB.w - 10, TAB.h - 10]} />
      </node>
    </List>
    <Paper w={866} h={570} x={SHEET_X} y={-25} />
    <Title name="heading" size={34} x={SHEET_X} y={206} />
    <Text name="summary" size={22} w={750} lineHeight={36} ay={1} x={SHEET_X} y={160} fit="wrap" align="left" />
    <Line w={780} x={SHEET_X} y={20} />
    <List name="entries" w={790} h={290} x={SHEET_X} y={-145}>
      <Row w={780} h={84}>
        <label name="lb" size={sizes.large} bold ax={0} x={-350} />
        <Btn name="btnPlay" text="回顾" w={140} h={54} x={296} />
        <sprite name="lock" src="ui/public#img_common_suo" x={296} />
        <NewMark x={360} y={22} />
      </Row>
    </List>
  </node>
)
