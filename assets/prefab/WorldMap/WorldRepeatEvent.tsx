/*
 * Lays out an event page: a picture, a strip of text below it and up to four answers. The text
 * comes first, with an arrow to turn the page; the answers start hidden, because they lie over the
 * place of the arrow.
 */
import { sizes } from '#art/style.ts'
import { Backdrop, Btn, Paper, Text } from '#kit'
import { WorldRepeatEvent } from '#modules/WorldMap/WorldRepeatEvent.ts'

const PICTURE = { w: 900, h: 400, y: 120 }
/**
 * The picture ends at 120 - 200 = -80, and the text strip begins 14 below that. Both strip and
 * text hang from their upper edge, so longer text grows downwards.
 */
const TEXT = { w: 820, top: -94 }
const ANSWER = { w: 440, h: 56 }

/**
 * Answers fill two columns row by row: 1 and 2 at -232, 3 and 4 at -298, with odd numbers to the
 * left. With three answers the lower right place stays free.
 */
export default (
  <node use={WorldRepeatEvent}>
    <Backdrop name="blackBg" />
    <Paper w={940} h={680} blocks />
    <sprite name="img_tansuo_shijian1" {...PICTURE} />
    <sprite
      name="dk_qiyu_duihuamh"
      src="ui/public#dk_common_tiaomu"
      mode="sliced"
      w={PICTURE.w}
      h={80}
      ay={1}
      y={TEXT.top}
    />
    <node name="layout" w={TEXT.w} ay={1} y={TEXT.top - 10} layout={{ kind: 'column', resize: true, across: 'center' }}>
      <Text name="tip" size={sizes.large} w={TEXT.w} fit="wrap" align="left" />
    </node>
    <sprite name="an_jqdh_xjt" src="ui/plot#img_juqing_jiantou" x={430} y={-300} />
    <node name="choose" active={false}>
      {[1, 2, 3, 4].map(number => (
        <Btn
          name={`ch${number}`}
          text=""
          tone={'blue'}
          size={sizes.body + 2}
          {...ANSWER}
          x={number % 2 ? -228 : 228}
          y={number < 3 ? -232 : -298}
        />
      ))}
    </node>
  </node>
)
