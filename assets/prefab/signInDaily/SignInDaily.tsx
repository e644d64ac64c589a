/*
 * Lays out the daily sign-in popup, with the count of days on top and a grid of rewards below. The
 * one node inside Cells is the pattern for a day, and SignInDailyItem on it sets the marks for
 * chosen, taken and next.
 */
import { sizes } from '#art/style.ts'
import { Cells, Num, Popup, Small, Text, Title } from '#kit'
import { SignInDaily } from '#modules/signInDaily/SignInDaily.ts'
import { SignInDailyItem } from '#modules/signInDaily/SignInDailyItem.ts'

/**
 * Six days of 124 with five gaps of 14 take 814 of the grid's 860. The frame, the chosen mark and
 * the press area share this size; the press area comes last and so lies over the rest.
 */
const DAY = { w: 124, h: 128 }

export default (
  <Popup use={SignInDaily} title="每日签到" w={920} h={620}>
    <Text text="累计签到" x={-390} y={232} ax={0} />
    <Title name="count" size={sizes.title} x={-278} y={232} />
    <Text name="total" ax={0} x={-254} y={232} />
    <Small text="累计签到30天后隔天重置奖励" ax={1} x={420} y={232} />
    <Cells grid w={860} h={490} y={-40} gap={14}>
      <node {...DAY} use={SignInDailyItem}>
        <sprite name="frame" mode="sliced" {...DAY} />
        <node name="item" y={4} />
        <sprite name="chosen" src="ui/signLnDaily#dk_qiandao_xuanzhong" mode="sliced" {...DAY} />
        <sprite name="geted" src="ui/public#bq_common_yilingqu" scale={0.8} />
        <sprite name="next" src="ui/signLnDaily#bq_qiandao_mingri" y={-48}>
          <Num text="明日可领" size={sizes.small} />
        </sprite>
        <node name="itemGet" {...DAY} button={{ zoom: 0.96 }} />
      </node>
    </Cells>
  </Popup>
)
