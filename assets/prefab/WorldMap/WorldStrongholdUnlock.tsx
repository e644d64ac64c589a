/*
 * Lays out the window that announces what a region unlocks: a title of two pictures and a list of
 * plates with an icon and a text. Three plates with their gaps take 260 of the list's 264, so a
 * fourth has to be scrolled to. The title pictures and icons have no source here.
 */
import { Backdrop, Knob, List, Plate, Rich, Slate } from '#kit'
import { WorldStrongholdUnlock } from '#modules/WorldMap/WorldStrongholdUnlock.ts'

export default (
  <node use={WorldStrongholdUnlock}>
    <Backdrop />
    <Slate w={600} h={480} y={-15} />
    <node name="title" y={168}>
      <sprite name="wz_dashijie_diming1" />
      <sprite name="wz_dashijie_liexixiufu" y={-50} />
    </node>
    <List w={520} h={264} y={-102} gap={10}>
      <Plate w={480} h={80}>
        <sprite name="icon" x={-180} />
        <Rich name="rt1" on="ink" ax={0} x={-126} w={340} align="left" />
      </Plate>
    </List>
    <Knob name="pulic_btn_close2" src="pulic_btn_close" x={292} y={206} />
  </node>
)
