/*
 * Lays out the bag's four detail panels as node trees without data; the functions in details.ts
 * fill them and the bag turns one on. `Details` gives them a common head, and each panel adds its
 * own body and buttons. Node names are the link between the two sides: taps and texts find their
 * nodes by these paths, so renaming one here means renaming it there. Columns such as `attNode`
 * and `attrs` hold a single row for `fillRows` to work with.
 */
import { sizes } from '#art/style.ts'
import type { Piece } from '#engine'
import type { Child } from '#jsx/jsx-runtime'
import { Btn, Heading, Knob, Line, Rich, Small, Text } from '#kit'
import { SourcesX } from './details.ts'

// The bag's four detail panels; they hang on the window's root.

export const DETAILS = { x: SourcesX.ALONE, w: 372 }
/**
 * The left edge: -317 - 186 = -503.
 */
const LEFT = DETAILS.x - DETAILS.w / 2
const FACTS_X = LEFT + 106
const BUTTON = { y: -252, w: 176 }
/**
 * Mirrors the first button about the panel's centre: 2 * -317 + 413 = -221. Both centres are 96
 * from the middle, which leaves a gap of 16 between buttons 176 wide.
 */
const ACTION = { ...BUTTON, x: 2 * SourcesX.ALONE - SourcesX.BESIDE_ACTION }
/**
 * The place for a pair of buttons; `showCounted` moves the path button to the centre when it
 * stands alone.
 */
const FIRST_BUTTON = { ...BUTTON, x: SourcesX.BESIDE_ACTION }

/** The icon, the name and two lines below it. */
function Details({
  name,
  labels: [title, ...facts],
  children,
}: {
  name: string
  /**
   * Node names, not texts. The first is the title's; the others go below it at y 186, 160 and so
   * on.
   */
  labels: string[]
  children: Child
}): Piece {
  // Every panel starts inactive and appears once the bag selects an entry for it.
  return (
    <node name={name} active={false}>
      <node name="icon" x={LEFT + 46} y={190} />
      <Text name={title!} size={sizes.large} bold ax={0} x={FACTS_X} y={220} w={220} h={32} align="left" fit="shrink" />
      {facts.map((fact, line) => (
        <Small name={fact} ax={0} x={FACTS_X} y={186 - 26 * line} />
      ))}
      <Line {...DETAILS} y={128} />
      {children}
    </node>
  )
}

function Paragraph({ name, y }: { name: string; y: number }): Piece {
  // Anchored at its top edge, so that longer text grows downwards from `y`.
  return <Text name={name} {...DETAILS} y={y} ay={1} fit="wrap" align="left" />
}

export function ItemDetails(): Piece {
  // The four action buttons lie on the same spot, so `showItemInfo` has to choose among them.
  return (
    <Details name="iteminfo" labels={['name', 'num', 'type']}>
      <Paragraph name="info" y={108} />
      <Btn name="pulic_btn_path" text="获取途径" tone="blue" {...FIRST_BUTTON} />
      <Btn name="pulic_btn_open" text="打开" {...ACTION} />
      <Btn name="pulic_btn_conflate" text="合成" {...ACTION} />
      <Btn name="pulic_btn_weapon" text="分解" {...ACTION} />
      <Btn name="useBtn" text="使用" {...ACTION} />
    </Details>
  )
}

export function PillDetails(): Piece {
  // `attNode` is placed by its top left corner and resizes with its rows, so the list grows
  // downwards.
  return (
    <Details name="alchemyInfo" labels={['name', 'num', 'type']}>
      <Paragraph name="info" y={108} />
      <node name="attNode" ax={0} ay={1} x={LEFT} y={-20} layout={{ kind: 'column', gap: 6, resize: true }}>
        <Text ax={0} />
      </node>
      <Btn name="pulic_btn_path" text="获取途径" tone="blue" {...FIRST_BUTTON} />
      <Btn name="useBtn" text="使用" {...ACTION} />
    </Details>
  )
}

export function EquipDetails(): Piece {
  // `lb_2` and `lb_3` occur twice, in the head and in the set's node, so the set's lines must be
  // addressed through `dk_bag_xbt2/`. Its five lines run from y -34 for two pieces to -142 for
  // six, measured from that node.
  return (
    <Details name="equipinfo" labels={['lb_1', 'lb_2', 'lb_3']}>
      <Text name="lb_7" bold {...DETAILS} y={98} h={30} fit="shrink" />
      <node name="dk_bag_xbt2" y={56}>
        <Heading text="套装效果" {...DETAILS} />
        {[2, 3, 4, 5, 6].map(count => (
          <Small name={`lb_${count}`} ax={0} x={LEFT} y={20 - 27 * count} />
        ))}
      </node>
      <Paragraph name="lb_13" y={-118} />
      <Btn name="btn_common_red" text="合成" tone="blue" {...FIRST_BUTTON} />
      <Btn name="btn_common_yellow" text="穿戴" {...ACTION} />
    </Details>
  )
}

export function SoulDetails(): Piece {
  // The attribute rows are centred on the panel, so their contents are placed from -186 to 186.
  const right = DETAILS.w / 2
  // `lb_name` is the title here and also a label in each attribute row; the row's own must be
  // reached from the row.
  return (
    <Details name="soulinfo" labels={['lb_name']}>
      <Knob name="suo" src="ui/public2#dk_common_xiaoanniu" x={DETAILS.x + right - 20} y={216}>
        <sprite name="icon" />
      </Knob>
      <Text name="lb_main_att" bold ax={0} x={FACTS_X} y={170} />
      <Text name="lb_main_val" bold ax={1} x={DETAILS.x + right} y={170} />
      <node name="attrs" x={DETAILS.x} y={116} ay={1} layout={{ kind: 'column', gap: 2, resize: true }}>
        <node w={DETAILS.w} h={32}>
          <Text name="lb_name" ax={0} x={-right} />
          <sprite name="dk_shenhun_csbq" x={40} />
          <Text name="lb_num" ax={1} x={right} />
        </node>
      </node>
      <Line {...DETAILS} y={-34} />
      <Text name="lb_suite_name" bold ax={0} x={LEFT} y={-62} />
      <Rich name="lb_suite_des" {...DETAILS} ay={1} y={-82} size={sizes.small} lineHeight={26} />
      <Btn name="btn_common_yellow" text="获取途径" tone="blue" {...FIRST_BUTTON} />
      <Btn name="btn_common_red" text="前往穿戴" {...ACTION} />
      <Text name="lb_2" on="ink" x={-300} y={300} />
    </Details>
  )
}
