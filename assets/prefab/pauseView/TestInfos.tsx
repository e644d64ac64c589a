/*
 * Lays out the fight inspector: tabs for the fighters on top, a two-column table of attributes at
 * the left, and star pickers, effects and actions at the right. `starBox` and `form` build the
 * repeated parts. The `tab` and `row` pieces stand inactive outside their lists, and the three
 * forms also wait inactive until they are needed.
 */
import { sizes, text } from '#art/style.ts'
import type { Piece } from '#engine'
import { Backdrop, Btn, Close, List, Panel, Paper, Small, Tab, Text } from '#kit'
import { TestInfos } from '#modules/pauseView/TestInfos.ts'
import { field } from '#src/prefab/hud/field.tsx'

const SIZE = [1180, 660] as const
const SIDE_X = 440
/**
 * Centres of the two halves of a table row, which is 850 wide.
 */
const HALVES = [-212, 212]
/**
 * Offsets from the centre of a half, used by both the headings and the cells. The headings also
 * add the table's own x of -140: the first stands at -140 - 212 - 130 = -482, right above its
 * column.
 */
const COLUMNS = { name: -130, box: 10, now: 140 }

/** A count of stars, with the list of all others under it. */
const starBox = (name: string, title: string, y: number, most: number) => (
  <node name={name} x={SIDE_X + 56} y={y}>
    <Text text={title} ax={1} x={-84} />
    <Tab name="btn" text="" w={130} h={42} />
    <Paper
      name="list"
      ax={1}
      ay={1}
      x={66}
      y={-24}
      w={250}
      h={60}
      active={false}
      blocks
      layout={{ kind: 'grid', gap: 4, paddingLeft: 10, paddingTop: 10, paddingBottom: 10, resize: true }}
    >
      {Array.from({ length: most - 1 }, () => (
        <Tab text="" w={74} h={40} />
      ))}
    </Paper>
  </node>
)

/** A small window over the inspector: lines to fill in, and buttons. */
function form(name: string, title: string, lines: string[][], buttons: string[][]): Piece {
  // The height grows with the lines: 254 for one, 318 for two. As the panel is centred, places are
  // counted from `h / 2`: with two lines they stand at y 55 and -9 and the buttons at -103. The
  // last line stays 94 above the buttons for any count.
  const h = 190 + 64 * lines.length
  // `field` gives several pieces, hence the spread. Buttons are centred as a group: two stand at x
  // -100 and 100, a single one at 0.
  return (
    <node name={name} active={false}>
      <Backdrop name="blackBg" />
      <Panel title={title} w={560} h={h} />
      {lines.flatMap(([box, caption, placeholder], k) => [
        <Text text={caption} ax={1} x={-110} y={h / 2 - 104 - 64 * k} />,
        ...field({ name: box, placeholder, x: 70, y: h / 2 - 104 - 64 * k, w: 340 }),
      ])}
      {buttons.map(([button, caption], k) => (
        <Btn name={button} text={caption} x={200 * k - 100 * (buttons.length - 1)} y={56 - h / 2} />
      ))}
    </node>
  )
}

/**
 * The order matters beyond the layout: the first three are drawn blue and whatever comes fourth is
 * red, to set the removal apart.
 */
const actions = [
  ['btn_restore', '还原属性'],
  ['btn_effect', '修改效果'],
  ['btn_passive', '添加被动'],
  ['btn_remove', '移除角色'],
]

/**
 * `weaponStar` comes after `heroStar` because its list drops from y 160 across the other picker at
 * 132 and must lie on top. The pickers follow the action buttons for the same reason. A picker for
 * 12 makes 11 tabs, three to a line. The forms come last, so that their backdrops cover the whole
 * inspector, its close button included.
 */
export default (
  <node use={TestInfos}>
    <Backdrop name="blackBg" />
    <Panel title="战斗调试" w={SIZE[0]} h={SIZE[1]} />
    <List name="tabs" sideways w={1130} h={52} y={244} />
    <Tab name="tab" text="" w={150} h={46} active={false} />
    {HALVES.flatMap(half =>
      Object.entries({ 属性: COLUMNS.name, 战前属性: COLUMNS.box, 当前属性: COLUMNS.now }).map(([title, x]) => (
        <Small text={title} bold color={text.titleOnPaper} x={-140 + half + x} y={196} />
      )),
    )}
    <List name="attributes" w={850} h={484} x={-140} y={-66} gap={2} />
    <node name="row" w={850} h={38} active={false}>
      {HALVES.map(x => (
        <node name="cell" x={x}>
          <Small name="name" x={COLUMNS.name} w={150} h={30} fit="shrink" />
          {field({ name: 'box', x: COLUMNS.box, w: 120, h: 34 })}
          <Small name="now" color={text.link} x={COLUMNS.now} w={120} h={30} fit="shrink" />
        </node>
      ))}
    </node>
    <Text text="效果数量：" ax={0} x={SIDE_X - 126} y={80} />
    <Text name="effectCount" ax={0} x={SIDE_X - 20} y={80} />
    <Text text="效果ID：" ax={0} x={SIDE_X - 126} y={46} />
    <Small
      name="effectIds"
      size={sizes.tiny}
      x={SIDE_X}
      y={-14}
      w={252}
      h={88}
      align="left"
      valign="top"
      fit="shrink"
    />
    {actions.map(([name, caption], k) => (
      <Btn name={name} text={caption} tone={k < 3 ? 'blue' : 'red'} x={SIDE_X} y={-96 - 60 * k} w={230} h={52} />
    ))}
    {starBox('heroStar', '英雄星级', 132, 12)}
    {starBox('weaponStar', '异宝星级', 184, 6)}
    <Close of={SIZE} />
    {form(
      'effectPanel',
      '效果修改',
      [
        ['ids', '效果ID：', '多个用 , 分隔'],
        ['caster', '施法者：', '角色ID'],
      ],
      [
        ['add', '添加效果'],
        ['remove', '删除效果'],
      ],
    )}
    {form('passivePanel', '添加被动', [['skill', '技能ID：', '']], [['add', '添加被动']])}
    {form(
      'rolePanel',
      '添加怪物',
      [
        ['role', '怪物ID：', ''],
        ['level', '怪物等级：', ''],
      ],
      [['add', '添加角色']],
    )}
  </node>
)
