/*
 * Lays out the popup that suggests three activities to a player whose level is too low for the
 * next stage.
 */
import { sizes, text } from '#art/style.ts'
import { Backdrop, Btn, Close, Panel, Row, Small, Text, Title } from '#kit'
import { Recomend } from '#modules/recomend/Recomend.ts'

const SIZE = [820, 500] as const

/**
 * The cards have no names of their own and repeat the same child names, so their order under
 * "content" tells them apart.
 */
const entry = (title: string, icon: string, figure: string, x: number) => (
  <Row w={236} h={330} x={x}>
    <Title text={title} size={sizes.large} y={132} />
    <sprite src={`icon/gongneng_${icon}`} w={116} h={116} y={48} />
    <Small name="what" text={figure} y={-34} />
    <Text name="label" bold color={text.good} w={210} h={30} fit="shrink" y={-62} />
    <Btn name="btn" label="label" text="前往" y={-120} />
  </Row>
)

/**
 * The level ends at x -282 and the sentence starts at -276, so a number of any length grows
 * leftwards, away from the text.
 */
export default (
  <node use={Recomend}>
    <Backdrop name="bg" />
    <Panel title="玩法推荐" w={SIZE[0]} h={SIZE[1]} />
    <label name="lv" size={sizes.title} bold color={text.warning} ax={1} x={-282} y={162} />
    <Text text="级后解锁下一主线关卡 可以先参与以下活动提升玩家等级和战力" ax={0} x={-276} y={160} />
    <node name="content" y={-48}>
      {entry('挂机收益', 'guaji', '已挂机', -252)}
      {entry('快速战斗', 'kuaisu', '今日剩余次数', 0)}
      {entry('归墟', 'guixu', '最高层数', 252)}
    </node>
    <Close of={SIZE} />
  </node>
)
