/*
 * Builds the page that announces a way to fetch missed rewards: a notice on top, two tabs, and a
 * grid of the modes it covers. The tree itself is fixed; `ActivityRewardRetrieve` is attached to
 * the frame and `ActivityRewardRetrieveItem` to the one grid cell. The tabs lie on a strip of
 * paper that ends just above the sheet.
 */
import { sizes, text } from '#art/style.ts'
import { Cells, Empty, Paper, Plate, Text, WelfareFrame } from '#kit'
import { ActivityRewardRetrieve } from '#modules/activity/ActivityRewardRetrieve.ts'
import { ActivityRewardRetrieveItem } from '#modules/activity/ActivityRewardRetrieveItem.ts'

const art = (name: string) => `ui/rewardRetrieve#${name}`

/**
 * Spans y 169 to -301. The list inside is 910 wide, so three cells of 290 with two gaps of 14 take
 * 898.
 */
const SHEET = { w: 940, h: 470, y: -66 }
const FEATURE = { w: 290, h: 116 }

/**
 * The tabs differ in name, caption and x: centres -354 and -150 at width 200 leave 4 between them.
 */
const tab = (name: string, words: string, x: number) => (
  <sprite name={name} src={art('dk_zhaohui_yeqian')} mode="sliced" x={x} y={202} w={200} h={56} button={{ zoom: 0.97 }}>
    <label name="lb" text={words} size={sizes.large} bold />
  </sprite>
)

export default (
  <WelfareFrame scenery="imgs/reward_retrieve" use={ActivityRewardRetrieve}>
    <sprite src={art('wz_zhaohui')} x={-360} y={274} />
    <Plate x={60} y={268} w={620} h={36} />
    <Text on="ink" text="找回尚在筹备，敬请期待。届时以下玩法中错过的奖励都能找回。" x={60} y={268} />
    <Paper {...SHEET} />
    <Paper x={-252} y={202} w={420} h={64} />
    {tab('btn1', '普通找回', -354)}
    {tab('btn2', '高级找回', -150)}
    <Cells name="ScrollView" grid w={SHEET.w - 30} h={SHEET.h - 36} y={SHEET.y} gap={14}>
      <node name="item" {...FEATURE} use={ActivityRewardRetrieveItem}>
        <sprite src={art('dk_zhaohui_wanfa')} mode="sliced" {...FEATURE} />
        <sprite src={art('img_zhaohui_shalou')} x={-96} />
        <label name="lab1" size={sizes.large} bold color={text.titleOnPaper} x={42} w={180} h={60} fit="shrink" />
      </node>
    </Cells>
    <Empty text="暂无已开启的玩法" y={SHEET.y} />
  </WelfareFrame>
)
