/*
 * Lays out the list of adventures, grouped by region. A region has a dark heading, then either a
 * line saying nothing is happening or a column of event rows, each with its time and a button to
 * track it.
 */
import { sizes, text } from '#art/style.ts'
import { Btn, List, Num, Popup, Row, Small, Text } from '#kit'
import { WorldAdventure } from '#modules/WorldMap/WorldAdventure.ts'

const REGION = { w: 700, h: 85 }
/**
 * Sizes the column to its rows. Its top is anchored just below the heading, so added events extend
 * it downwards.
 */
const COLUMN = { kind: 'column', gap: 4, across: 'center', resize: true, paddingBottom: 6 } as const

export default (
  <Popup title="奇遇事件" w={760} h={600} use={WorldAdventure}>
    <Text text="事件总数：" ax={1} x={20} y={226} />
    <Text name="lb_pro" bold color={text.titleOnPaper} ax={0} x={22} y={226} />
    <List w={730} h={480} y={-42}>
      <node {...REGION} ay={1}>
        <node name="head" y={-26}>
          <sprite src="ui/public#dk_common_xiaoheidi" mode="sliced" w={REGION.w} h={40} />
          <Num name="lab_name" size={sizes.large} color={text.titleOnInk} ax={0} x={-320} />
        </node>
        <Small name="tip" text="当前区域没有事件发生" y={-66} />
        <node name="events" w={REGION.w} h={80} ay={1} y={-50} layout={COLUMN}>
          <Row w={REGION.w - 10} h={76}>
            <sprite name="icon_dashijie_shijiandi1_1" x={-300} w={60} h={60} />
            <Text name="lb_name" bold ax={0} x={-250} />
            <Text name="time" color={text.softOnPaper} x={80} />
            <Btn name="pulic_btn_yellow" text="追踪" x={260} w={120} h={48} />
          </Row>
        </node>
      </node>
    </List>
  </Popup>
)
