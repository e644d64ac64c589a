/*
 * Lays out the applicants for one creature, a row each with refuse and agree buttons, and a text
 * for an empty list.
 */
import { Avatar, Btn, Cells, NameTag, Popup, Row } from '#kit'
import { CreaturApplyRecordLook } from '#modules/creatur/breeding/CreaturApplyRecordLook.ts'
import { CreaturApplyRecordLookItem } from '#modules/creatur/breeding/CreaturApplyRecordLookItem.ts'
import { Empty } from '#modules/creatur/pieces.tsx'

/**
 * At this width, centres 128 apart leave a gap of 12 between the two buttons.
 */
const BUTTON = { w: 116, h: 52 }

export default (
  <Popup use={CreaturApplyRecordLook} title="繁育申请" w={780} h={540}>
    <Cells w={732} h={456} y={-24}>
      <Row w={730} h={110} use={CreaturApplyRecordLookItem}>
        <Avatar x={-304} />
        <NameTag ax={0} x={-236} />
        <Btn name="btnRefuse" text="拒绝" tone="zi" x={164} {...BUTTON} />
        <Btn name="btnAgree" text="同意" x={292} {...BUTTON} />
      </Row>
    </Cells>
    <Empty text="暂无申请记录" />
  </Popup>
)
