/*
 * Draws the recharge welfare page: day rows on the left, a grand prize panel on the right and a
 * daily chest button in the same column as the prize. In a row, the state text, the claim button
 * and the go button share one spot, as do the claim button, grey button and claimed stamp in the
 * panel. Showing two of them at once would make them overlap.
 */
import { sizes, text } from '#art/style.ts'
import { Btn, Cells, Num, RedDot, Rewards, Small, Text } from '#kit'
import { PAGE } from '#modules/NewHeroActy/layout.ts'
import { NewHeroActyWelfare } from '#modules/NewHeroActy/NewHeroActyWelfare.ts'
import { NewHeroActyWelfareItem } from '#modules/NewHeroActy/NewHeroActyWelfareItem.ts'
import { DayName, EventSheet, EventTime } from '#modules/NewHeroActy/pieces.tsx'

const DAY = { w: 716, h: 112 }
/**
 * The right edge lands at 278 + 62 = 340, which leaves 18 to the edge of a 716-wide row.
 */
const BUTTON = { w: 124, h: 52, x: 278 }
/**
 * Same height as the list; with y at -28 both start 56 below the page top and end at its bottom.
 */
const PANEL = { w: 322, h: PAGE.h - 56 }
/**
 * Shared by two labels laid over each other, the dark one 2 lower and 2 to the right as a shadow.
 * They need the same text, size and fit, or the shadow comes apart from the words.
 */
const PRIZE = { size: sizes.title, bold: true, w: 290, h: 40, fit: 'shrink' } as const

export default (
  <EventSheet use={NewHeroActyWelfare} text="累充福利">
    <EventTime />
    <Cells w={DAY.w} h={PAGE.h - 56} x={(DAY.w - PAGE.w) / 2} y={-28}>
      <sprite name="cell" src="ui/newHeroActy#dk_tiaomu" mode="sliced" {...DAY} use={NewHeroActyWelfareItem}>
        <DayName x={-276} y={18} />
        <Small name="payLbl" x={-276} y={-26} />
        <Rewards name="wupin1" x={-144} scale={1.06} />
        <Rewards name="wupin2" x={52} scale={0.86} />
        <Text name="stateLbl" bold color={text.softOnPaper} x={BUTTON.x} />
        <Btn name="btnGet" text="领取" {...BUTTON}>
          <RedDot of={[BUTTON.w, BUTTON.h]} active />
        </Btn>
        <Btn name="btnGo" text="前往" tone="blue" {...BUTTON} />
      </sprite>
    </Cells>
    <sprite name="bigReward" src="ui/newHeroActy#dk_duihuan" mode="sliced" x={368} y={-28} {...PANEL}>
      <Num text="累计充值即得" size={sizes.large} y={70} />
      <label name="descLbl1" color="#2a0d0a" x={2} y={28} {...PRIZE} />
      <label name="descLbl2" color={text.titleOnInk} y={30} {...PRIZE} />
      <Rewards y={-48} />
      <node name="days" y={-126} h={32} layout={{ kind: 'row', gap: 2, across: 'center', resize: true }}>
        <Text on="ink" text="累计充值天数：" />
        <Num name="curLbl" size={sizes.large} color={text.titleOnInk} />
        <Num name="targetLbl" size={sizes.large} />
      </node>
      <Btn name="btnGet" text="领取" w={200} h={62} y={-206} active={false}>
        <RedDot of={[200, 62]} active />
      </Btn>
      <Btn name="btnGray" text="领取" tone="grey" button={false} w={200} h={62} y={-206} active={false} />
      <sprite name="doneImg" src="ui/public#bq_common_yilingqu" y={-206} active={false} />
    </sprite>
    <sprite name="btnBox" src="ui/newHeroActy#btn_baoxiang" x={368} y={156} button>
      <Num text="每日宝箱" size={sizes.body} y={-64} />
      <sprite name="boxRedImg" src="ui/public2#dk_common_hongdian4" x={48} y={44} active={false} />
    </sprite>
  </EventSheet>
)
