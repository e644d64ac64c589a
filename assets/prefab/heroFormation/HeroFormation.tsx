/*
 * Lays out the formations as a sideways row of scrolls over a full picture. One node is the
 * pattern for the cells and is driven by HeroFormationItem, while HeroFormation drives the page.
 */
import { sizes, text } from '#art/style.ts'
import { Cells, PageTitle, RedDot, Text } from '#kit'
import { HeroFormation } from '#modules/heroFormation/HeroFormation.ts'
import { HeroFormationItem } from '#modules/heroFormation/HeroFormationItem.ts'

/**
 * Sizes the cell, its picture and the place of the red dot together.
 */
const CELL = [236, 420] as const

/**
 * Five cells fit without scrolling: 5 * 236 + 4 * 12 + 2 * 24 = 1276 of 1280. A sixth makes the
 * row wider than the view.
 */
export default (
  <node use={HeroFormation}>
    <sprite src="imgs/zhenfa" blocks />
    <Cells
      w={1280}
      h={460}
      y={-6}
      sideways
      gap={12}
      list={{ isHorizontalCenter: true, paddingLeft: 24, paddingRight: 24 }}
    >
      <node w={CELL[0]} h={CELL[1]} button={{ zoom: 0.97 }} use={HeroFormationItem}>
        <sprite src="ui/heroFormation#dk_zhenfa_juanzhou" w={CELL[0]} h={CELL[1]} />
        <sprite name="icon" w={196} h={196} y={46} />
        <label name="nameLbl" size={sizes.title} bold color={text.titleOnInk} y={-132} />
        <RedDot of={CELL} />
      </node>
    </Cells>
    <Text on="ink" text="集齐阵位上的英雄即可激活阵法，英雄升星后还能升阶" outline="#1b1714" y={-290} />
    <PageTitle text="阵法" />
  </node>
)
