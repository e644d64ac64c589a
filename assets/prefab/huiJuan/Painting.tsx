/*
 * Lays out the painting page: a list whose template is a scroll in three covered parts, and an
 * empty node for the opened one.
 */
import { SCROLL } from '#assets/art/myths.ts'
import { Backdrop, Btn, List, PageTitle } from '#kit'
import { LISTED_SCALE, Painting } from '#modules/huiJuan/Painting.ts'

const PARTS = [1, 2, 3]
/**
 * Middle of a part, counted from the middle of the scroll: minus a third of the width, 0, and plus
 * a third. The 2 is the middle of three parts, so it must change with `PARTS`.
 */
const partX = (part: number) => ((part - 2) * SCROLL.w) / PARTS.length

export default (
  <node use={Painting}>
    <Backdrop />
    <sprite src="imgs/bg_huijuan" />
    <List w={1000} h={620} y={-30} flow={false}>
      <node name="painting" {...SCROLL} scale={LISTED_SCALE}>
        <sprite name="picture" />
        {PARTS.map(part => (
          <sprite name={`cover${part}`} x={partX(part)} />
        ))}
        <sprite name="layer2" />
        {PARTS.map(part => (
          <Btn name={`mark${part}`} text="修复" size={36} w={220} h={84} x={partX(part)} button={false} />
        ))}
      </node>
    </List>
    <node name="opened" />
    <spine name="uiEft_huijuan_guang" src="effect/uiEft_huijuan_guang" active={false} />
    <PageTitle text="古画修复" />
  </node>
)
