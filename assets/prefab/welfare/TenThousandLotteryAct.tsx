/*
 * Lays out the daily login page: a title, a row of day cells on a plate, and a button below.
 * `rewards` holds one inactive `cell` as the pattern for the days, and its row layout spaces and
 * centres them. The claim button and its grey twin share one spot and both start inactive.
 */
import { gold, sizes, text } from '#art/style.ts'
import { Btn, Num, Plate, RedDot, Text, WelfareFrame } from '#kit'
import { TenThousandLotteryAct } from '#modules/welfare/TenThousandLotteryAct.ts'

/**
 * Seven cells and six gaps of 14 take 868 + 84 = 952, which fits the row's width of 1000.
 */
const DAY = { w: 124, h: 152 }

export default (
  <WelfareFrame use={TenThousandLotteryAct}>
    <sprite src="ui/welfare#dk_denglu" />
    <label text="日日登录 仙缘不断" size={sizes.banner} bold color={gold.light} outline="#2a1a4a" x={-250} y={206} />
    <Text on="ink" text="每登录一天，便有求仙令相赠；未领的日子不会作废" x={-250} y={156} />
    <Plate y={-104} w={1000} h={190} />
    <node
      name="rewards"
      y={-104}
      w={1000}
      h={DAY.h}
      layout={{ kind: 'row', gap: 14, align: 'center', across: 'center' }}
    >
      <sprite name="cell" src="ui/welfare#dk_denglu_tian" mode="sliced" {...DAY} active={false}>
        <Num name="day" size={sizes.body} y={56} color={text.titleOnInk} />
        <node name="item" y={-10} />
        <spine
          name="effect"
          src="effect/uiEft_kelingqu"
          animation="animation"
          loop
          scale={1.2}
          y={-10}
          active={false}
        />
        <sprite name="geted" src="ui/public#bq_common_yilingqu" y={-10} active={false} />
      </sprite>
    </node>
    <Btn name="btnOneKey" text="一键领取" y={-246} w={240} h={68} active={false}>
      <RedDot of={[240, 68]} active />
    </Btn>
    <Btn name="btnGray" tone="grey" text="明日再来" y={-246} w={240} h={68} active={false} />
  </WelfareFrame>
)
