/*
 * Fills page 1 of the shared soul window with the enhancement controls: the success chance, the
 * costs and the buttons. Page receives the next level and next main value as extra pieces for its
 * own lines, and EnhanceSheet as the script of its sheet.
 */
import { sizes, text } from '#art/style.ts'
import { Btn, Costs, Rich, Small, Text } from '#kit'
import { EnhanceSheet } from '#modules/HeroSoul/EnhanceSheet.ts'
import { SoulUpgrade } from '#modules/HeroSoul/SoulUpgrade.ts'
import { PAGE, Page } from '#modules/HeroSoul/windowPieces.tsx'

const ARROW = 'ui/public#icon_common_jiantou'
/**
 * Both places share y and width; buttons of 190 at -110 and 110 leave 30 between them.
 */
const [left, right] = [-110, 110].map(x => ({ x, y: -36, w: 190 }))

const nextLevel = [
  <sprite name="arrow" src={ARROW} w={36} h={36} />,
  <Text name="next" size={sizes.banner} bold color={text.good} />,
]
/**
 * Anchored by its right edge at the page's own value position, so numbers of different length end
 * at the same x.
 */
const nextValue = [
  <sprite name="arrow" src={ARROW} w={24} h={24} x={118} />,
  <Text name="next" bold color={text.good} ax={1} x={PAGE.valueX} />,
]

/**
 * Four buttons share two places: btn1 and btn3 (start and stop automatic enhancement) on the left,
 * btn2 and btn4 on the right. Of either pair, one at most should be visible.
 */
export default (
  <Page use={SoulUpgrade} title="神魂强化" page={1} sheet={EnhanceSheet} level={nextLevel} main={nextValue}>
    <node name="statue_eff" y={PAGE.levelY} />
    <Small name="promise" color={text.good} y={118} />
    <node name="chance" y={-152} h={30} layout={{ kind: 'row', gap: 8, across: 'center', resize: true }}>
      <Text text="成功率：" />
      <Text name="lb" size={sizes.large} bold />
      <Rich name="pity" size={sizes.small} color={text.softOnPaper} />
    </node>
    <node name="consume" y={-226}>
      <Costs size={sizes.large} y={26} />
      <Btn name="btn1" text="自动强化" tone="blue" {...left} />
      <Btn name="btn2" text="强化" {...right} />
      <Btn name="btn3" text="停止强化" tone="zi" {...left} />
      <Btn name="btn4" text="快速强化" {...right} />
    </node>
    <sprite name="full" src="ui/HeroSoul#bq_shenhun_manji" y={-216} />
  </Page>
)
