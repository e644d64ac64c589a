/*
 * Lays out the sheet that filters souls by one main attribute and up to four secondary ones.
 */
import { Btn } from '#kit'
import { HeroSoulAttrFilter } from '#modules/HeroSoul/HeroSoulAttrFilter.ts'
import { SUB_ATTRIBUTES } from '#modules/HeroSoul/kinds.ts'
import { FilterSheet, Option, Section } from '#modules/HeroSoul/windowPieces.tsx'

const W = 538
/**
 * Four options take 520 of a section's 538, which leaves 18 for the gaps.
 */
const option = { w: 130, h: 44 }

/**
 * The entry all is put before the spread so that it comes first. Option names are the attribute
 * keys, the same ones a filter's subAttrList holds.
 */
export default (
  <FilterSheet use={HeroSoulAttrFilter} w={590} h={460}>
    <Section name="mains" title="主属性【单选】" w={W} y={190}>
      <Option name="all" text="全部" {...option} />
      <Option icon {...option} />
    </Section>
    <Section name="subs" title="副属性【最多4条】" w={W} y={92}>
      {Object.entries({ all: '全部', ...SUB_ATTRIBUTES }).map(([name, text]) => (
        <Option name={name} text={text} {...option} />
      ))}
    </Section>
    <Btn name="btn_clear" text="清空" tone="zi" h={52} y={-174} />
  </FilterSheet>
)
