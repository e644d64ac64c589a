/*
 * Lays out the page of a hero's souls inside the shared growth window: six slots, the suite
 * bonuses, the summed attributes and the actions, with the list of souls as the window's left
 * part. The list starts hidden and opens when a slot is tapped. HeroSoul drives the page, while
 * SoulListPanel, HeroSoulItem and SuiteBlock each run their own node.
 */
import { ink, sizes, text } from '#art/style.ts'
import { GrowthTab } from '#enums/GrowthTab.ts'
import { Btn, Heading, Knob, Line, Paper, Plate, RedDot, Rich, Row, Small, Text, Title } from '#kit'
import { HeroSoul, SLOT_RING } from '#modules/HeroSoul/HeroSoul.ts'
import { HeroSoulItem } from '#modules/HeroSoul/HeroSoulItem.ts'
import { MAIN_ATTRIBUTES, SLOT_NAMES, SUMMED_ATTRIBUTES, SuiteType } from '#modules/HeroSoul/kinds.ts'
import { ListButton, NoSouls, SoulCell, SoulGrid, SuiteBadge, times } from '#modules/HeroSoul/pieces.tsx'
import { SoulListPanel } from '#modules/HeroSoul/SoulListPanel.ts'
import { SuiteBlock } from '#modules/HeroSoul/SuiteBlock.ts'
import { GrowthWindow } from '#modules/hero/frame/pieces.tsx'

/**
 * Distance of the first four slots from the middle of the ring. Neighbours are about 136 apart,
 * which keeps boxes 96 wide from touching.
 */
const RADIUS = 96
/**
 * The x of slots 5 and 6. It does not depend on SLOT_RING, so moving the ring sideways leaves this
 * pair behind, while moving it up or down takes them along.
 */
const PAIR_X = 160
const { x, y } = SLOT_RING
/** Each soul's petal points away from the middle. */
const slotPlaces = [
  { x, y: y + RADIUS },
  { x: x + RADIUS, y },
  { x: x - RADIUS, y },
  { x, y: y - RADIUS },
  { x: PAIR_X, y: y + 62 },
  { x: PAIR_X, y: y - 62 },
]

/**
 * The index counts from 0 and the node name from 1, so index 4 is pos5. SLOT_NAMES and slotPlaces
 * are read with the same index and have to keep the same order.
 */
const slot = (index: number) => (
  <node name={`pos${index + 1}`} w={96} h={96} button {...slotPlaces[index]}>
    <sprite name="add" src="ui/HeroSoul#dk_shenhun_kongwei" w={98} h={98}>
      <Small text={SLOT_NAMES[index]} y={-16} />
    </sprite>
    <sprite name="choosed" src="ui/HeroSoul#dk_shenhun_xuanzhong" scale={0.76} active={false} />
    <SoulCell scale={0.74} />
    <RedDot of={[88, 88]} />
  </node>
)

/**
 * Fills two columns row by row: even indexes go left, odd ones right, and each pair is 30 lower.
 * Index 3 lands at x 118, y -57.
 */
const attributePlace = (index: number) => ({ x: index % 2 ? 118 : -118, y: -27 - 30 * Math.floor(index / 2) })

/**
 * The row is named after the suite's type, not its place. It has no y of its own here, so the rows
 * start on top of one another until they are placed.
 */
const suiteRow = (type: number) => (
  <node name={`suite${type}`}>
    <SuiteBadge size={32} x={-214} button />
    <Text name="name" bold w={52} h={28} fit="shrink" align="left" ax={0} x={-190} />
    <Rich name="effect" w={368} maxHeight={38} size={16} lineHeight={19} ay={1} x={48} y={10} />
  </node>
)

/**
 * The active bonuses and the recommended suites share y -154, so SuiteBlock has to show one and
 * hide the other. Both effects start inactive and lie on the slots they belong to, one on the ring
 * and one on the pair.
 */
const suites = (
  <node name="suites" use={SuiteBlock}>
    <spine name="uiEft_shenhun1" src="effect/uiEft_shenhun1" {...SLOT_RING} active={false} />
    <spine name="uiEft_shenhun2" src="effect/uiEft_shenhun2" x={PAIR_X} y={y} active={false} />
    <node name="active" y={-154}>
      <Heading text="套装加成" w={464} />
      <node name="rows" y={-28}>
        {Object.values(SuiteType).map(suiteRow)}
      </node>
    </node>
    <node name="advice" y={-154}>
      <Heading text="角色推荐套装" w={464} />
      <node name="cells" y={-52} h={56} layout={{ kind: 'row', across: 'center', resize: true }}>
        {times(4, () => (
          <node w={114} h={56}>
            <SuiteBadge size={54} x={-26} button />
            <Text name="name" bold ax={0} x={6} />
          </node>
        ))}
      </node>
    </node>
  </node>
)

