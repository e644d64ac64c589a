/*
 * Lays out the daily shop: a banner with the way to the treasure pot, a grid of goods, and a bar
 * that buys the whole day's offer at once. The grid contains one inactive item as the pattern for
 * its cells, and the samples address the filled cells by the names of the goods. The bar starts
 * hidden as well.
 */
import { sizes, text } from '#art/style.ts'
import { MoneyBtn, Num, RedDot, Rewards, Rich, Small, WelfareFrame } from '#kit'
import { DailyMustBuyActy } from '#modules/welfare/DailyMustBuyActy.ts'

/**
 * Three cards and two gaps of 12 take 3 * 336 + 24 = 1032 of the grid's 1040, and two rows take 2
 * * 204 + 12 = 420, its full height. Six goods therefore just fit.
 */
const CARD = { w: 336, h: 204 }
/**
 * The grey sold-out button has the same size and position as the buy button, so one replaces the
 * other without a shift. It also comes after the mask, which would otherwise dim it.
 */
const BUTTON = { w: 150, h: 52 }

export default (
  <WelfareFrame use={DailyMustBuyActy} discount>
    <sprite src="ui/DailyMustBuy#dk_meiribimai" mode="sliced" w={1040} h={120} y={240}>
      <label text="每日必买" size={sizes.banner} bold color={text.titleOnInk} ax={0} x={-480} y={20} />
      <Small on="ink" text="小小花费，日日有得；每天5点换上新货" ax={0} x={-480} y={-26} />
    </sprite>
    <sprite name="tip" src="ui/DailyMustBuy#dk_bimai_qipao" mode="sliced" w={220} h={44} x={70} y={240} button>
      <Rich name="label" size={sizes.small} color={text.onPaper} />
    </sprite>
    <spine name="btnGo" src="effect/uiEft_jubaopen_rukou" animation="1" loop w={150} h={130} x={410} y={246}>
      <Num text="聚宝盆" size={sizes.body} y={-50} />
      <RedDot of={[130, 110]} />
    </spine>

    <node name="reward" w={1040} h={420} y={-38} layout={{ kind: 'grid', gap: 12, across: 'center' }}>
      <sprite name="item" src="ui/Pay#dk_shangpin" mode="sliced" {...CARD} active={false}>
        <label name="nameLbl" size={sizes.large} bold color={text.titleOnPaper} ax={0} x={-148} y={76} />
        <Small name="limitLbl" ax={1} x={148} y={76} />
        <Rewards name="wupin" y={8} scale={0.92} />
        <MoneyBtn {...BUTTON} y={-68} active={false}>
          <sprite name="icon" x={-34} active={false} />
          <RedDot of={[BUTTON.w, BUTTON.h]} />
        </MoneyBtn>
        <sprite name="mask" src="ui/Pay#dk_zhezhao" mode="sliced" {...CARD} active={false} />
        <sprite name="btnGray" src="ui/public#btn_common_hui" mode="sliced" {...BUTTON} y={-68} active={false}>
          <Num text="已售罄" size={sizes.body} y={2} />
        </sprite>
      </sprite>
    </node>

    <node name="oneBuy" w={700} h={70} y={-286} active={false}>
      <Num text="一键买下今日全部" size={sizes.large} ax={1} x={-20} />
      <MoneyBtn name="btnPay" label="priceLbl" w={200} h={62} x={100}>
        <Small name="disPriceLbl" on="ink" ax={0} x={116} />
      </MoneyBtn>
    </node>
  </WelfareFrame>
)
