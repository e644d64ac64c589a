/*
 * Lays out the detail card of one gubao: icon, name and texts at the top, then two alternative
 * rows of buttons. `GubaoTip` drives the whole tree and finds its parts by node name, so the names
 * here must match what the script and the samples read, such as `info/des/score`.
 */
import { sizes, text } from '#art/style.ts'
import { Backdrop, Btn, ItemCell, RedDot, Small, Stars } from '#kit'
import { DaysLeft } from '#modules/gubao/cellPieces.tsx'
import { GubaoTip } from '#modules/gubao/GubaoTip.ts'
import { InfoCard } from '#modules/gubao/infoPieces.tsx'

/**
 * Shared anchor for the icon, its corner badge, the stars and the days left. Moving it carries the
 * badge along, at (-182, -40) now, but the last two follow only sideways because their y is a
 * fixed -120.
 */
const ICON = { x: -160, y: -62 }
const TEXT_X = -86

export default (
  <node use={GubaoTip}>
    <Backdrop />
    <InfoCard header="img_common_tips_gold">
      <ItemCell name="quality" {...ICON} />
      <sprite name="bq_gubao_teshu" src="ui/GuBao#bq_gubao_teshu" x={ICON.x - 22} y={ICON.y + 22} scale={0.8} />
      <Stars x={ICON.x} y={-120} scale={0.85} />
      <DaysLeft row="content" x={ICON.x} y={-120} />
      <label name="name" size={sizes.title} bold ax={0} x={TEXT_X} y={-38} />
      <node name="des" x={TEXT_X}>
        <Small name="type" color={text.onInk} ax={0} y={-78} />
        <Small text="评分：" color={text.onInk} ax={0} x={160} y={-78} />
        <Small name="score" bold color={text.titleOnInk} ax={0} x={211} y={-78} />
        <Small name="suipian" color={text.onInk} ax={0} y={-108} />
      </node>
      <sprite name="dk_gubao_yiguoqi" src="ui/GuBao#dk_gubao_yiguoqi" x={170} y={-44} angle={12} scale={0.85} />
      <node name="btns1" h={62}>
        <Btn name="btn_lianhua" text="炼化" w={150} h={54}>
          <sprite name="lock" src="ui/public#dk_common_suo2" x={-30} />
          <RedDot of={[150, 54]} />
        </Btn>
      </node>
      <node name="btns2" h={62}>
        <Btn name="btn_lujing" text="获取途径" tone="blue" w={134} h={54} x={-148} />
        <Btn name="btn_hecheng" text="合成" w={134} h={54} x={148} />
      </node>
    </InfoCard>
  </node>
)
