/*
 * Builds the popup that shows what a chest may hold: an animation, a heading, the rewards, and a
 * sentence in three parts. The row layout resizes, so the sentence closes up around `conditionLbl`
 * whatever its length.
 */
import { gold, sizes, text } from '#art/style.ts'
import { Popup, RewardStrip, Text } from '#kit'
import { RewardBoxPreview } from '#modules/activity/RewardBoxPreview.ts'

export default (
  <Popup title="结算奖励宝箱" w={620} h={460} use={RewardBoxPreview}>
    <spine name="chest" src="effect/uiEft_zl_bx" animation="2" loop y={96} />
    <Text text="打开宝箱即可随机获得下列奖励之一" bold color={text.titleOnPaper} y={6} />
    <RewardStrip w={500} y={-66} />
    <node name="labs" y={-170} h={34} layout={{ kind: 'row', gap: 4, align: 'center', across: 'center', resize: true }}>
      <Text text="战令满级后，每获得" />
      <label name="conditionLbl" size={sizes.body} bold color={gold.deep} />
      <Text text="即可领取一个循环宝箱" />
    </node>
  </Popup>
)
