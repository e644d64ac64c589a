/*
 * Lays out a popup with a list of goals and their rewards.
 */
import { sizes } from '#art/style.ts'
import { Btn, Cells, Popup, Rewards, Row, Text } from '#kit'
import { HunDunReward, HunDunRewardItem } from '#modules/HunDun/HunDunReward.ts'

/**
 * The two buttons share one place and size, so one can take the other's place. The name ends at x
 * 148, short of their left edge at 188.
 */
export default (
  <Popup title="探索奖励" w={760} h={560} use={HunDunReward}>
    <Cells w={710} h={470} y={-26}>
      <Row w={700} h={112} use={HunDunRewardItem}>
        <Text name="name" bold ax={0} x={-332} y={34} w={480} h={30} align="left" fit="shrink" />
        <Rewards name="rewards" ax={0} x={-332} y={-18} scale={0.7} />
        <Btn name="btnGet" text="领取" x={258} w={140} h={54} />
        <Btn name="btnUnfinished" text="未达成" tone="grey" x={258} w={140} h={54} size={sizes.body} />
      </Row>
    </Cells>
  </Popup>
)
