/*
 * Lays out the page of hero skills as a grid of hanging scrolls, with an occupation filter above
 * and the hall's tabs beside it. HeroSkill drives the page and HeroSkillItem one scroll. The name
 * icon occurs in several parents, so it has to be looked up by path.
 */
import { fontFiles, sizes, text } from '#art/style.ts'
import { Cells, Line, PageTitle, Paper, Small, Text } from '#kit'
import { HeroSkill } from '#modules/herolist/HeroSkill.ts'
import { HeroSkillItem } from '#modules/herolist/HeroSkillItem.ts'
import { HallTab } from '#modules/herolist/hall.ts'
import { HallTabColumn, OccupationBar } from '#modules/herolist/pieces.tsx'

/**
 * Called with 138 and -138, which puts a rod across the top and bottom edges of the paper, 272
 * tall and so ending at 136 and -136.
 */
const roller = (y: number) => <sprite src="ui/HeroList#dk_yxmj_juanzhou" y={y} />

/** A hanging scroll. */
const cell = (
  <node name="item" w={210} h={296} use={HeroSkillItem} button={{ zoom: 0.97 }}>
    <Paper w={184} h={272} />
    <sprite src="ui/hero#dk_yxxq_jineng" w={122} h={122} y={42} />
    <sprite name="icon" w={108} h={108} y={42} />
    <sprite name="job" x={-62} y={104} />
    <sprite name="touXiang" src="ui/public#dk_common_jstxcheng" w={56} h={56} x={52} y={-2}>
      <sprite name="icon" w={42} h={42} />
    </sprite>
    <Text name="name" font={fontFiles.brush} size={sizes.title} bold color={text.titleOnPaper} y={-50} />
    <Line w={140} y={-76} />
    <Small name="lv" size={sizes.body} y={-100} />
    <sprite name="mask" src="ui/public#ring_inviting" w={146} h={146} y={42} />
    <sprite name="lock" src="ui/public#dk_common_iconmh" mode="sliced" w={184} h={272}>
      <sprite src="ui/public#dk_common_suo1" w={48} h={48} y={42} />
    </sprite>
    {roller(138)}
    {roller(-138)}
    <node name="effect" x={44} y={108} active={false}>
      <sprite name="icon" />
    </node>
  </node>
)

/**
 * Five scrolls fit in a row: 5 * 210 + 4 * 16 = 1114 of 1140. A wider cell or gap soon drops the
 * fifth.
 */
export default (
  <node use={HeroSkill}>
    <sprite name="bg" src="imgs/bg_yxmj" blocks />
    <Cells name="skill" grid w={1140} h={644} x={52} y={-34} gap={16} list={{ paddingTop: 12, paddingBottom: 12 }}>
      {cell}
    </Cells>
    <OccupationBar x={306} y={324} />
    <HallTabColumn chosen={HallTab.SKILLS} />
    <PageTitle text="秘技" />
  </node>
)
