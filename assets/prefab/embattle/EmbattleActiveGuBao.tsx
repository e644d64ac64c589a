/*
 * Lists active treasures to pick from, with a replace button in the row and an affix card beside
 * the list.
 */
import { AffixCard, Btn, Cells } from '#kit'
import { EmbattleActiveGuBao } from '#modules/embattle/EmbattleActiveGuBao.ts'
import { EmbattleActiveGuBaoItem } from '#modules/embattle/EmbattleActiveGuBaoItem.ts'
import { ACTION, PICKER_LIST, PickerWindow, TreasureRow } from '#modules/embattle/pieces.tsx'

/**
 * The row is written once, inside Cells, with its own controller; the window's controller sits on
 * the frame.
 */
export default (
  <PickerWindow use={EmbattleActiveGuBao} title="神器选择">
    <Cells {...PICKER_LIST}>
      <TreasureRow use={EmbattleActiveGuBaoItem}>
        <Btn name="btn_replace" text="替换" tone="blue" {...ACTION} />
      </TreasureRow>
    </Cells>
    <AffixCard x={490} />
  </PickerWindow>
)
