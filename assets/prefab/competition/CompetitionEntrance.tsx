/*
 * Lays out the entrance page with two large picture buttons side by side, their captions, figures
 * and red dots, and a lock plate for the second one. Small helpers build the brush captions and
 * the label and value pairs.
 */
import { fontFiles, text } from '#art/style.ts'
import { FILL, Num, PageTitle, Plate, RedDot, Text } from '#kit'
import { CompetitionEntrance } from '#modules/competition/CompetitionEntrance.ts'

const ENTRY = { w: 460, h: 470 } as const
const art = (frame: string) => `ui/Competition#${frame}`
const name = (words: string) => <Num text={words} font={fontFiles.brush} size={56} color={text.titleOnInk} y={-136} />
/**
 * The caption ends 4 left of x and the value starts 4 right of it, so x = -90 gives -94 and -86.
 */
const figure = (label: string, caption: string, x: number) => [
  <Text on="ink" text={caption} ax={1} x={x - 4} y={-192} />,
  <Num name={label} size={24} ax={0} x={x + 4} y={-192} />,
]

/**
 * info2 and lock2 are siblings of the second picture, placed at its centre, while info1 is a child
 * of the first; lookup paths differ accordingly.
 */
export default (
  <node widget={FILL} use={CompetitionEntrance}>
    <sprite name="bg" src="imgs/bg_contests" blocks />
    <sprite name="img_sjdj_rukou1" src={art('img_sjdj_rukou1')} x={-262} y={-20} button={{ zoom: 0.98 }}>
      {name('斗法台')}
      <node name="info1">{figure('rank', '排名:', 0)}</node>
      <RedDot of={[ENTRY.w, ENTRY.h]} />
    </sprite>
    <sprite name="img_sjdj_rukou2" src={art('img_sjdj_rukou2')} x={262} y={-20} button={{ zoom: 0.98 }}>
      {name('群仙斗法')}
      <RedDot of={[ENTRY.w, ENTRY.h]} />
    </sprite>
    <node name="info2" x={262} y={-20}>
      {figure('score', '积分:', -90)}
      {figure('rank', '排名:', 90)}
    </node>
    <node name="lock2" x={262} y={-20}>
      <Plate w={440} h={140} y={20} />
      <sprite src="ui/public#dk_common_suo1" w={56} h={56} y={48} />
      <Text name="clew" on="ink" y={-14} />
    </node>
    <PageTitle text="斗法" />
  </node>
)
