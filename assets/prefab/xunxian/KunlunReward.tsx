/*
 * Lays out the reward window with two tabs over two lists: first-time rewards beside a banner, and
 * the regular rewards per floor. `first` starts shown and `normal` inactive, matching the tab
 * marked `chosen`. The two row patterns carry their own classes.
 */
import { sizes, text } from '#art/style.ts'
import { Backdrop, Btn, Cells, Close, Num, Panel, Paper, Rewards, Row, Tab, Text } from '#kit'
import { KunlunReward } from '#modules/xunxian/KunlunReward.ts'
import { KunlunRewardItem } from '#modules/xunxian/KunlunRewardItem.ts'
import { KunlunRewardItem2 } from '#modules/xunxian/KunlunRewardItem2.ts'

const SIZE = [940, 610] as const
const art = (frame: string) => `ui/xunxian#${frame}`

/**
 * The claim button and the claimed mark share x 206, so they are meant as alternatives.
 */
const firstReward = (
  <Row w={560} h={110} use={KunlunRewardItem}>
    <Text name="lab" bold ax={0} x={-262} y={34} />
    <Rewards ax={0} x={-262} y={-16} scale={0.66} />
    <Btn name="btn" text="领取" w={118} h={48} size={sizes.body} x={206} />
    <sprite name="claimed" src="ui/public#bq_common_yilingqu" x={206} />
  </Row>
)

const link = (name: string, y: number) => (
  <sprite name={name} src={art('dk_kldx_lianxian')} mode="sliced" w={10} h={44} y={y} x={-360} z={-1}>
    <sprite name="bar" src={art('dk_kldx_lianxian2')} mode="sliced" w={6} h={44} />
  </sprite>
)

/**
 * The row height of 88 is twice a link's length, and the list uses a gap of 0, so `next` of one
 * row meets `previous` of the row below. Changing either would break the line. The one node in
 * `rewards` is the pattern for an amount.
 */
const normalReward = (
  <node w={860} h={88} use={KunlunRewardItem2}>
    {link('previous', 22)}
    {link('next', -22)}
    <sprite name="mark" src={art('dk_kldx_zs2')} x={-360} />
    <Num name="lab" size={sizes.large} x={-360} />
    <Row name="paper" w={740} h={78} x={52} />
    <node name="rewards" h={70} ax={0} x={-290} layout={{ kind: 'row', gap: 30, across: 'center', resize: true }}>
      <node w={190} h={64}>
        <sprite name="icon" w={58} h={58} x={-60} />
        <Text name="num" ax={0} x={-22} />
      </node>
    </node>
  </node>
)

export default (
  <node use={KunlunReward}>
    <Backdrop />
    <Panel title="登仙奖励" w={SIZE[0]} h={SIZE[1]} />
    <Tab name="btn1" text="首登奖励" chosen w={160} x={-340} y={226} />
    <Tab name="btn2" text="登临奖励" w={160} x={-172} y={226} />
    <node name="first">
      <Cells w={580} h={470} x={-160} y={-46}>
        {firstReward}
      </Cells>
      <Paper name="banner" w={290} h={460} x={296} y={-46}>
        <sprite name="art" w={250} h={250} y={70} />
        <sprite name="icon" w={80} h={80} y={-110} />
        <Text name="lab" bold color={text.titleOnPaper} y={-180} w={270} h={30} fit="shrink" />
      </Paper>
    </node>
    <node name="normal" active={false}>
      <Cells w={880} h={470} y={-46} gap={0}>
        {normalReward}
      </Cells>
    </node>
    <Close of={SIZE} />
  </node>
)
