/*
 * Builds the treasure picker from the same row and frame as the active one, but without an affix
 * card.
 */
import { Btn, Cells } from '#kit'
import { EmbattleZhibao } from '#modules/embattle/EmbattleZhibao.ts'
import { EmbattleZhibaoItem } from '#modules/embattle/EmbattleZhibaoItem.ts'
import { ACTION, PICKER_LIST, PickerWindow, TreasureRow } from '#modules/embattle/pieces.tsx'

/**
 * Differs from its sibling in the two controllers, which decide what the rows hold.
 */
export default (
  <PickerWindow use={EmbattleZhibao} title="至宝选择">
    <Cells {...PICKER_LIST}>
      <TreasureRow use={EmbattleZhibaoItem}>
        <Btn name="btn_replace" text="替换" tone="blue" {...ACTION} />
      </TreasureRow>
    </Cells>
  </PickerWindow>
)
