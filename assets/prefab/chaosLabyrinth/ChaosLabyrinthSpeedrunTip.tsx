/*
 * Lays out a popup for choosing how many runs to skip through. The button's word, icon and price
 * are separate children arranged by ON_BUTTON, so the price can change without touching the
 * caption.
 */
import { sizes, text } from '#art/style.ts'
import { Btn, BtnWord, ON_BUTTON, Popup, PriceNum, Text } from '#kit'
import { ChaosLabyrinthSpeedrunTip } from '#modules/chaosLabyrinth/ChaosLabyrinthSpeedrunTip.ts'
import { runCounter, Stamina } from '#src/prefab/bosses/pieces.tsx'

export default (
  <Popup title="速通" w={560} h={340} use={ChaosLabyrinthSpeedrunTip}>
    <Text text="选择速通的次数" size={sizes.large} y={78} />
    {runCounter(18)}
    <Text name="doubleLbl" color={text.good} y={-38} />
    <Btn name="btnSpeedrun" w={210} y={-108} layout={ON_BUTTON}>
      <BtnWord text="速通" />
      <sprite name="icon" />
      <PriceNum name="countLbl" />
    </Btn>
    <Stamina adds={false} />
  </Popup>
)
