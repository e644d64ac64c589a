/*
 * Lays out the window for picking the pass hero: a stage previews the pick on the left, a grid of
 * candidates fills the right, and a button confirms. HeroWarOrderActyChoose drives the window and
 * HeroWarOrderActyChooseItem a single cell.
 */
import { sizes } from '#art/style.ts'
import { Btn, Cells, Empty, Num, Paper, Popup, Rich, Small, Stars, Text } from '#kit'
import { HeroWarOrderActyChoose } from '#modules/heroWarOrderAct/HeroWarOrderActyChoose.ts'
import { HeroWarOrderActyChooseItem } from '#modules/heroWarOrderAct/HeroWarOrderActyChooseItem.ts'
import { HeroStage } from '#modules/heroWarOrderAct/pieces.tsx'

const HERO_X = -366
/**
 * Shared by the grid and the paper behind it. The paper spreads it first and then overrides w and
 * h with 16 more, which leaves a margin of 8 on each side.
 */
const LIST = { x: 168, w: 690, h: 420 }
/**
 * Three cells fit across: 3 * 222 + 2 * 8 = 682 of 690. The selection frame uses the same size to
 * cover the cell exactly.
 */
const CELL = { w: 222, h: 134 }

/**
 * The progress bar is anchored at its left end, x 12, and is 80 wide in a track running from 9 to
 * 95, so it keeps 3 clear at both ends.
 */
export default (
  <Popup use={HeroWarOrderActyChoose} title="英雄选择" w={1100} h={640}>
    <HeroStage x={HERO_X} y={-24} scale={0.9}>
      <node name="unSelected" y={-134}>
        <sprite src="ui/heroWarOrderActy#btn_xuanze" />
        <Num text="心仪英雄" size={sizes.large} y={-34} />
      </node>
    </HeroStage>
    <Small text="仅可选择已获得的橙色英雄" size={sizes.body} x={LIST.x} y={236} />
    <Paper {...LIST} w={LIST.w + 16} h={LIST.h + 16} y={2} />
    <Cells grid {...LIST} y={2} gap={8}>
      <sprite
        name="cell"
        src="ui/heroWarOrderActy#dk_houxuan"
        mode="sliced"
        {...CELL}
        button={{ zoom: 0.97 }}
        use={HeroWarOrderActyChooseItem}
      >
        <node name="hero" x={-52} y={14}>
          <sprite src="ui/public#quality05" w={90} h={90} />
          <sprite name="heroIcon" w={80} h={80} />
        </node>
        <Text name="nameLbl" bold x={52} y={46} w={96} h={28} fit="shrink" />
        <node name="itemView" x={52} y={4} scale={0.62} />
        <sprite src="ui/public#btn_common_jdtx1" mode="sliced" x={52} y={-40} w={86} h={18} />
        <sprite name="bar" src="ui/public#btn_common_jdtx2" mode="sliced" ax={0} x={12} y={-40} w={80} h={12} />
        <Num name="progressLbl" size={sizes.tiny} x={52} y={-40} />
        <Stars x={-52} y={-46} scale={0.62} />
        <sprite name="imgSelected" src="ui/heroWarOrderActy#dk_xuanzhong" mode="sliced" {...CELL} active={false} />
      </sprite>
    </Cells>
    <Empty name="empty" text="暂无可选择的英雄" x={LIST.x} />
    <Rich text="选中后<color=#c03a2b>无法更换</color>心仪英雄" x={LIST.x - 130} y={-262} />
    <Btn name="btnConfirm" text="确定" x={LIST.x + 200} y={-262} />
  </Popup>
)
