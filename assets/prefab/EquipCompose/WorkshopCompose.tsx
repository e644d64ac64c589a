/*
 * Draws the forge window with an equipment page and an ornament page, held by one frame and chosen
 * with two buttons at the top. The equipment page starts active and the ornament page inactive. On
 * both, the list stands at `SHEET.x` and the composing parts around `FURNACE_X`, so changing
 * either constant moves the two pages alike. Dialogs belong to the page that uses them, come last
 * in it to cover the rest, and start hidden. The controllers find their parts by node name.
 */
import { priceRims, sizes } from '#art/style.ts'
import {
  Backdrop,
  Btn,
  BtnWord,
  Close,
  Cost,
  Counter,
  EdgeTab,
  ItemSlot,
  Knob,
  List,
  Num,
  ON_BUTTON,
  Panel,
  Plate,
  PriceNum,
  Question,
  RedDot,
  Rich,
  Row,
  Small,
  Text,
} from '#kit'
import { EquipCompose } from '#modules/EquipCompose/EquipCompose.ts'
import { OrnamentCompose, PROGRESS_WIDTH } from '#modules/EquipCompose/OrnamentCompose.ts'
import { GetOrnament, OrnamentComposeTip } from '#modules/EquipCompose/ornamentBoxes.ts'
import { FOOT_Y, FURNACE_X, Purse, SHEET, WorkshopWindow } from '#modules/EquipCompose/pieces.tsx'
import { WorkshopCompose } from '#modules/EquipCompose/WorkshopCompose.ts'

/**
 * A word's place in this list gives its button's name, `btn1` to `btn6`, so reordering the words
 * changes which button carries them. Six tabs take 6 × 82 + 5 × 4 = 512 of the list's 520.
 */
const SLOT_NAMES = ['兵刃', '冠冕', '衣袍', '靴履', '护符', '玉佩']
/**
 * Shared by the one-key dialog and the result box, whose `gains` rows grow with the pieces put in
 * them.
 */
const CELLS = { kind: 'row', gap: 12, resize: true } as const
/**
 * The red dots take their corner from this size, so it has to match the two equipment buttons,
 * which set no size themselves.
 */
const BUTTON = [168, 58] as const
/**
 * The panel and its close button both use this size, so the cross follows when the panel changes.
 */
const MILESTONE_SIZE = [480, 380] as const

/**
 * `side` is 0 for the material and 1 for the currency: 320 × 0 - 160 = -160 and 320 × 1 - 160 =
 * 160, one on either side of the furnace.
 */
const equipmentPage = (
  <node name="equip" use={EquipCompose}>
    <Purse />
    <node name="tabs" x={SHEET.x} y={232} layout={{ kind: 'row', gap: 4, resize: true }}>
      {SLOT_NAMES.map((words, index) => (
        <EdgeTab name={`btn${index + 1}`} chosen="marker" w={82} h={48}>
          <Num text={words} size={sizes.body} />
          <RedDot of={[82, 48]} />
        </EdgeTab>
      ))}
    </node>
    <List w={520} h={500} x={SHEET.x} y={-58}>
      <Row w={510} h={110}>
        <node name="item" x={-190} />
        <sprite name="dk_common_xuanzhong" src="ui/public#dk_common_xuanzhong" x={-190} />
        <Text name="name" size={sizes.large} bold ax={0} x={-120} />
      </Row>
    </List>
    <node name="product" x={FURNACE_X} y={130} scale={1.25} />
    {(['material', 'currency'] as const).map((part, side) => [
      <node name={part} x={FURNACE_X + 320 * side - 160} y={-20} />,
      <Plate w={190} h={32} x={FURNACE_X + 320 * side - 160} y={-88} />,
      <Text name={`${part}Num`} on="ink" x={FURNACE_X + 320 * side - 160} y={-88} />,
    ])}
    {Counter({ x: FURNACE_X, y: -210 })}
    <Btn name="btnOneKey" text="一键合成" tone="blue" x={FURNACE_X - 104} y={FOOT_Y}>
      <RedDot of={BUTTON} />
    </Btn>
    <Btn name="btnCompose" text="合成" x={FURNACE_X + 104} y={FOOT_Y}>
      <RedDot of={BUTTON} />
    </Btn>
    <Question name="oneKey" title="一键合成" ok="ok" cancel="cancel" closes h={380} active={false}>
      <Text text="将消耗" x={-110} y={96} />
      <Cost icon="Item_3" y={96} />
      <Text text="合成以下装备" x={136} y={96} />
      <node name="gains" y={0} layout={CELLS} />
    </Question>
  </node>
)

