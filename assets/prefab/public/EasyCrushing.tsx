/*
 * Lays out the easy victory notice: a title and effect above, a reward grid between two lines and
 * a hint below. The grid is 214 high and centred on 0, so it ends at 107, 28 short of the lines at
 * 135 and -135.
 */
import { Backdrop, Band, Line, List, Text, Title } from '#kit'
import { EasyCrushing } from '#modules/tips/EasyCrushing.ts'

const grid = { kind: 'grid', gapX: 22, gapY: 14, paddingTop: 6, resize: true, align: 'center' } as const

export default (
  <node use={EasyCrushing}>
    <Backdrop name="heidi" />
    <Band w={1100} h={450} y={10} />
    <Line w={900} y={135} />
    <Line w={900} y={-135} />
    <spine name="bgSkt" src="effect/uiEft_qingsongnianya" y={195} />
    <Title on="ink" text="战力超群! 敌人已被轻松制服~" y={185} />
    <List name="scrollview" w={430} h={214} flow={grid} />
    <Text on="ink" text="点击任意处继续" y={-180} />
  </node>
)
