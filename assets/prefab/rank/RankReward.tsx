/*
 * Lays out the popup of server-wide milestones as a list with one row template, driven by
 * RankRewardItem. The row holds the pieces for its different states at once, and the script picks
 * which of them show.
 */
import { text } from '#art/style.ts'
import { Avatar, Btn, Cells, Knob, NameTag, Popup, Rewards, Row, Small, Text } from '#kit'
import { RankReward } from '#modules/rank/RankReward.ts'
import { RankRewardItem } from '#modules/rank/RankRewardItem.ts'

const ROW = { w: 1000, h: 112 }
/**
 * One place for the grey button, the claim button and, by its x, the "already" stamp, since they
 * stand for alternative states.
 */
const BUTTON = { x: 404, w: 136, h: 54 }

/**
 * The order matters at the end: imgMask covers the full row and dims what precedes it, while
 * "already" follows and stays bright.
 */
const milestone = (
  <Row {...ROW} use={RankRewardItem}>
    <Text name="describe" bold ax={0} x={-480} y={22} w={400} h={40} align="left" fit="shrink" />
    <Small text="首位达成" ax={0} x={-480} y={-24} />
    <Avatar x={-380} y={-22} scale={0.5} />
    <Small name="nobody" text="—" x={-380} y={-22} />
    <NameTag ax={0} x={-346} y={-22} maxWidth={230} color={text.onPaper} />
    <Knob name="btnInfo" src="btn_common_xq" x={-86} y={-22} scale={0.8} />
    <Rewards x={160} scale={0.86} />
    <Btn name="btnUnfinished" text="未达成" tone="grey" {...BUTTON} />
    <Btn name="btnReward" text="领取" {...BUTTON} />
    <sprite name="imgMask" src="ui/public#dk_common_xiaoheidi" mode="sliced" {...ROW} opacity={50} />
    <sprite name="already" src="ui/public#bq_common_yilingqu" x={BUTTON.x} />
  </Row>
)

export default (
  <Popup title="全服里程碑" w={1060} h={620} use={RankReward}>
    <Cells w={1020} h={540} y={-26}>
      {milestone}
    </Cells>
  </Popup>
)