/**
 * The five slots form an arc: `place` -2 gives `slot1` at x -212, y 56, and `place` 0 gives
 * `slot3` at the lowest point, since the square is the same on both sides. The progress bar is
 * anchored at its left end, 3 units inside a frame 6 wider than `PROGRESS_WIDTH`. It gets no width
 * here; that is left to the controller, whose module supplies the constant.
 */
const ornamentPage = (
  <node name="ornament" use={OrnamentCompose} active={false}>
    <Purse />
    <List w={420} h={440} x={SHEET.x} y={36} flow={{ kind: 'grid', gap: 20, resize: true }}>
      <sprite src="ui/Bag#bagkong" w={90} h={90}>
        <node name="item" />
        <sprite name="shade" src="ui/public#dk_common_iconmh" w={88} h={88} />
        <sprite name="tick" src="ui/public#img_common_gou" scale={1.4} />
      </sprite>
    </List>
    <Small text="每次合成都会积累进度，满额可领取橙色饰品" x={SHEET.x} y={-228} />
    <sprite
      name="progress"
      src="ui/public#btn_common_jdtx1"
      mode="sliced"
      w={PROGRESS_WIDTH + 6}
      h={26}
      x={SHEET.x - 40}
      y={-272}
    >
      <sprite name="bar" src="ui/public#btn_common_jdtx2" mode="sliced" ax={0} x={-PROGRESS_WIDTH / 2} h={20} />
      <Num name="lb" />
    </sprite>
    <Knob name="btnMilestone" src="ui/Workshop#btn_dzgf_baoxiang" x={SHEET.x + 222} y={-270} />
    <ItemSlot name="preview" x={FURNACE_X} y={150} scale={1.15}>
      <node name="item" />
    </ItemSlot>
    <node name="slots" x={FURNACE_X} y={-6}>
      {[-2, -1, 0, 1, 2].map(place => (
        <ItemSlot name={`slot${place + 3}`} x={106 * place} y={14 * place * place}>
          <node name="item" />
        </ItemSlot>
      ))}
    </node>
    <Plate w={480} h={70} x={FURNACE_X} y={-128} />
    <Small name="caption" on="ink" x={FURNACE_X} y={-112} />
    <Rich name="rate" on="ink" x={FURNACE_X} y={-142} />
    {Counter({ x: FURNACE_X - 120, y: -214, w: 70 })}
    <Btn name="btnOneKey" text="一键放入" tone="blue" x={FURNACE_X - 120} y={FOOT_Y} />
    <Btn name="btnCompose" w={220} x={FURNACE_X + 110} y={FOOT_Y} layout={ON_BUTTON}>
      <sprite name="icon" src="icon/Item_3_xiao" />
      <PriceNum name="num" />
      {/* its letters turn brown or grey */}
      <BtnWord name="lb" text="合成" outline={priceRims.short} />
    </Btn>
    <node name="result" use={OrnamentComposeTip} active={false}>
      <Backdrop name="blackBg" />
      <sprite name="zs1" y={0} />
      <sprite name="zs2" y={96} />
      <sprite name="zs3" y={-96} />
      <sprite name="title" y={156} />
      <node name="gains" layout={CELLS} />
      <Small on="ink" text="点击空白处关闭" y={-170} />
    </node>
    <node name="milestone" use={GetOrnament} active={false}>
      <Backdrop name="blackBg" />
      <Panel title="合成奖励" w={MILESTONE_SIZE[0]} h={MILESTONE_SIZE[1]} />
      <node name="item" y={56} />
      <Text name="progress" size={sizes.large} bold y={-30} />
      <Btn name="btnGet" text="领取" y={-120} />
      <Close of={MILESTONE_SIZE} />
    </node>
  </node>
)

/**
 * `page1` and `page2` follow the order of the words and have to match the order of the pages.
 * Steps of 140 leave 8 units between the buttons.
 */
export default (
  <WorkshopWindow title="锻造工坊" use={WorkshopCompose}>
    {['装备', '饰品'].map((words, index) => (
      <sprite
        name={`page${index + 1}`}
        src="ui/public#btn_common_neiqiehuan1"
        mode="sliced"
        w={132}
        h={48}
        x={106 + 140 * index}
        y={308}
        button={{ zoom: 0.97 }}
      >
        <sprite name="selected" src="ui/public#btn_common_neiqiehuan2" mode="sliced" w={132} h={48} />
        <label name="lb" text={words} size={sizes.body} bold />
        <RedDot of={[132, 48]} />
      </sprite>
    ))}
    {equipmentPage}
    {ornamentPage}
  </WorkshopWindow>
)
