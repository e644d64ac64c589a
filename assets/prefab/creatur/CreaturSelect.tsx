/*
 * Lays out the picker for a breeding pair. Own and friendly creatures share one grid, and a row
 * offers selecting or applying, or shows a picture saying that this has been done. CreaturSelect
 * runs the popup and CreaturSelectItem a row.
 */
import { Btn, Cells, Popup, Small, Title } from '#kit'
import { CreaturSelect } from '#modules/creatur/breeding/CreaturSelect.ts'
import { CreaturSelectItem } from '#modules/creatur/breeding/CreaturSelectItem.ts'
import { art } from '#modules/creatur/cards.ts'
import { CreatureRow, Empty, ROW_ACTION } from '#modules/creatur/pieces.tsx'

/**
 * The pictures take just the position and keep their own size, while the buttons spread the whole
 * of ROW_ACTION.
 */
const { x, y } = ROW_ACTION

/**
 * The popup's own title stays blank because two titles, one per mode, lie on the same spot.
 */
export default (
  <Popup use={CreaturSelect} title="" w={1100} h={640}>
    <Title name="title0" on="ink" text="选择己方灵兽" y={295} />
    <Title name="title1" on="ink" text="选择友方灵兽" y={295} />
    <Cells grid w={1052} h={528} y={-8}>
      <CreatureRow use={CreaturSelectItem}>
        <Btn name="btnSelect" text="选择" {...ROW_ACTION} />
        <Btn name="btnApply" text="申请" tone="blue" {...ROW_ACTION} />
        <sprite name="imgApplied" src={art('img_lingshou_yishenqing')} x={x} y={y} />
        <sprite name="imgSelected" src={art('img_lingshou_yixuanze')} x={x} y={y} />
      </CreatureRow>
    </Cells>
    <Small name="hintLbl" text="申请须等待对方同意，之后再次进入育兽林即可繁育" y={-292} />
    <Empty text="暂时还没有灵兽哦" />
  </Popup>
)
