/*
 * Lays out the bag window: tabs on the right edge, a details paper on the left and a scrolling
 * grid beside it, with two count boxes on top. The tabs are made from BAG_TABS, while NewBag
 * drives the window and BagGrid, BagItemUse and BagItemCompose drive their own nodes. Details, the
 * empty notice and the count boxes share the same space, so the order of the nodes decides what
 * covers what.
 */
import { cinnabar, sizes, text } from '#art/style.ts'
import { Backdrop, Btn, Close, List, Panel, Paper, RedDot, Small, Text } from '#kit'
import { BagGrid, CONTENT_TOP } from '#modules/newbag/BagGrid.ts'
import { BagItemCompose } from '#modules/newbag/BagItemCompose.ts'
import { BagItemUse } from '#modules/newbag/BagItemUse.ts'
import { DETAILS, EquipDetails, ItemDetails, PillDetails, SoulDetails } from '#modules/newbag/detailPieces.tsx'
import { NewBag } from '#modules/newbag/NewBag.ts'
import { CONFIRM_Y, CountBox } from '#modules/newbag/pieces.tsx'
import { BAG_TABS } from '#modules/newbag/tabs.ts'

const SIZE = [1076, 650] as const
/**
 * Panel and Close both take this shift and SIZE, so the close button keeps to the panel's corner
 * when either changes.
 */
const PANEL_X = -6
const GRID = { w: 610, h: 557 }
/**
 * The 610 wide grid runs from -93 to 517, inside the panel's right edge at -6 + 538 = 532.
 */
const GRID_X = 212

/**
 * The tabs come before the Panel because their left edge, 580 - 55 = 525, reaches 7 units under
 * the panel. In the grid, the scroll node and its view are anchored CONTENT_TOP below their top
 * edge; content hangs from its own top at y = CONTENT_TOP, so both tops meet whatever that value
 * is. The node "mask" is last and larger than the 1280 by 720 screen, so it lies over the whole
 * window while it is active.
 */
export default (
  <node use={NewBag}>
    <Backdrop name="blackBg" />
    <List name="btns" w={120} h={470} x={580} y={36} gap={10}>
      {BAG_TABS.map(({ label }, index) => (
        <sprite name={`btn${index + 1}`} mode="sliced" w={110} h={66} button={{ zoom: 0.97 }}>
          <label name={`lb_${index + 1}`} text={label} size={sizes.large} bold x={2} />
          <RedDot of={[104, 62]} />
        </sprite>
      ))}
    </List>
    <Panel title="背包" w={SIZE[0]} h={SIZE[1]} x={PANEL_X} />
    <node name="top" y={300}>
      {['Item_3', 'Item_4'].map((icon, index) => [
        <sprite src={`icon/${icon}_xiao`} x={170 + 150 * index} />,
        <label name={`lb_${index + 1}`} size={sizes.body} color={text.onInk} ax={0} x={192 + 150 * index} />,
      ])}
    </node>
    <Paper w={DETAILS.w + 44} h={566} x={DETAILS.x} y={-22} />
    <node
      name="scrollView"
      {...GRID}
      x={GRID_X}
      y={-12}
      ay={1 - CONTENT_TOP / GRID.h}
      scroll={{ vertical: true, horizontal: false }}
      use={BagGrid}
    >
      <node name="view" {...GRID} ay={1 - CONTENT_TOP / GRID.h} mask>
        <node name="content" {...GRID} ay={1} y={CONTENT_TOP} />
      </node>
      <sprite name="bagkong" src="ui/Bag#bagkong" active={false} />
    </node>
    <sprite name="dk_beibao_dibu" src="ui/public#dk_common_fgx" mode="sliced" w={GRID.w} h={12} x={GRID_X} y={-306} />
    <ItemDetails />
    <EquipDetails />
    <PillDetails />
    <SoulDetails />
    <Small name="unlockLbl" color={cinnabar.base} x={DETAILS.x} y={-202} />
    <node name="dk_common_juese" x={DETAILS.x} active={false}>
      <sprite src="ui/Bag#img_beibao_kong" y={50} />
      <Text name="nothing" y={-50} />
      <node name="way" y={-120}>
        <Btn name="pulic_btn_zi" text="获取途径" tone="blue" />
      </node>
    </node>
    <Close of={SIZE} x={PANEL_X} />
    <CountBox name="use" title="使用" twins use={BagItemUse} active={false}>
      <Btn name="btnOpen" text="使用" y={CONFIRM_Y} />
      <Btn name="btnGray" text="使用" tone="grey" y={CONFIRM_Y} />
    </CountBox>
    <CountBox name="compose" title="合成" use={BagItemCompose} active={false}>
      <Btn name="pulic_btn_yellow" text="合成" y={CONFIRM_Y} />
    </CountBox>
    <node name="mask" w={2000} h={1000} blocks />
  </node>
)
