/*
 * Lays out the window that ends a climb: the earlier and the new floor on a dark band, with a
 * new-record mark beside the new one. It has no close button; the last line says a tap anywhere
 * closes it.
 */
import { sizes, text } from '#art/style.ts'
import { Backdrop, Band, Line, Small, Text, Title } from '#kit'
import { KunlunChallengeResult } from '#modules/xunxian/KunlunChallengeResult.ts'

export default (
  <node use={KunlunChallengeResult}>
    <Backdrop />
    <Band w={1100} h={300} />
    <Title on="ink" text="登仙止步" y={108} />
    <Line w={560} y={78} />
    <Text on="ink" name="lab1" size={sizes.large} y={40} />
    <Text on="ink" name="lab2" size={sizes.title} bold color={text.titleOnInk} y={-6} />
    <sprite name="xinjilu" src="ui/game#bq_zhandou_xinjilu" x={200} y={-2} />
    <Small on="ink" name="lab3" y={-58} />
    <Small on="ink" text="点击任意处关闭" y={-112} />
  </node>
)
