/*
 * Lays out a filter sheet with two multiple-choice sections, suites and initial sub-attribute
 * counts, and a button that clears them. The suite section holds one unnamed option as a template,
 * while the counts are written out, their options named "0" to "4".
 */
import { Btn } from '#kit'
import { HeroSoulBaseFilter } from '#modules/HeroSoul/HeroSoulBaseFilter.ts'
import { FilterSheet, Option, Section } from '#modules/HeroSoul/windowPieces.tsx'

const W = 578

export default (
  <FilterSheet use={HeroSoulBaseFilter} w={630} h={510}>
    <Section name="suites" title="套装【多选】" w={W} y={216}>
      <Option name="all" text="全部" w={140} h={44} count />
      <Option w={140} h={44} icon count />
    </Section>
    <Section name="counts" title="初始副属性数量【多选】" w={W} y={-84}>
      <Option name="all" text="全部" w={91} h={44} />
      {[0, 1, 2, 3, 4].map(count => (
        <Option name={`${count}`} text={`${count}条`} w={91} h={44} />
      ))}
    </Section>
    <Btn name="btn_clear" text="清空" tone="zi" h={52} y={-200} />
  </FilterSheet>
)
