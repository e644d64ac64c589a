import { sizes, text } from '#art/style.ts'
import { Btn, Num, Popup, Text } from '#kit'
import { ChaosLabyrinthSpeedrunTip } from '#modules/chaosLabyrinth/ChaosLabyrinthSpeedrunTip.ts'
import { runCounter, Stamina } from '#src/prefab/bosses/pieces.tsx'

export default (
  <Popup title="速通" w={560} h={340} use={ChaosLabyrinthSpeedrunTip}>
    <Text text="选择速通的次数" size={sizes.large} y={78} />
    {runCounter(18)}
    <Text name="doubleLbl" color={text.good} y={-38} />
    <Btn name="btnSpeedrun" w={210} y={-108}>
      <Num text="速通" size={sizes.large} x={-44} y={2} />
      <sprite name="icon" x={18} y={2} />
      <Num name="countLbl" size={sizes.large} ax={0} x={40} y={2} />
    </Btn>
    <Stamina adds={false} />
  </Popup>
)
