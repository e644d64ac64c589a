/*
 * Lays out a panel with two headed texts, desc1 and desc2, stacked in one list, and hands the tree
 * to HeroBiography through use.
 */
import { fontFiles, sizes, text } from '#art/style.ts'
import { Backdrop, Close, Heading, List, Panel, Text } from '#kit'
import { HeroBiography } from '#modules/hero/HeroBiography.ts'

const WIDTH = 620

/**
 * The list spans y 159 to -187, so the small arrow at -204 sits just below it. Close repeats the
 * panel's 720 by 460 and has to change with it.
 */
export default (
  <node use={HeroBiography}>
    <Backdrop name="blackBg" />
    <Panel title="英雄传记" w={720} h={460} />
    <List w={WIDTH} h={346} y={-14} gap={16}>
      <Heading text="典故" w={WIDTH} />
      <Text name="desc1" font={fontFiles.brush} size={sizes.title} color={text.titleOnPaper} w={WIDTH} fit="wrap" />
      <Heading text="生平" w={WIDTH} />
      <Text name="desc2" font={fontFiles.serif} size={22} lineHeight={38} w={WIDTH} fit="wrap" align="left" />
    </List>
    <sprite name="dk_yxxq_xiaojiantou" src="ui/public#img_common_xiala" y={-204} active={false} />
    <Close of={[720, 460]} />
  </node>
)
