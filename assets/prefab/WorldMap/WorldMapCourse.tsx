/*
 * Lays out a list of regions with their state and rewards. Every row holds two versions of its
 * right side, claimed and unclaimed, over the same ground, so just one may be visible at a time.
 * The picture, the name and the repaired mark to the left belong to both.
 */
import { sizes, text } from '#art/style.ts'
import { Avatar, Btn, Cells, Popup, Rewards, Row, Small, Text } from '#kit'
import { WorldMapCourse, WorldMapCourseItem } from '#modules/WorldMap/WorldMapCourse.ts'

const ROW = { w: 1000, h: 168 }
/**
 * Places the unlocked functions in a line from their left edge. The wide gap leaves room for the
 * captions, which are 120 wide and hang below the icons.
 */
const GAINS = { kind: 'row', gap: 58, across: 'center', resize: true } as const

/**
 * btnGet and btnGray stand on the same spot and are alternatives: one claims, the other says that
 * the region isn't finished. The single sprite in funcs, with its lab_name, is the pattern for one
 * unlocked function.
 */
export default (
  <Popup title="历程" w={1060} h={640} use={WorldMapCourse}>
    <Cells w={1030} h={560} y={-24} gap={8}>
      <Row {...ROW} use={WorldMapCourseItem}>
        <sprite name="picture" x={-400} y={22} />
        <Text name="lab_name" size={sizes.large} bold color={text.titleOnPaper} x={-400} y={-60} />
        <sprite name="xiufu" src="ui/WorldMap#bq_dashijie_xiufu" x={-330} y={56} scale={0.8} />
        <node name="claimed">
          <Avatar x={-180} scale={0.9} />
          <Text name="lab_1" size={sizes.large} bold ax={0} x={-110} y={18} />
          <Small text="贡献伤害：" ax={0} x={-110} y={-22} />
          <Text name="lab_3" color={text.titleOnPaper} bold ax={0} x={-14} y={-22} />
          <sprite src="ui/public#bq_common_yilingqu" x={400} />
        </node>
        <node name="unclaimed">
          <Small text="修复裂隙解锁：" ax={0} x={-270} y={58} />
          <node name="funcs" ax={0} x={-240} y={0} h={90} layout={GAINS}>
            <sprite>
              <Small name="lab_name" y={-44} w={120} h={24} fit="shrink" />
            </sprite>
          </node>
          <Rewards name="items" ax={0} x={100} scale={0.74} />
          <Btn name="btnGet" text="领取" x={410} w={140} />
          <Btn name="btnGray" text="未完成" tone="grey" x={410} w={140} />
        </node>
      </Row>
    </Cells>
  </Popup>
)
