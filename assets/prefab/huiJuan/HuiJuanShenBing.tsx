/*
 * Lays out the weapon page: a grid of cells on the left, and the detail or a locked note on the
 * right. Two nodes are named `picture`, one in the cell and one under the root, so a path must
 * tell them apart.
 */
import { text } from '#art/style.ts'
import { Cells, Line, Text } from '#kit'
import { HuiJuanShenBing, HuiJuanShenBingItem } from '#modules/huiJuan/HuiJuanShenBing.ts'
import { DETAIL_X, detail, LockedNote, NewMark, page } from '#modules/huiJuan/pieces.tsx'

/**
 * Shared by the cell and its selection frame, which is 10 larger each way and so stands out by 5
 * on every side.
 */
const CELL = { w: 146, h: 250 }

export default (
  <node use={HuiJuanShenBing}>
    {page('神兵谱')}
    <Cells grid w={790} h={540} x={-200} y={-40} list={{ paddingTop: 8, paddingLeft: 12 }}>
      <node {...CELL} button={{ zoom: 0.97 }} use={HuiJuanShenBingItem}>
        <sprite name="bg" src="ui/huijuan#dk_huijuan_shenbing" />
        <sprite name="picture" w={124} h={124} />
        <sprite name="lock" src="ui/public#img_common_suo" x={48} y={-98} />
        <sprite name="select" src="ui/public#dk_common_xuanzhong" mode="sliced" w={CELL.w + 10} h={CELL.h + 10} />
        <NewMark x={52} y={104} />
      </node>
    </Cells>
    {detail()}
    <sprite name="picture" x={DETAIL_X} y={100} />
    <Text name="hero" color={text.link} x={DETAIL_X} y={-126} />
    <Line w={320} x={DETAIL_X} y={-156} />
    <node name="locked">
      <LockedNote text="尚未获得该神兵" />
    </node>
  </node>
)
