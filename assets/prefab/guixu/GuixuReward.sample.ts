/*
 * Samples that open the daily reward window for a new and a grown player, without expected texts.
 * The reply is stored in the model before the window is shown.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { GuixuModel } from '#modules/guixu/GuixuModel.ts'
import type { Sample } from '#src/dev/sample.ts'

const open = () =>
  Http.send(10701, {}, reply => {
    GuixuModel.instance.data = reply
    UIMgr.show(UIEnums.GUIXUREWARD)
  })

export default [
  { name: 'new', player: { checkpoint: 201 }, open },
  { name: 'grown', player: { grown: true }, open },
] satisfies Sample[]
