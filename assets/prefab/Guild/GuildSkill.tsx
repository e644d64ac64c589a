/*
 * Lays out the guild's skill page: a tree of skills in rows at the left, and a sheet at the right
 * with details of the chosen one. Every row is made from the same three cells, which start
 * inactive so that a level can show fewer skills. The sheet holds the progress bar and blocks for
 * the locked, finished and studying states, and the purse stands above it.
 */
import { sizes } from '#art/style.ts'
import { Btn, Cost, FILL, Knob, List, Num, PageTitle, Paper, RedDot, Rich, Small, Text, Title } from '#kit'
import { GuildSkill } from '#modules/guild/GuildSkill.ts'

const CELLS_X = [-180, 0, 180]
/**
 * Tied to the arrows: half of it is 73, so an arrow at y -73 sits right on the border to the next
 * row. The list has no gap between rows for the same reason.
 */
const ROW_HEIGHT = 146
const BAR_WIDTH = 416

/**
 * Used as the callback of map, so the index names the cells skill0 to skill2. The arrows lead to
 * the row below: jian1 straight down, jian2 and jian3 to the left and right, at x -90 and 90, half
 * of the 180 between columns.
 */
const cell = (x: number, index: number) => (
  <node name={`skill${index}`} w={104} h={104} x={x} active={false} button={{ zoom: 0.97 }}>
    <sprite name="jian1" src="ui/Guild#skill_arrow" y={-73} />
    <sprite name="jian2" src="ui/Guild#skill_arrow" x={-90} y={-70} angle={-50} />
    <sprite name="jian3" src="ui/Guild#skill_arrow" x={90} y={-70} angle={50} />
    <sprite name="selected" src="ui/Guild#skill_chosen" active={false} />
    <sprite name="icon" w={84} h={84} />
    <sprite name="mask" src="ui/public#ring_inviting" active={false}>
      <sprite name="fill" src="ui/Guild#skill_left" mode="vertical" active={false} />
      <Num name="num" active={false} />
    </sprite>
    <sprite name="lock" src="ui/Guild#skill_lock" />
    <RedDot of={[92, 92]} />
  </node>
)

/**
 * The bar is anchored at its left end, x -208, so changing its width fills it towards the right;
 * its frame is 6 wider and shows 3 at either end. The lock, completed and study blocks share the
 * lower part of the sheet, so showing more than one at a time would make them overlap.
 */
export default (
  <node widget={FILL} use={GuildSkill}>
    <sprite src="imgs/guild_library" blocks />
    <Paper w={620} h={610} x={-290} y={-30} />
    <List x={-290} y={-30} w={600} h={580} gap={0}>
      <node name="row" w={600} h={ROW_HEIGHT}>
        {CELLS_X.map(cell)}
        <Text name="lv" bold x={-262} />
      </node>
    </List>
    <node name="detail" x={53} y={-30}>
      <Paper name="sheet" w={520} h={610} x={259}>
        <sprite name="icon" w={110} h={110} y={216} />
        <Title name="name" size={sizes.large} y={134} />
        <Rich name="describe" w={440} y={70} align="center" />
        <sprite src="ui/public#btn_common_jdtx1" mode="sliced" w={BAR_WIDTH + 6} h={22} y={-16} />
        <sprite
          name="bar"
          src="ui/public#btn_common_jdtx2"
          mode="sliced"
          ax={0}
          w={BAR_WIDTH}
          h={16}
          x={-BAR_WIDTH / 2}
          y={-16}
        />
        <Num name="progress" y={-16} />
        <node name="lock" y={-120}>
          <Small text="开启条件" bold y={44} />
          <Text name="condition1" y={6} />
          <Text name="condition2" y={-30} />
        </node>
        <sprite name="completed" src="ui/Guild#skill_done" y={-150} />
        <node name="study" y={-160}>
          <Small text="每次研习，全盟共享进度" y={74} />
          <Cost y={36} />
          <Btn name="btn" text="研习" y={-24}>
            <RedDot of={[168, 58]} />
          </Btn>
        </node>
      </Paper>
    </node>
    <sprite name="huobi" src="ui/public#dk_purse" mode="sliced" w={190} h={36} x={500} y={330}>
      <sprite name="icon" x={-78} />
      <Text name="lb" on="ink" w={96} h={30} fit="shrink" />
      <Knob name="add" src="btn_common_huobijia" x={78} scale={0.8} />
    </sprite>
    <node name="title" y={332}>
      <PageTitle name="bar" text="技艺阁" x={-471} y={0} />
    </node>
  </node>
)
