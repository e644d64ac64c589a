/*
 * Lays out the escort page: a scrolling sea, information tags along the top, buttons along the
 * bottom, and a bar with two currencies. The ship and the voyage panel are built once as
 * constants, while currency makes a group of pieces for a given place. The Escort class is
 * attached to the root, so node names and nesting are what code and samples find the pieces by.
 * Several names, such as timeLbl, occur under more than one parent and need the full path.
 */
import { sizes, text } from '#art/style.ts'
import type { Piece } from '#engine'
import { Btn, FILL, Knob, Num, PageTitle, Plate, RedDot, Rewards, Small, Text } from '#kit'
import { Escort } from '#modules/escort/Escort.ts'
import { EscortShipMoving } from '#modules/escort/EscortShipMoving.ts'

/**
 * Frames are addressed as atlas, hash, frame: art('btn_ysxg_paihang') gives
 * 'ui/escort#btn_ysxg_paihang'.
 */
const art = (frame: string) => `ui/escort#${frame}`
/**
 * Sizes both the scroll view and shipsLayer, which must stay equal. The layer is moved by half of
 * each side, to x = -640 and y = 210, so that its anchor lies on the upper left corner of the
 * view.
 */
const SEA = { w: 1280, h: 420 } as const
/**
 * Spread before a tag's own props, so a later prop wins: timeGroup keeps h = 40 but widens w from
 * 250 to 330.
 */
const TAG = { h: 40, w: 250 } as const

/**
 * Starts inactive and carries its own EscortShipMoving. Its name label shrinks to stay inside the
 * 120 wide box on the 130 wide plate.
 */
const ship = (
  <node name="ship" w={120} h={90} ax={0} ay={0} use={EscortShipMoving} active={false}>
    <spine name="role" />
    <sprite name="plate" src={art('dk_ysxg_qitaren')} mode="sliced" w={130} h={24} x={66}>
      <label name="name" size={sizes.small} outline="#1b1714cc" outlineWidth={2} w={120} h={22} fit="shrink" />
    </sprite>
  </node>
)

/**
 * Returns loose siblings without a wrapping node, so they lie directly under huobi and x has to be
 * added to each piece. For x = 128 the icon is at 58, the label at 124 and the knob at 196; place
 * 2 names the knob add2.
 */
const currency = (place: number, icon: string, label: string, x: number): Piece[] => [
  <sprite src="ui/public#dk_purse" mode="sliced" w={170} h={36} x={x} />,
  <sprite src={`icon/${icon}_xiao`} x={x - 70} />,
  <Text on="ink" name={label} w={86} h={30} x={x - 4} fit="shrink" />,
  <Knob name={`add${place}`} src="btn_common_huobijia" x={x + 68} scale={0.8} />,
]

/**
 * Spans x from -270 to 590 along the bottom and so covers the spot of btnEscort and btnEscortGray
 * at 490. The three start inactive; showing the panel together with either button would make them
 * overlap.
 */
const voyage = (
  <node name="escortInfos" x={160} y={-290} active={false}>
    <Plate w={860} h={104} />
    <Small on="ink" text="护送中:" ax={0} x={-372} y={20} />
    <Num name="timeLbl" size={sizes.large} ax={0} x={-372} y={-14} />
    <Small on="ink" text="被夺次数：" ax={0} x={-226} y={20} />
    <Num name="robLbl" size={sizes.large} ax={0} x={-226} y={-14} />
    <Small on="ink" text="剩余资源：" ax={0} x={-110} />
    <Rewards ax={0} x={-20} />
    <label
      name="recordLbl"
      text="劫船记录"
      size={sizes.body}
      bold
      color={text.titleOnInk}
      x={366}
      w={100}
      h={50}
      button
    />
  </node>
)

/**
 * Nodes without active={false}, doubleTip among them, start active. While doubleTip is active, its
 * 2000 by 1000 imgMask lies over the page and blocks touches.
 */
export default (
  <node widget={FILL} use={Escort}>
    <sprite name="bg" src="imgs/bg_escort" blocks />
    <node name="scrollView" w={SEA.w} h={SEA.h} y={12}>
      <node name="content">
        <node name="shipsLayer" {...SEA} ax={0} ay={1} x={-SEA.w / 2} y={SEA.h / 2}>
          {ship}
        </node>
      </node>
    </node>
    <node name="timeGroup" x={-620} y={262}>
      <Plate {...TAG} w={330} ax={0} />
      <Small on="ink" text="每日护送时间:" ax={0} x={14} />
      <Num name="timeLbl" size={sizes.body} ax={0} x={140} />
      <Knob name="btnRule" src="btn_common_xq" x={300} scale={0.8} />
    </node>
    <node name="tag2" x={-270} y={262}>
      <Plate {...TAG} ax={0} />
      <Small on="ink" text="剩余可掠夺次数:" ax={0} x={14} />
      <Num name="surplusRobLbl" size={sizes.body} ax={0} x={164} />
      <RedDot x={206} y={0} />
    </node>
    <node name="tag1" x={0} y={262}>
      <Plate {...TAG} ax={0} />
      <Small on="ink" text="隐藏低阶船只" ax={0} x={14} />
      <Knob name="btnShow" src={art('btn_ysxg_xianshi')} x={190} />
    </node>
    <Knob name="btnRank" src={art('btn_ysxg_paihang')} x={-570} y={-280}>
      <Num text="排行" size={sizes.body} y={-40} />
    </Knob>
    <Knob name="btnDouble" src={art('btn_ysxg_fanbei')} x={-466} y={-280}>
      <Num text="翻倍" size={sizes.body} y={-40} />
    </Knob>
    <Num name="doubleState" text="奖励翻倍生效中！" size={sizes.body} color={text.titleOnInk} x={-420} y={-280} />
    <Text name="escortLbl" on="ink" outline="#1b1714cc" outlineWidth={3} ax={1} x={616} y={262} />
    <Btn name="btnEscort" text="护送云舟" x={490} y={-284} w={210} h={72} size={sizes.title} active={false}>
      <RedDot of={[210, 72]} />
    </Btn>
    <Btn
      name="btnEscortGray"
      text="今日已毕"
      tone="grey"
      x={490}
      y={-284}
      w={210}
      h={72}
      size={sizes.title}
      active={false}
    />
    {voyage}
    <node name="doubleTip">
      <node name="imgMask" w={2000} h={1000} blocks />
      <sprite src="ui/public#dk_common_tips" mode="sliced" w={330} h={60} x={-420} y={-196} />
      <Text on="ink" text="每周日护送奖励翻倍！" x={-420} y={-196} />
    </node>
    <PageTitle text="药兽峡谷" />
    <node name="huobi" x={420} y={330}>
      {currency(1, 'Item_4', 'goldLbl', -60)}
      {currency(2, 'Item_3', 'coinLbl', 128)}
    </node>
  </node>
)
