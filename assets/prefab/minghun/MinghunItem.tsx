/*
 * Lays out one piece in the picker list: its head and stars, its affix lines, and a fuse button.
 */
import { sizes, text } from '#art/style.ts'
import { Btn, Num, Row, Small } from '#kit'
import { MinghunItem } from '#modules/minghun/MinghunItem.ts'
import { CELL_AFFIX } from '#modules/minghun/pieceLooks.ts'
import { AffixLines, PieceHead } from '#modules/minghun/pieces.tsx'

/**
 * no lies across the affix lines' area, so it should show just when there are none. geted shrinks
 * to 120 wide to stay beneath the button.
 */
export default (
  <Row w={680} h={116} use={MinghunItem}>
    {PieceHead({ x: -284, y: 0 })}
    <sprite src="ui/public#img_common_starxiao" x={-312} y={-30} />
    <Num name="star" x={-292} y={-30} />
    {AffixLines({ names: CELL_AFFIX, x: 100, y: 32, step: 32 })}
    <Small name="no" text="暂无词条" size={sizes.body} x={90} />
    <Btn name="btn" text="融合" size={sizes.body} w={104} h={46} x={274} y={10} />
    <Small name="geted" size={sizes.tiny} color={text.warning} w={120} h={22} fit="shrink" x={274} y={-34} />
  </Row>
)
