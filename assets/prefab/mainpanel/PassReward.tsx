/*
 * Lays out the chest reward popup: a list of rows, each with a name, rewards and a claim button,
 * above one button that claims everything.
 */
import { sizes } from '#art/style.ts'
import { Backdrop, Btn, Cells, Close, Panel, RedDot, Row, Small, Title } from '#kit'
import { PassReward } from '#modules/mainpanel/PassReward.ts'
import { PassRewardItem } from '#modules/mainpanel/PassRewardItem.ts'

const SIZE = [820, 600] as const

/**
 * Rewards grow rightwards from x -170; the row's button begins at 296 - 70 = 226, which leaves
 * them 396. Both buttons are called btn, so the path tells the row's from the panel's.
 */
export default (
  <node use={PassReward}>
    <Backdrop name="blackBg" />
    <Panel title="通关奖励" w={SIZE[0]} h={SIZE[1]} />
    <Cells name="UIScrollView" w={770} h={440} y={16}>
      <Row w={770} h={104} use={PassRewardItem}>
        <Title name="lb" size={sizes.large} ax={0} x={-362} />
        <node
          name="content"
          ax={0}
          x={-170}
          scale={0.9}
          layout={{ kind: 'row', gap: 10, across: 'center', resize: true }}
        />
        <Btn name="btn" label="label" text="领取" w={140} h={52} x={296} />
      </Row>
    </Cells>
    <Small name="empty" text="所有宝箱都已领取" active={false} />
    <Btn name="btn" text="一键领取" w={200} y={-248}>
      <RedDot of={[200, 58]} />
    </Btn>
    <Close of={SIZE} />
  </node>
)
