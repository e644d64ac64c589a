/*
 * Lays out the ranking-reward popup as two views that share one space under two tabs. The daily
 * view starts active and the ranking view inactive, so before any switching the daily one shows.
 * Both are built once as constants and set into the popup; the controller and the row classes
 * reach the parts by node name, so renaming a node here breaks them.
 */
import { sizes, text } from '#art/style.ts'
import { Cells, Popup, Rewards, Row, Small, Tab, Text } from '#kit'
import { DaoyunRankReward } from '#modules/Daoyun/DaoyunRankReward.ts'
import { DaoyunRankRewardItem } from '#modules/Daoyun/DaoyunRankRewardItem.ts'
import { DaoyunRankRewardItem2 } from '#modules/Daoyun/DaoyunRankRewardItem2.ts'

/**
 * `resize` lets the strip grow with its rewards. It is anchored at its right end, so extra slots
 * extend to the left.
 */
const SLOTS = { kind: 'row', gap: 10, across: 'center', resize: true } as const

const dayRewards = (
  <node name="view1">
    <Text text="当前难度" ax={0} x={-340} y={166} />
    <sprite name="hardImg" w={42} h={42} x={-228} y={166} />
    <Text name="hardLbl" bold color={text.titleOnPaper} ax={0} x={-200} y={166} />
    <Text text="最高伤害" ax={0} x={20} y={166} />
    <Text name="hurtLbl" bold color={text.titleOnPaper} ax={0} x={112} y={166} />
    <Cells w={710} h={400} y={-58} gap={6}>
      <Row w={700} h={92} use={DaoyunRankRewardItem2}>
        <sprite name="hardImg" w={48} h={48} x={-306} />
        <Text name="hardLbl" bold ax={0} x={-272} />
        <Small text="伤害达到" ax={0} x={-196} />
        <Text name="perLbl" bold color={text.titleOnPaper} ax={0} x={-114} />
        <node name="rewards" ax={1} x={334} h={86} scale={0.86} layout={SLOTS}>
          <node w={86} h={86} />
        </node>
      </Row>
    </Cells>
    <Small text="每天挑战过后可领取，5点重置" y={-276} />
  </node>
)

/**
 * The rows `hasRank` and `notRank` lie on the same spot and both start active, so one has to be
 * hidden at run time. The caption ends at x 20 and the time starts at 22, which keeps them joined
 * whatever their lengths.
 */
const rankRewards = (
  <node name="view2" active={false}>
    <Text name="timeCaption" ax={1} x={20} y={166} />
    <Text name="timeLbl" bold color={text.good} ax={0} x={22} y={166} />
    <Cells w={710} h={310} y={-12} gap={6}>
      <Row w={700} h={86} use={DaoyunRankRewardItem}>
        <sprite name="rankImg" x={-290} />
        <Text name="rankLbl" size={sizes.large} bold x={-290} />
        <Rewards ax={1} x={334} scale={0.8} />
      </Row>
    </Cells>
    <Row name="hasRank" chosen w={700} h={84} y={-216}>
      <Text name="rankLbl" size={sizes.large} bold color={text.titleOnPaper} ax={0} x={-330} />
      <Rewards ax={1} x={334} scale={0.8} />
    </Row>
    <Row name="notRank" chosen w={700} h={84} y={-216}>
      <Text text="尚未上榜，挑战异兽即可参与排名" />
    </Row>
  </node>
)

export default (
  <Popup title="排行奖励" w={780} h={600} use={DaoyunRankReward}>
    <Tab name="tab1" text="每日奖励" w={180} x={-96} y={216} />
    <Tab name="tab2" text="排名奖励" w={180} x={96} y={216} />
    {dayRewards}
    {rankRewards}
  </Popup>
)
