/*
 * Lays out the dungeon menu as three large picture buttons in a row, named item1 to item3 from
 * their order in the table.
 */
import { sizes } from '#art/style.ts'
import { FILL, Num, RedDot, TitleBar } from '#kit'
import { CopyList } from '#modules/DailyCopy/CopyList.ts'

/**
 * Order sets both name and place: the second entry becomes item2 at x 0, with the others 390 to
 * either side.
 */
const ENTRIES = [
  ['历练', 'jubaodong'],
  ['归墟', 'leize'],
  ['敬请期待', 'wanyaozhong'],
]

export default (
  <node use={CopyList} widget={FILL}>
    <sprite src="imgs/lilian" blocks />
    {ENTRIES.map(([name, picture], index) => (
      <sprite
        name={`item${index + 1}`}
        src={`others/lilian_${picture}`}
        x={390 * (index - 1)}
        y={-24}
        button={{ zoom: 0.98 }}
      >
        <Num text={name} size={sizes.banner} y={-210} />
        <RedDot of={[364, 568]} />
      </sprite>
    ))}
    <TitleBar text="副本" />
  </node>
)
