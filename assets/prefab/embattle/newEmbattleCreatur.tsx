/*
 * Builds the creature picker of the new line-up window, whose rows show the creature's element
 * instead of skills and talents.
 */
import { Cells, Small } from '#kit'
import { newEmbattleCreatur } from '#modules/embattle/newEmbattleCreatur.ts'
import { newEmbattleCreaturItem } from '#modules/embattle/newEmbattleCreaturItem.ts'
import { ACTION, art, CreatureRow, NoCreatures, PICKER_LIST, PickerWindow } from '#modules/embattle/pieces.tsx'

/**
 * No replace button is declared here; the deployed mark takes the place that ACTION gives to the
 * button in the other picker.
 */
export default (
  <PickerWindow use={newEmbattleCreatur} title="灵兽选择">
    <Cells {...PICKER_LIST}>
      <CreatureRow use={newEmbattleCreaturItem}>
        <Small text="五行：" ax={0} x={-198} y={-14} />
        <sprite name="characterImg" x={-124} y={-14} scale={1.2} />
        <sprite name="imgDeployed" src={art('wz_buzhen_szz')} x={ACTION.x} y={ACTION.y} />
      </CreatureRow>
    </Cells>
    <NoCreatures />
  </PickerWindow>
)
