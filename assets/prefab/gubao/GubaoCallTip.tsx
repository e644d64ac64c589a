/*
 * Lays out the draw result: a band with a title, a grid that starts empty, and one reward tile
 * kept beside it. The tile is built inactive, at scale and opacity zero, so nothing shows before
 * the component brings it up.
 */
import { fontFiles, text } from '#art/style.ts'
import { Backdrop, Band, Line, Num, Small } from '#kit'
import { GubaocallTip } from '#modules/gubao/GubaocallTip.ts'

/**
 * Five cells and four gaps make the grid 744 wide, so ten rewards fill two rows.
 */
const CELL = 104
/**
 * The vertical gap is separate, 62, because the name sits at -72, which is 20 below the lower edge
 * of a 104 cell.
 */
const GAP = 56

export default (
  <node use={GubaocallTip}>
    <Backdrop name="blackBg" />
    <Band w={1400} h={650} y={-20} />
    <Line w={1000} y={200} />
    <Line w={1000} y={-200} />
    <label text="寻宝所得" font={fontFiles.brush} size={58} bold color={text.titleOnInk} outline="#4a2c1a" y={256} />
    <node name="content" w={5 * CELL + 4 * GAP} y={14} layout={{ kind: 'grid', gapX: GAP, gapY: 62, resize: true }} />
    <sprite name="item" w={CELL} h={CELL} y={14} scale={0} opacity={0} active={false}>
      <sprite name="icon" w={90} h={90} />
      <node name="gleam" scale={1.2} />
      <sprite name="icon_yxlb_yxsp" src="ui/public#icon_yxlb_yxsp" x={-36} y={-36} />
      <sprite name="bq_gubao_bei" x={-40} y={40} />
      <sprite name="bq_gubao_te" src="ui/GuBao#bq_gubao_te" x={-40} y={8} />
      <sprite name="wz_soushen_xin" src="ui/GuBao#bq_gubao_xin" x={40} y={46} scale={1.2} />
      <Num name="num" size={20} ax={1} x={46} y={-37} />
      <Small on="ink" name="name" color={text.onInk} y={-72} />
      <spine name="uiEft_suipian" src="effect/uiEft_suipian" />
    </sprite>
    <Small on="ink" name="hint" text="点击空白处关闭" y={-232} active={false} />
  </node>
)
