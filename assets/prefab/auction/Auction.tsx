/*
 * Lays out the auction house: a menu of three entries on the left, and on the right either the
 * lots, the dividends or a picture saying that an auction is closed. Auction switches between
 * these, so the dividends, the column heads and both closed pictures start inactive. Lots are
 * drawn by the shared LotCell, dividends by a Row of their own under AuctionItem2.
 */
import { sizes } from '#art/style.ts'
import { Btn, Cells, Empty, Knob, Num, PageTitle, Plate, RedDot, Row, RuleKnob, Small, Text } from '#kit'
import { Auction } from '#modules/auction/Auction.ts'
import { AuctionItem2 } from '#modules/auction/AuctionItem2.ts'
import { LOT, LotCell, LotColumns } from '#modules/auction/pieces.tsx'

const ENTRY = { w: 210, h: 58 }
const GROUP = { w: 180, h: 46 }
/**
 * Middle of the right-hand side. The dividend list, 970 wide, spans -355 to 615 around it, which
 * leaves a gap of 56 to the menu's right edge at -411.
 */
const PANEL_X = 130
const BONUS = { w: 960, h: 150 }

/**
 * One menu entry, a main button with its group of sub-buttons. Both columns resize, so opening or
 * closing subGroup changes the entry's height and pushes the entries below it. The group declares
 * a single button as the pattern for however many the entry needs.
 */
const menuEntry = (index: number) => (
  <node name={`entry${index}`} w={ENTRY.w} layout={{ kind: 'column', gap: 4, across: 'center', resize: true }}>
    <sprite name="mainGroup" src="ui/public#dk_common_cebian" mode="sliced" {...ENTRY} button={{ zoom: 0.97 }}>
      <sprite name="checkmark" src="ui/auction#dk_paimaihang_xuanzhong" mode="sliced" {...ENTRY} />
      <label name="nameLbl" size={sizes.large} bold w={140} h={40} fit="shrink" />
      <sprite name="arrow" src="ui/public#img_common_xiala" x={84} />
      <RedDot of={[ENTRY.w, ENTRY.h]} />
    </sprite>
    <node name="subGroup" w={GROUP.w} layout={{ kind: 'column', gap: 2, across: 'center', resize: true }}>
      <sprite src="ui/auction#dk_paimaihang_zixiang" mode="sliced" {...GROUP} button={{ zoom: 0.97 }}>
        <sprite name="checkmark" src="ui/auction#dk_paimaihang_xuanzhong" mode="sliced" {...GROUP} />
        <label name="nameLbl" size={sizes.body} bold w={150} h={34} fit="shrink" />
      </sprite>
    </node>
  </node>
)

/**
 * Both closed pictures lie in the same place and differ in name and words, so showing one means
 * hiding the other.
 */
const closed = (name: string, words: string) => (
  <sprite name={name} src="ui/auction#img_paimaihang_weikai" x={PANEL_X} y={20} active={false}>
    <Plate w={560} h={44} y={-150} />
    <Text text={words} on="ink" y={-150} />
  </sprite>
)

/**
 * The menu is anchored at its top edge, so it grows downward from y 280 as groups open. In a
 * dividend row, state1 gives one settled sum and state2 an expected range, such as 50—300; they
 * share x 60, so one has to be hidden. The lower sum ends at 4 and the upper starts at 32, which
 * keeps the dash between them whatever their length. The three buttons of the row share x 350 in
 * the same way. The coin's icon has no picture until one is set.
 */
export default (
  <node use={Auction}>
    <sprite src="imgs/auction_hall" blocks />
    <node name="menu" x={-516} y={280} ay={1} w={ENTRY.w} layout={{ kind: 'column', gap: 10, resize: true }}>
      {[0, 1, 2].map(menuEntry)}
    </node>
    <node name="panel">
      <Plate name="fenlan" w={LOT.w + 40} h={36} x={PANEL_X} y={262} active={false}>
        <LotColumns />
      </Plate>
      <Cells w={LOT.w + 10} h={500} x={PANEL_X} y={-8}>
        <LotCell />
      </Cells>
      <Btn name="btnMine" text="我的关注" tone="blue" w={160} h={52} x={PANEL_X + 220} y={-306} />
      <Btn name="btnRecord" text="交易记录" tone="blue" w={160} h={52} x={PANEL_X + 396} y={-306} />
    </node>
    <node name="bonus" active={false}>
      <Cells w={BONUS.w + 10} h={540} x={PANEL_X} y={-10}>
        <Row {...BONUS} use={AuctionItem2}>
          <sprite name="itemImg" x={-390} />
          <Text name="name" size={sizes.large} bold ax={0} x={-310} y={28} />
          <Small name="phase" ax={0} x={-310} y={-14} />
          <node name="state1" x={60}>
            <Small text="我的分红" y={26} />
            <sprite src="icon/Item_4_xiao" x={-30} y={-10} />
            <Text name="numLbl" size={sizes.large} bold ax={0} x={-6} y={-10} />
          </node>
          <node name="state2" x={60}>
            <Small text="预计分红" y={26} />
            <sprite src="icon/Item_4_xiao" x={-70} y={-10} />
            <Text name="numLbl1" bold ax={1} x={4} y={-10} />
            <Text text="—" x={18} y={-10} />
            <Text name="numLbl2" bold ax={0} x={32} y={-10} />
          </node>
          <Btn name="btnGo" text="前往竞拍" tone="blue" x={350} />
          <Btn name="btnGet" text="领取" x={350} />
          <Btn name="btnGray" text="领取" tone="grey" x={350} />
        </Row>
      </Cells>
    </node>
    {closed('unopenImg1', '仙盟拍卖未开放：每日仙盟对决结束后开拍')}
    {closed('unopenImg2', '世界拍卖未开放：每日仙盟拍卖结束后开拍')}
    <Empty text="这里没有拍品" x={PANEL_X} />
    <sprite name="coin" src="ui/public#dk_purse" mode="sliced" w={180} h={36} x={510} y={326}>
      <sprite name="icon" x={-74} />
      <Num name="num" size={sizes.body} w={90} h={30} x={-4} fit="shrink" />
      <Knob name="btnAdd2" src="btn_common_huobijia" x={72} scale={0.8} />
    </sprite>
    <PageTitle text="拍卖行" />
    <RuleKnob title="拍卖行" plainOnly />
  </node>
)
