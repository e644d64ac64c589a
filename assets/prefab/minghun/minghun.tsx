/*
 * Lays out the vessel screen: on the left a hero's head within a ring of four vessels, on the
 * right three pages for details, nurture and embedding. The pages lie in one place, so Minghun has
 * to show one at a time. Repeated nodes carry a number in their name, counted from tables that the
 * module files also export, so layout and code stay in step.
 */
import { sizes, text } from '#art/style.ts'
import {
  BackKnob,
  Btn,
  Empty,
  Heading,
  ItemSlot,
  Knob,
  Line,
  List,
  Paper,
  Plate,
  Row,
  Small,
  Text,
  TitleBar,
} from '#kit'
import { SideButton } from '#modules/hero/frame/pieces.tsx'
import { Minghun } from '#modules/minghun/Minghun.ts'
import { FILTERS } from '#modules/minghun/PiecePicker.ts'
import { frameOf, MATERIAL_SLOTS, VESSEL_ATTRIBUTES, VESSEL_TITLES } from '#modules/minghun/pages.ts'
import { PAGE_AFFIX } from '#modules/minghun/pieceLooks.ts'
import { AffixLines, PieceHead } from '#modules/minghun/pieces.tsx'
import { AWAKENINGS } from '#modules/minghun/vesselRules.ts'

/**
 * Centre of the ring. Vessels, head, name and side arrows are placed from it, so they move
 * together.
 */
const CIRCLE = { x: -250, y: 10 }
/**
 * One frame for the three pages, spanning x 104 to 544.
 */
const PAGE = { w: 440, h: 640, x: 324, y: -14, blocks: true }
/**
 * Content width on a page, 25 short of the 440 paper on either side.
 */
const INNER = 390
/**
 * Shared by the nurture and embed buttons, so they keep their height when the page changes.
 */
const BUTTONS_Y = -262
/**
 * Matched to VESSEL_ATTRIBUTES by index: reorder one and the captions no longer fit the values.
 */
const ATTRIBUTE_NAMES = ['攻击', '生命', '物防', '法防']

/**
 * Each lv is found through its own vessel node, so the shared name does no harm.
 */
const level = (y: number) => [<Plate w={130} h={28} y={y} />, <Text on="ink" name="lv" y={y} />]

/**
 * Vessels sit on the corners of a square: even indexes left, odd right, the first two above. Index
 * 2 becomes mg3 at (-250 - 142, 10 - 142) = (-392, -132). bg is the part that takes the tap.
 */
const vessel = (title: string, index: number) => (
  <node name={`mg${index + 1}`} x={CIRCLE.x + (index % 2 ? 142 : -142)} y={CIRCLE.y + (index < 2 ? 142 : -142)}>
    <sprite name="selected" src={frameOf('img_mh_xuanzhong')} />
    <sprite name="bg" src={frameOf(`img_mh_hun${index + 1}`)} button />
    <sprite src={frameOf(title)} y={-44} scale={0.66} />
    {level(-80)}
  </node>
)

/**
 * The head picture is 126 wide under a 122 ellipse mask, so its corners and rim are cut off. mg5
 * is written out apart from the loop: it shows the awakening level and has neither a selected
 * frame nor a button. The right arrow is the left one's picture turned by 180.
 */
const scenery = (
  <node name="beijing">
    <sprite name="img_mh_beijing" src="imgs/img_mh_beijing" blocks />
    <sprite name="culture_img_beijing02" src={frameOf('culture_img_beijing02')} mode="sliced" w={560} h={760} x={366} />
    <sprite src={frameOf('img_mh_fazhen')} {...CIRCLE} />
    <sprite src="ui/hero#dk_yxxq_jineng" w={140} h={140} {...CIRCLE} />
    <node name="head" w={122} h={122} {...CIRCLE} mask={{ shape: 'ellipse' }}>
      <sprite name="head" w={126} h={126} />
    </node>
    <Plate w={150} h={34} x={CIRCLE.x} y={CIRCLE.y - 84} />
    <Text on="ink" name="name" size={sizes.large} bold x={CIRCLE.x} y={CIRCLE.y - 84} />
    {VESSEL_TITLES.map(vessel)}
    <node name="mg5" x={CIRCLE.x} y={CIRCLE.y + 270}>
      <sprite name="bg" src={frameOf('img_mh_juexing')} />
      <label text="觉醒" size={sizes.body} bold color={text.titleOnInk} outline="#1b1714" y={-28} />
      {level(-58)}
    </node>
    <Knob name="left" src="btn_common_back" x={CIRCLE.x - 280} y={CIRCLE.y} />
    <Knob name="right" src="btn_common_back" angle={180} x={CIRCLE.x + 280} y={CIRCLE.y} />
  </node>
)

/**
 * Awakening boxes count down from their number: jx1 sits at 24 - 88 = -64, and 80-high boxes leave
 * a gap of 8.
 */
