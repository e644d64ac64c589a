/*
 * Lays out the window for replacing a main hero: a grid of the other heroes, a note that levels
 * and gear carry over, and a confirming button. SetMainHero drives it, and SelHeroItem one cell.
 */
import { text } from '#art/style.ts'
import { Backdrop, Btn, Cells, Close, Line, Panel, Small, Stars, Text } from '#kit'
import { SelHeroItem } from '#modules/herolist/SelHeroItem.ts'
import { SetMainHero } from '#modules/herolist/SetMainHero.ts'

/**
 * Six cells fit across: 6 + 6 * 122 + 5 * 4 = 758 of 764. The note is two texts meeting near x 60,
 * anchored right and left, so they read as one sentence in two colours. Close repeats the panel's
 * 820 by 580 and has to change with it.
 */
export default (
  <node use={SetMainHero}>
    <Backdrop />
    <Panel title="设置主力" w={820} h={580} />
    <Cells
      name="scrollview"
      grid
      w={764}
      h={372}
      y={40}
      gap={4}
      list={{ paddingTop: 4, paddingLeft: 6, isHorizontalCenter: false }}
    >
      <node name="item" w={122} h={142} use={SelHeroItem}>
        <sprite name="quality03" w={104} h={104} y={14} />
        <sprite name="head" w={92} h={92} y={14} />
        <sprite name="selected" src="ui/hero#dk_yxxq_gouxuan" mode="sliced" w={118} h={118} y={14}>
          <sprite src="ui/public#img_common_gou" w={44} h={44} x={34} y={-12} />
        </sprite>
        <sprite name="class" w={28} h={28} x={-38} y={52} />
        <sprite name="job" w={26} h={26} x={38} y={52} />
        <Stars frame="img_common_starda" y={-26} scale={0.52} />
        <Small name="name" color={text.onPaper} y={-56} />
      </node>
    </Cells>
    <Text name="empty" text="还没有其他英雄，去召唤几位吧" color={text.softOnPaper} y={40} />
    <Line w={740} y={-158} />
    <Text text="等级、装备和神兵等级" ax={1} x={58} y={-184} />
    <Text text="自动继承" color={text.good} bold ax={0} x={62} y={-184} />
    <Btn name="btn" text="更换主力" w={190} y={-238} />
    <Close of={[820, 580]} />
  </node>
)
