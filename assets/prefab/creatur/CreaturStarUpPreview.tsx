/*
 * Lays out the popup that previews what the stars of a creature bring. CreaturStarUpPreviewItem
 * fills a row with the star, a tag for having reached it and a description.
 */
import { ink, sizes, text } from '#art/style.ts'
import { Cells, Popup, Row, Text } from '#kit'
import { CreaturStarUpPreview } from '#modules/creatur/altar/CreaturStarUpPreview.ts'
import { CreaturStarUpPreviewItem } from '#modules/creatur/altar/CreaturStarUpPreviewItem.ts'
import { Tag } from '#modules/creatur/pieces.tsx'

/**
 * Shared by two labels that lie on each other and differ in name and colour, so the tint can
 * change by showing one or the other. Showing both would print the text twice.
 */
const DESCRIPTION = { x: 56, w: 600, h: 84, size: 18, align: 'left', fit: 'shrink' } as const

export default (
  <Popup use={CreaturStarUpPreview} title="升星预览" w={800} h={620}>
    <Cells w={752} h={536} y={-24}>
      <Row w={750} h={100} use={CreaturStarUpPreviewItem}>
        <Text name="desc1" size={sizes.title} bold color={text.titleOnPaper} x={-314} y={14} />
        <Tag text="已达成" frame="bq_lingshou_dacheng" x={-314} y={-24} />
        <Text name="desc2" {...DESCRIPTION} color={text.good} />
        <Text name="copyDesc2" {...DESCRIPTION} color={ink.soft} />
      </Row>
    </Cells>
  </Popup>
)
