/*
 * Builds the creature picker: each row carries skills, talents and a replace button, and a note
 * for having no creatures stands beside the list.
 */
import { Btn, Cells } from '#kit'
import { SkillRow, TalentRow } from '#modules/creatur/cellPieces.tsx'
import { EmbattleCreatur } from '#modules/embattle/EmbattleCreatur.ts'
import { EmbattleCreaturItem } from '#modules/embattle/EmbattleCreaturItem.ts'
import { ACTION, art, CreatureRow, NoCreatures, PICKER_LIST, PickerWindow } from '#modules/embattle/pieces.tsx'

/**
 * The button and the working mark share the place given by ACTION, so a row should show just one
 * of them at a time.
 */
export default (
  <PickerWindow use={EmbattleCreatur} title="灵兽选择">
    <Cells {...PICKER_LIST}>
      <CreatureRow use={EmbattleCreaturItem}>
        <SkillRow x={-202} y={-20} scale={0.92} />
        <TalentRow y={-16} scale={0.92} />
        <Btn name="btnReplace" text="替换" tone="blue" {...ACTION} />
        <sprite name="imgWorking" src={art('wz_buzhen_caiji')} x={ACTION.x} y={ACTION.y} />
      </CreatureRow>
    </Cells>
    <NoCreatures />
  </PickerWindow>
)
