/*
 * Shows the level cap and two attributes before and after a breakthrough, in rows 66 apart: 56,
 * -10 and -76.
 */
import { Change, Result } from '#modules/yibao/pieces.tsx'
import { YibaoTupoTip } from '#modules/yibao/YibaoTupoTip.ts'

export default (
  <Result use={YibaoTupoTip} banner="wz_yibao_tpcg" waits>
    {Change({ caption: '等级上限', names: ['caption', 'lv1', 'lv2'], y: 56 })}
    {[1, 2].map(n => Change({ names: [`attname${n}`, `att${n}`, `natt${n}`], y: 56 - 66 * n }))}
  </Result>
)
