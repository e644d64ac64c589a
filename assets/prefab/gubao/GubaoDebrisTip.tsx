/*
 * Lays out the fragment tip by filling the header of the common info card with an item and three
 * lines of text.
 */
import { sizes, text } from '#art/style.ts'
import { Backdrop, Small } from '#kit'
import { GubaoDebrisTip } from '#modules/gubao/GubaoDebrisTip.ts'
import { InfoCard } from '#modules/gubao/infoPieces.tsx'

/**
 * Starts the three lines at the same x, right of the item.
 */
const TEXT = { ax: 0, x: -86, color: text.onInk }

export default (
  <node use={GubaoDebrisTip}>
    <Backdrop />
    <InfoCard header="imgQuality">
      <node name="itemNode" x={-160} y={-72} />
      <label name="nameLbl" size={sizes.title} bold {...TEXT} y={-38} />
      <Small name="typeLbl" {...TEXT} y={-78} />
      <Small name="numLbl" {...TEXT} y={-108} />
    </InfoCard>
  </node>
)
