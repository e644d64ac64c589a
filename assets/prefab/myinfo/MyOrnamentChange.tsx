/*
 * Lays out the window for changing ornaments: tabs above, a list at the left and the details of a
 * choice at the right. The four lists take the same place through `LIST`, so they are meant to be
 * seen one at a time, each with its own cell component. The cells share their badges through
 * `marks`, while the right side starts inactive and holds the alternatives for every kind of
 * ornament.
 */
import { fontFiles, sizes } from '#art/style.ts'
import type { NodeProps } from '#engine'
import { Avatar, Backdrop, Btn, Cells, Close, Heading, Num, Panel, Paper, RedDot, Row, Small, Text } from '#kit'
import { HeadChangeItem } from '#modules/myinfo/HeadChangeItem.ts'
import { HeadFrameChangeItem } from '#modules/myinfo/HeadFrameChangeItem.ts'
import { HeadModelItem } from '#modules/myinfo/HeadModelItem.ts'
import { HeadTitleItem } from '#modules/myinfo/HeadTitleItem.ts'
import { MyOrnamentChange } from '#modules/myinfo/MyOrnamentChange.ts'
import { art, NoTitle } from '#modules/myinfo/pieces.tsx'

const SIZE = [1040, 620] as const
const LIST = { w: 640, h: 460, x: -174, y: -56, gap: 6, list: { isHorizontalCenter: false, paddingLeft: 8 } } as const
/**
 * Five cells of 120 with four gaps of 6 make 624, the same width as a title row. With the left
 * padding of 8 that is 632 of the list's 640, so a wider cell or gap would cost a column.
 */
const CELL = { w: 120, h: 120 } as const
const TITLE_CELL = { w: 624, h: 96 } as const

/**
 * Handed straight to `map`, so `index` is the array position: it makes the names `btn0` to `btn3`
 * and sets the tabs 158 apart, which leaves 8 between them. The first tab's left edge, -411 - 75 =
 * -486, meets the left edge of the cells below.
 */
const tab = (caption: string, index: number) => (
  <sprite
    name={`btn${index}`}
    src="ui/public#btn_common_neiqiehuan1"
    mode="sliced"
    w={150}
    h={48}
    x={158 * index}
    button={{ zoom: 0.97 }}
  >
    <sprite name="checkmark" src="ui/public#btn_common_neiqiehuan2" mode="sliced" w={150} h={48} />
    <Text name="lb" text={caption} bold />
    <RedDot of={[150, 48]} />
  </sprite>
)

/**
 * Badges are placed from the cell's size, so they keep to the corners of any cell: `worn` lands at
 * (-18, 42) in a 120 by 120 cell and at (-270, 30) in a title row. The title row passes `tag`
 * because its badge goes by another name.
 */
const marks = ({ w, h }: { w: number; h: number }, worn = 'imgUsing') => [
  <sprite name="selected" src="ui/public#dk_common_xuanzhong" mode="sliced" w={w} h={h} />,
  <sprite name={worn} src={art('bq_wanjiaxinxi_shiyong')} x={42 - w / 2} y={h / 2 - 18} />,
  <sprite name="imgNew" src="ui/public#dk_common_hongdianxin" x={w / 2 - 22} y={h / 2 - 18} />,
]

/**
 * Serves both portraits and models, which differ only in the component. The icon is 94 wide under
 * a mask of 90, so the round edge cuts into the picture and leaves no gap.
 */
const portraitCell = (use: NodeProps['use']) => (
  <node name="item" {...CELL} use={use}>
    <sprite name="bg" src="ui/public#dk_common_touxiang" w={102} h={102} />
    <node name="head" w={90} h={90} mask={{ shape: 'ellipse' }}>
      <sprite name="icon" w={94} h={94} />
    </node>
    {marks(CELL)}
  </node>
)

/**
 * `imgUsing`, `btnUse` and `btnUnget` share one place at y -204, one for each state of the chosen
 * ornament; showing two would stack them. `state1` and `state2` are likewise alternatives, a
 * portrait or a full figure.
 */
export default (
  <node use={MyOrnamentChange}>
    <Backdrop />
    <Panel title="更换装扮" w={SIZE[0]} h={SIZE[1]} />
    <node name="topTabs" x={-411} y={216}>
      {['头像', '头像框', '称号', '形象'].map(tab)}
    </node>
    <Cells name="head" grid {...LIST}>
      {portraitCell(HeadChangeItem)}
    </Cells>
    <Cells name="headFrame" grid {...LIST}>
      <node name="item" {...CELL} use={HeadFrameChangeItem}>
        <spine name="skt" />
        <node name="bg" y={-44}>
          <Num name="lab" font={fontFiles.serif} size={sizes.tiny} />
        </node>
        <sprite name="lock" src="ui/public#dk_common_suo1" />
        {marks(CELL)}
      </node>
    </Cells>
    <Cells name="headTitle" {...LIST}>
      <Row {...TITLE_CELL} use={HeadTitleItem}>
        <sprite name="bg2" src="ui/public#dk_common_tiaomuhui" mode="sliced" {...TITLE_CELL}>
          <sprite src="ui/public#dk_common_suo1" x={276} y={-8} />
        </sprite>
        <spine name="skt" x={-190} y={-6} scale={1.3} />
        <Text name="lblDesc" align="left" ax={0} x={-80} w={330} h={70} fit="shrink" />
        {marks(TITLE_CELL, 'tag')}
      </Row>
    </Cells>
    <Cells name="headModel" grid {...LIST}>
      {portraitCell(HeadModelItem)}
    </Cells>
    <Paper w={330} h={526} x={326} y={-23} />
    <node name="right" x={326} y={-23} active={false}>
      <node name="state1" y={140} scale={1.3}>
        <Avatar />
        <NoTitle y={-80} />
      </node>
      <node name="state2">
        <spine name="roleSkt" y={20} />
      </node>
      <Heading text="获得条件" w={290} y={-26} />
      <Text name="conditionLbl" y={-76} w={280} h={60} fit="shrink" />
      <Small text="使用期限：" size={sizes.body} ax={1} x={20} y={-132} />
      <Text name="timeLbl" bold ax={0} x={24} y={-132} />
      <sprite name="imgUsing" src={art('img_wanjiaxinxi_shiyongzhong')} y={-204} />
      <Btn name="btnUse" text="使用" y={-204} />
      <Btn name="btnUnget" text="未获得" tone="grey" y={-204} button={{ interactable: false }} />
    </node>
    <Close of={SIZE} />
  </node>
)
