/*
 * Draws the task details in two columns. The left one holds four hero slots, the conditions, the
 * rewards, the duration and the dispatch buttons; the right one holds the heroes on offer with a
 * filter bar below them. The same hero picture serves both slots and list. Texts for no conditions
 * and no heroes lie in the same columns as the content they stand in for.
 */
import { sizes } from '#art/style.ts'
import { Backdrop, Btn, Close, Heading, ItemSlot, Knob, List, Panel, Paper, Row, Small, Stars, Text } from '#kit'
import { SceneModel } from '#model/SceneModel.ts'
import { BAR_HEIGHT, HeroFilter } from '#modules/Paiqian/HeroFilter.ts'
import { PaiQianDetails } from '#modules/Paiqian/PaiQianDetails.ts'

const SIZE = [1080, 640] as const
/** Middles of the two columns: the task, and the heroes on offer. */
const TASK_X = -282
const HEROES_X = 232
/**
 * With both widths, the columns run from -507 to -57 and from -43 to 507. That leaves 14 between
 * them and 33 to the panel's edges.
 */
const TASK_WIDTH = 450
const HEROES_WIDTH = 550
/**
 * Picture of the first button in both filter rows.
 */
const ALL = 'ui/Paiqian#btn_paiqian_quanbu'

/**
 * In a slot the hero is a plain picture, since the ItemSlot around it is the button; in the list
 * the hero is a button itself.
 */
function Hero({ name, button = false }: { name: string; button?: boolean }) {
  // Spreading false adds nothing, so a plain hero gets no button prop at all.
  return (
    <sprite name={name} w={90} h={90} {...(button && { button })}>
      <sprite name="head" scale={0.85} />
      <sprite src="ui/public#dk_common_zhongzu" x={-28} y={16} />
      <sprite name="job" x={-28} y={29} scale={0.7} />
      <sprite name="race" x={-28} y={5} />
      <Stars y={-34} gap={-8} scale={0.52} frame="img_common_starda" />
    </sprite>
  )
}

/**
 * The index goes into a button's name and its place in the array sets its position, so the order
 * on screen can change without renaming. The marker starts on the first button and is hidden in
 * the races row.
 */
function FilterRow({ name, y, buttons }: { name: string; y: number; buttons: [index: number, src: string][] }) {
  // Places are 74 apart starting at -220, so six buttons end at 150, short of the knob at 228.
  const x = (place: number) => -220 + 74 * place
  return (
    <node name={name} y={y}>
      <sprite name="marker" src="ui/Paiqian#dk_paiqian_xuanzhong" x={x(0)} active={name === 'jobs'} />
      {buttons.map(([index, src], place) => (
        <Knob name={`btn${index}`} src={src} w={42} h={42} x={x(place)} />
      ))}
    </node>
  )
}

/**
 * The filter is anchored at its bottom edge, so added height grows upwards. The jobs row is
 * centred at half of BAR_HEIGHT and the races row at 1.5 times it, which puts the races above the
 * bar until the bar is twice as tall. Button numbers don't clash between the rows: jobs use 0 and
 * 7 to 11, while races use 2 for the first button and then 1, 3, 4, 5 and 6. A new button needs a
 * number outside 0 to 11.
 */
export default (
  <node use={PaiQianDetails}>
    <Backdrop />
    <Panel title="任务详情" w={SIZE[0]} h={SIZE[1]}>
      <Heading text="派遣英雄" w={TASK_WIDTH} x={TASK_X} y={236} />
      <node name="slots" x={TASK_X} y={166} layout={{ kind: 'row', gap: 18, resize: true }}>
        {[1, 2, 3, 4].map(slot => (
          <ItemSlot name={`slot${slot}`} w={90} h={90} button>
            <sprite name="add" src="ui/Paiqian#img_paiqian_jia" />
            <Hero name="hero" />
          </ItemSlot>
        ))}
      </node>
      <Heading text="派遣条件" w={TASK_WIDTH} x={TASK_X} y={92} />
      <node name="conditions" x={TASK_X} y={40} layout={{ kind: 'row', gap: 14, resize: true }}>
        <Row w={130} h={56}>
          <sprite name="icon" w={38} h={38} x={-34} />
          <Text name="num" size={sizes.large} bold x={-2} />
          <sprite src="ui/public#dk_common_gouxuan" mode="sliced" w={32} h={32} x={36} />
          <sprite name="tick" src="ui/public#img_common_gou" x={36} />
        </Row>
      </node>
      <Small name="noConditions" text="任何英雄均可前往" x={TASK_X} y={40} />
      <Heading text="任务奖励" w={TASK_WIDTH} x={TASK_X} y={-16} />
      <node name="rewards" x={TASK_X} y={-86} layout={{ kind: 'row', gap: 14, resize: true }} />
      <node name="duration" x={TASK_X} y={-172} layout={{ kind: 'row', gap: 8, resize: true }}>
        <sprite src="ui/Paiqian#icon_paiqian_shijian" />
        <Text name="lb" />
      </node>
      <Btn name="btn_one" text="一键派遣" tone="blue" x={TASK_X - 104} y={-252} />
      <Btn name="btn_ok" text="出发" x={TASK_X + 104} y={-252} />

      <Paper w={HEROES_WIDTH} h={540} x={HEROES_X} y={-22} />
      <List w={520} h={448} x={HEROES_X} y={10} flow={{ kind: 'grid', gap: 12, resize: true }}>
        <Hero name="hero" button />
      </List>
      <Small name="noHeroes" text="没有空闲的英雄" x={HEROES_X} />
      <sprite
        name="filter"
        src="ui/Paiqian#dk_paiqian_shaixuan"
        mode="sliced"
        w={HEROES_WIDTH - 20}
        h={BAR_HEIGHT}
        ay={0}
        x={HEROES_X}
        y={-282}
        blocks
        use={HeroFilter}
      >
        <FilterRow
          name="jobs"
          y={BAR_HEIGHT / 2}
          buttons={[[0, ALL], ...[1, 2, 3, 4, 5].map((job): [number, string] => [6 + job, `${SceneModel.jobs[job]}`])]}
        />
        <FilterRow
          name="races"
          y={1.5 * BAR_HEIGHT}
          buttons={[[2, ALL], ...[1, 3, 4, 5, 6].map((race): [number, string] => [race, `dk_common_zhongzu${race}`])]}
        />
        <Knob name="mero" src="ui/Paiqian#btn_paiqian_zhankai" x={228} />
      </sprite>
    </Panel>
    <Close of={SIZE} />
  </node>
)
