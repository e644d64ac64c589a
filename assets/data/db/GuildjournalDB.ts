import type { Rows } from '#model/db.ts'

/** A kind of event in a guild's log. */
export interface GuildjournalRow {
  id: number
  /** Its first placeholder is the acting player. */
  text: string
}

const kind = (id: number, text: string): GuildjournalRow => ({ id, text })

export const rows: Rows<GuildjournalRow> = {
  1: kind(1, '{0}创立了仙盟'),
  2: kind(2, '{0}加入了仙盟'),
  3: kind(3, '{0}将{1}请出了仙盟'),
  4: kind(4, '{0}的职位由{1}变为{2}'),
  5: kind(5, '{0}离开了仙盟'),
  6: kind(6, '{0}将仙盟更名为「{1}」'),
  7: kind(7, '{0}换上了新的盟旗'),
  8: kind(8, '{0}修改了仙盟公告'),
  9: kind(9, '{0}研习成了一门仙盟技艺'),
  10: kind(10, '{0}开启了仙盟首领'),
}
