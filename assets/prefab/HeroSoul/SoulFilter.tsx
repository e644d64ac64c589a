/*
 * Lays out the soul filter as four sections: quality and main attribute take a single choice,
 * slots and sub-attribute counts take several.
 */
import { MAIN_ATTRIBUTES, QUALITY_NAMES, SLOT_NAMES } from '#modules/HeroSoul/kinds.ts'
import { SoulFilter } from '#modules/HeroSoul/SoulFilter.ts'
import { FilterSheet, Option, Section } from '#modules/HeroSoul/windowPieces.tsx'

const W = 674

/**
 * An entry pairs the option's node name with its caption.
 */
const options = (w: number, entries: (readonly [name: string, text: string])[]) =>
  entries.map(([name, text]) => <Option name={name} text={text} w={w} h={44} />)

const ALL = ['all', '全部'] as const

/**
 * Dropping the first quality name makes k = 0 mean quality 2, so those options start at q2 and
 * read "this quality and below". Slots count from p1. Among the counts, option 1 covers both 0 and
 * 1.
 */
export default (
  <FilterSheet use={SoulFilter} w={730} h={490}>
    <Section name="qualities" title="品质范围【单选】" w={W} y={206}>
      {options(
        130,
        QUALITY_NAMES.slice(1).map((name, k) => [`q${k + 2}`, `${name}及以下`]),
      )}
    </Section>
    <Section name="slots" title="神魂部位【多选】" w={W} y={108}>
      {options(91, [ALL, ...SLOT_NAMES.map((name, k) => [`p${k + 1}`, name] as const)])}
    </Section>
    <Section name="mains" title="主属性【单选】" w={W} y={10}>
      {options(107, [ALL, ...Object.entries(MAIN_ATTRIBUTES)])}
    </Section>
    <Section name="counts" title="初始副属性数量【多选】" w={W} y={-138}>
      {options(130, [ALL, ['1', '0~1条'], ['2', '2条'], ['3', '3条'], ['4', '4条']])}
    </Section>
  </FilterSheet>
)
