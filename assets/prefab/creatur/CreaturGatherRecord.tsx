/*
 * Lays out the gathering record popup: a scrolling list whose rows show an avatar, a rich text
 * line and a time, with a message for an empty list. CreaturGatherRecord owns the popup, and
 * CreaturGatherRecordItem fills a row.
 */
import { Avatar, Cells, Popup, Rich, Row, Small } from '#kit'
import { CreaturGatherRecord } from '#modules/creatur/gathering/CreaturGatherRecord.ts'
import { CreaturGatherRecordItem } from '#modules/creatur/gathering/CreaturGatherRecordItem.ts'
import { Empty } from '#modules/creatur/pieces.tsx'

export default (
  <Popup use={CreaturGatherRecord} title="采集记录" w={800} h={600} close="public_btn_close">
    <Cells w={752} h={516} y={-24} gap={6}>
      <Row w={750} h={96} use={CreaturGatherRecordItem}>
        <Avatar x={-320} scale={0.85} />
        <Rich name="text" w={500} x={-10} align="left" />
        <Small name="timeLbl" ax={1} x={354} />
      </Row>
    </Cells>
    <Empty text="暂时还没有记录哦" />
  </Popup>
)
