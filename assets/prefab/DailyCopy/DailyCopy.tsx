/*
 * Lays out the daily dungeon popup: a menu of dungeons on the left, the chosen dungeon's scene in
 * the middle and its list of stages on the right, with the sweep and fight buttons below. The menu
 * and body begin without data, so their template and content start inactive.
 */
import { gold, ink, sizes, text } from '#art/style.ts'
import { Btn, BtnWord, Cells, Num, Popup, PriceNum, RedDot, Rewards, Rich, Row, Small, Text } from '#kit'
import { DailyCopy } from '#modules/DailyCopy/DailyCopy.ts'
import { DailyCopyItem } from '#modules/DailyCopy/DailyCopyItem.ts'

const TAB = { w: 200, h: 104 }
const PLACE_X = -178
/**
 * Shared by three buttons, each adding its own x. The top edge at -248 stays 12 below the stage
 * list, which ends at -236.
 */
const BUTTON = { y: -278, w: 190, h: 60 }
/**
 * Resizes to its content, so an icon, a number and a word stay together when the number grows.
 */
const inRow = { kind: 'row', gap: 4, across: 'center', resize: true } as const

/**
 * The item is an inactive pattern; the sample reads the filled entries by number, as in menu/1.
 * The column hangs from its top at y 260, level with the top of the stage list. The selected frame
 * is 12 larger than the tab, 6 on each side.
 */
const menu = (
  <node name="menu" x={-478} y={260} ay={1} w={TAB.w} layout={{ kind: 'column', gap: 11, resize: true }}>
    <node name="item" {...TAB} active={false} button={{ zoom: 0.97 }}>
      <sprite name="icon" />
      <Num name="lb" size={sizes.title} ax={0} x={-86} y={24} />
      <sprite name="lock" src="ui/public#dk_common_xiaoheidi" mode="sliced" w={TAB.w} h={32} y={-30}>
        <Small on="ink" name="lb" color={text.onInk} />
      </sprite>
      <sprite name="selected" src="ui/DailyCopy#dk_lilian_xuanzhong" mode="sliced" w={TAB.w + 12} h={TAB.h + 12} />
      <RedDot of={[TAB.w, TAB.h]} />
    </node>
  </node>
)

/**
 * Recommended power and lock text take the same spot under the name, so a row should show one of
 * them at a time.
 */
const stage = (
  <Row w={556} h={100} use={DailyCopyItem}>
    <Text name="name" size={sizes.large} bold ax={0} x={-256} y={20} />
    <node name="power" ax={0} x={-256} y={-20} layout={inRow}>
      <Small text="推荐战力" />
      <Text name="num" bold />
    </node>
    <node name="lock" ax={0} x={-256} y={-20} layout={inRow}>
      <sprite src="ui/public#img_common_suo" scale={0.8} />
      <Small name="lb" />
      <Small name="lb_2" color={text.warning} />
    </node>
    <sprite name="cleared" src="ui/DailyCopy#bq_lilian_tongguan" x={90} />
    <Rewards ax={1} x={262} scale={0.86} />
  </Row>
)

/**
 * The free and paid sweep buttons lie on the same spot at x 280, so one has to be hidden when the
 * other shows. The paid one holds its icon, price and word in a row that widens with the price.
 */
const body = (
  <node name="body" active={false}>
    <sprite name="place" x={PLACE_X} y={-24} />
    <spine name="keeper" x={PLACE_X} y={-130} animation="wait" loop scaleX={-1} />
    <label
      name="name"
      font="ttf/CTKaiTiSJ"
      size={52}
      color={gold.light}
      outline={ink.black}
      outlineWidth={3}
      x={PLACE_X}
      y={204}
    />
    <sprite src="ui/DailyCopy#dk_lilian_shuoming" mode="sliced" x={PLACE_X} y={-250} w={348} h={104} />
    <Rich on="ink" name="desc" x={PLACE_X} y={-250} maxWidth={324} size={sizes.small} lineHeight={28} />
    <sprite name="zhanlingBtn" src="ui/DailyCopy#btn_lilian_zhanling" x={PLACE_X + 128} y={122} button>
      <Num name="lab" y={-42} />
      <RedDot of={[72, 72]} />
    </sprite>
    <Text name="lb_1" ax={0} x={22} y={BUTTON.y} size={sizes.small} />
    <Btn name="saodang" text="免费扫荡" tone="blue" x={280} {...BUTTON} />
    <Btn name="saodang1" tone="red" x={280} {...BUTTON}>
      <node name="layout" y={2} layout={inRow}>
        <sprite name="icon" />
        <PriceNum name="num" size={sizes.body} />
        <BtnWord text="购买扫荡" tone="red" />
      </node>
    </Btn>
    <Btn name="btn_common_yellow" text="" label="lb_2" x={482} {...BUTTON} />
  </node>
)

export default (
  <Popup use={DailyCopy} title="历练" w={1200} h={660}>
    {menu}
    <Cells x={298} y={12} w={560} h={496} gap={6}>
      {stage}
    </Cells>
    {body}
  </Popup>
)
