/*
 * Lays out the monster page: a grid of cells on the left, and on the right the detail of one
 * monster or a note that it is locked. The two right-hand forms share `DETAIL_X`, and `UNKNOWN`
 * serves both the cell and the locked note.
 */
import { Cells } from '#kit'
import { HuiJuanMonster, HuiJuanMonsterItem } from '#modules/huiJuan/HuiJuanMonster.ts'
import { DETAIL_X, detail, LockedNote, NewMark, page } from '#modules/huiJuan/pieces.tsx'

const UNKNOWN = 'ui/huijuan#img_huijuan_weizhi'

/**
 * Six columns fit: 14 of padding, six cells of 122 and five gaps of 6 make 776 of the 790.
 */
export default (
  <node use={HuiJuanMonster}>
    {page('怪物志')}
    <Cells grid gap={6} w={790} h={540} x={-200} y={-40} list={{ paddingTop: 4, paddingLeft: 14 }}>
      <node w={122} h={122} button={{ zoom: 0.97 }} use={HuiJuanMonsterItem}>
        <sprite name="frame" w={98} h={98} />
        <sprite name="icon" w={88} h={88} />
        <sprite name="unknown" src={UNKNOWN} w={70} h={70} />
        <sprite name="select" src="ui/public#dk_common_xuanzhong" mode="sliced" w={105} h={105} />
        <sprite name="rim" y={-46} />
        <sprite name="lock" src="ui/public#img_common_suo" x={34} y={34} />
        <NewMark x={40} y={40} />
      </node>
    </Cells>
    {detail()}
    <spine name="figure" />
    <node name="locked">
      <sprite src={UNKNOWN} x={DETAIL_X} y={100} />
      <LockedNote text="尚未遭遇该怪物" />
    </node>
  </node>
)