const details = (
  <Paper name="xianqing" {...PAGE}>
    <Heading text="命魂属性" w={INNER} y={276} />
    {VESSEL_ATTRIBUTES.map(({ icon, sum }, index) => {
      // Rows step by 52 and are 46 high, which leaves 6 between them: 222, 170, 118, 66.
      const y = 222 - 52 * index
      // The ground comes first so the icon and texts draw over it. The value takes its node name
      // from the table, so code can find it without knowing the row.
      return [
        <Row w={INNER} h={46} y={y} />,
        <sprite src={frameOf(icon)} x={-162} y={y} />,
        <Text text={ATTRIBUTE_NAMES[index]} ax={0} x={-136} y={y} />,
        <Text name={sum} bold ax={1} x={170} y={y} />,
      ]
    })}
    <Heading text="觉醒加成" w={INNER} y={4} />
    {AWAKENINGS.map(number => (
      <node name={`jx${number}`} y={24 - 88 * number}>
        <sprite name="img_mh_jiachengkuang2" mode="sliced" w={INNER} h={80} />
        <label name="lb_txt5" size={sizes.body} w={INNER - 20} h={28} fit="shrink" />
        <Small name="lb_txt4" color={text.warning} y={-18} />
      </node>
    ))}
  </Paper>
)

/**
 * Material slots get a y but no x, so they lie on top of each other until code spreads them. have
 * ends and need begins at x -4, so the two read as one figure, such as a held count followed by
 * /5. The current value likewise ends left of the arrow and the next begins right of it.
 */
const nurture = (
  <Paper name="yanglian" {...PAGE}>
    <node name="mhzs" y={262}>
      <sprite name="txt_mh_shenghun" />
    </node>
    <Text name="lv" size={sizes.large} bold y={200} />
    <Text name="lb_txt13" color={text.softOnPaper} y={160} />
    <Heading text="养炼效果" w={INNER} y={104} />
    <Row name="shuxinglan" w={INNER} h={52} y={50}>
      <sprite name="yb_img_shengming" x={-162} />
      <Text name="lb_txt14" ax={0} x={-136} />
      <Text name="lb_txt15" ax={1} x={40} />
      <sprite src="ui/public#icon_common_jiantou" w={26} h={26} x={76} />
      <Text name="lb_txt16" bold color={text.good} ax={0} x={110} />
    </Row>
    <Heading text="所需材料" w={INNER} y={-20} />
    {MATERIAL_SLOTS.map(slot => (
      <node name={`cailiao${slot}`} y={-102}>
        <sprite src={frameOf('dk_mh_shuliang')} mode="sliced" w={130} h={26} y={-62} />
        <label name="have" size={sizes.small} ax={1} x={-4} y={-62} />
        <label name="need" size={sizes.small} color={text.onInk} ax={0} x={-4} y={-62} />
      </node>
    ))}
    <sprite name="full" src="ui/HeroList#bq_yxmj_manji" y={-140} />
    <Btn name="btn_mh_yanglian" text="养炼" w={200} y={BUTTONS_Y} />
  </Paper>
)

/**
 * Placed inside the embed page, so x -588 counts from the page's centre: 324 - 588 = -264. At 720
 * wide it reaches from -624 to 96, over the ring and 8 short of the page's left edge. Filter
 * buttons are 104 apart and 98 wide, numbered in the order of FILTERS.
 */
const picker = (
  <Paper name="left" w={720} h={PAGE.h} x={-588} blocks active={false}>
    <node name="shuaixuan" y={276}>
      {FILTERS.map(({ caption }, index) => (
        <sprite name={`btn${index + 1}`} mode="sliced" w={98} h={44} x={104 * index - 288} button={{ zoom: 0.97 }}>
          <Text text={caption} bold />
        </sprite>
      ))}
    </node>
    <Knob name="culture_img_unclock" src="pulic_btn_close" x={320} y={276} scale={0.86} />
    <List w={690} h={544} y={-30} />
    <Empty text="没有合适的魂玉" />
  </Paper>
)

/**
 * jiacheng is for a slot that holds a piece, empty for one without; they overlap, so one must be
 * hidden. The picker belongs to this page and goes away with it.
 */
const embed = (
  <Paper name="hunyan" {...PAGE}>
    <sprite name="pos" y={262} />
    <Line w={INNER} y={214} />
    <node name="jiacheng">
      {PieceHead({ x: -130, y: 134 })}
      <Heading text="词条" w={INNER} y={44} />
      {AffixLines({ names: PAGE_AFFIX, x: 0, y: -12, step: 50 })}
      <Btn name="btn_mh_xiexia" text="卸下" tone="zi" x={-100} y={BUTTONS_Y} />
      <Btn name="btn_mh_genghuan" text="更换" x={100} y={BUTTONS_Y} />
    </node>
    <node name="empty">
      <ItemSlot y={60} />
      <Small text="尚未融合魂玉" size={sizes.large} y={-20} />
      <Btn name="btn_mh_ronghe" text="融合" w={200} y={BUTTONS_Y} />
    </node>
    {picker}
  </Paper>
)

/**
 * The scenery comes first so the rest draws over it. The title bar's own back button is off
 * because BackKnob is placed under its own name. btn1 and btn2 exist both on the root and in
 * anniu, so reach the page buttons through anniu.
 */
export default (
  <node use={Minghun}>
    {scenery}
    <TitleBar text="命魂" back={false} />
    <BackKnob name="zd_btn_zanting" />
    <SideButton name="btn1" src="ui/hero#btn_yxxq_genghuan" text="英雄" x={-580} y={-280} />
    <SideButton name="btn2" src="ui/minghun1#btn_mh_shenbing" text="神兵" x={-490} y={-280} />
    <node name="anniu" x={586} y={230}>
      {['详情', '养炼', '融合'].map((caption, index) => (
        <sprite name={`btn${index + 1}`} mode="sliced" w={88} h={76} y={-84 * index} button={{ zoom: 0.97 }}>
          <Text on="ink" text={caption} size={sizes.large} bold />
        </sprite>
      ))}
    </node>
    {details}
    {nurture}
    {embed}
  </node>
)