/**
 * One cell of the list. The wearer's badge sits in the upper left corner, and its picture is a
 * little larger than the round mask, 36 against 34, so no rim shows.
 */
const cell = (
  <node name="item" w={108} h={116} use={HeroSoulItem} button={{ zoom: 0.97 }}>
    <sprite name="choosed" src="ui/HeroSoul#dk_shenhun_xuanzhong" scale={0.76} />
    <SoulCell scale={0.74} />
    <sprite name="wearer" w={40} h={40} x={-33} y={34}>
      <node name="head" w={34} h={34} mask={{ shape: 'ellipse' }}>
        <sprite name="icon" w={36} h={36} />
      </node>
    </sprite>
  </node>
)

/**
 * The plate with the fighting power lies below the sheet, whose lower edge is at -290, but it is
 * still a child, so it hides with the list. Its caption ends at x -22 and the number starts at
 * -10, which lets the number grow to the right.
 */
const soulList = (
  <Paper name="soulList" w={470} h={580} x={-280} y={-5} active={false} use={SoulListPanel}>
    <Title y={254} />
    <Knob name="btn_back" src="btn_common_back" x={196} y={254} scale={0.8} />
    <node name="btns" y={204} h={44} layout={{ kind: 'row', gap: 4, across: 'center', resize: true }}>
      <ListButton name="btn_sort" w={140} />
      <ListButton name="btn_base" text="基础筛选" w={144} />
      <ListButton name="btn_attr" text="属性筛选" w={144} />
    </node>
    <SoulGrid w={440} h={378} y={-14}>
      {cell}
    </SoulGrid>
    <NoSouls source="获取途经：混沌迷窟" />
    <Line w={430} y={-210} />
    <Btn name="btn_fenjie" text="分解" tone="red" h={52} x={-100} y={-246} />
    <Btn name="btn_zhuhun" text="铸魂" h={52} x={100} y={-246} />
    <Plate w={320} h={44} y={-317} />
    <label text="战力" size={sizes.large} bold color={text.onInk} ax={1} x={-22} y={-317} />
    <Title on="ink" name="lb_fight" ax={0} x={-10} y={-317} />
  </Paper>
)

const small = { size: sizes.small, tone: 'blue', w: 110, h: 34 } as const
/**
 * Shared by the three lower buttons. Set 156 apart they leave 8 between them, and the red dot of
 * btn_wear takes its box from the same width and height.
 */
const action = { size: 22, w: 148, h: 50, y: -276 }

/**
 * The ring and the divider come before the slots so that the slots are drawn over them. Attribute
 * rows are named by their key, which also looks up the caption in MAIN_ATTRIBUTES.
 */
export default (
  <GrowthWindow
    use={HeroSoul}
    tab={GrowthTab.SOULS}
    title="英雄神魂"
    scene="imgs/bg_shenhun"
    currencies={2}
    rule
    left={soulList}
  >
    {suites}
    <sprite src="ui/HeroSoul#dk_shenhun_fazhen" {...SLOT_RING} w={250} h={250} color={ink.faint} opacity={150} />
    <sprite src="ui/public#dk_common_fgx" mode="sliced" w={60} h={12} angle={90} x={PAIR_X} y={y} />
    {slotPlaces.map((_, index) => slot(index))}
    <node name="atts">
      {SUMMED_ATTRIBUTES.map((key, index) => (
        <Row name={key} w={228} h={28} {...attributePlace(index)}>
          <Small text={MAIN_ATTRIBUTES[key]} ax={0} x={-100} />
          <Text name="value" size={sizes.small} bold ax={1} x={100} />
        </Row>
      ))}
    </node>
    <Btn name="btn_atts" text="属性详情" {...small} x={60} y={-120} />
    <Btn name="btn_preview" text="套装预览" {...small} x={176} y={-120} />
    <Btn name="btn_takeoff" text="一键卸下" tone="zi" {...action} x={-156} />
    <Btn name="btn_enhance" text="一键强化" tone="blue" {...action} />
    <Btn name="btn_wear" text="一键装配" {...action} x={156}>
      <RedDot of={[action.w, action.h]} />
    </Btn>
  </GrowthWindow>
)
