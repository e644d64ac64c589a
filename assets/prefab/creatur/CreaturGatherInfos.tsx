/*
 * Lays out the popup that sends a creature to gather. Two mirrored sides, robber on the left and
 * gatherer on the right, frame the ore and its expected time; below them stand three creature
 * cards and the button that confirms. CreaturGatherInfos drives the tree through the node names.
 */
import { sizes, text } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import { Btn, Heading, Popup, Small, Text } from '#kit'
import { CreaturGatherInfos } from '#modules/creatur/gathering/CreaturGatherInfos.ts'
import { OreCell } from '#modules/creatur/gathering/pieces.tsx'
import { CARD, Card, SelectionRim, Tag } from '#modules/creatur/pieces.tsx'

/**
 * The slot frame takes the card's own size, so an unfilled side still shows an empty place until
 * its hidden Card is switched on. rest comes after y, so a caller may override the height of 130.
 */
function Side({ words, ...rest }: NodeProps & { words: string }): Piece {
  return (
    <node y={130} {...rest}>
      <Text text={words} bold color={text.titleOnPaper} y={92} />
      <sprite src="ui/public#dk_slot" mode="sliced" {...CARD} />
      <Card active={false} />
      <Small name="nameLbl" w={170} h={26} y={-86} fit="shrink" />
    </node>
  )
}

/**
 * The cards and the node "empty" share the same band and start hidden, so exactly one of the two
 * should be switched on.
 */
export default (
  <Popup use={CreaturGatherInfos} title="采集资源" w={680} h={620}>
    <Side name="pirate" words="掠夺者" x={-216} />
    <Side name="gatherer" words="采集者" x={216} />
    <OreCell y={190} scale={1.15} />
    <Text name="nameLbl" bold y={124} />
    <Small text="预计采集时长" y={82} />
    <Text name="timeLbl" size={sizes.title} bold color={text.good} y={50} />
    <Heading text="选择驻扎的灵兽" w={600} y={-6} />
    <node name="creatures" y={-112} h={CARD.h} layout={{ kind: 'row', gap: 36, across: 'center', resize: true }}>
      {[0, 1, 2].map(index => (
        <Card name={`creature${index}`} button active={false}>
          <Tag text="采集中" />
          <SelectionRim />
        </Card>
      ))}
    </node>
    <node name="empty" y={-110} active={false}>
      <Text text="暂无驻扎灵兽" y={16} />
      <Small text="请先在自己仙圃的兽苑中驻扎灵兽" y={-18} />
    </node>
    <Btn name="btnGather" text="采集" y={-250} />
  </Popup>
)
