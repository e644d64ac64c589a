/*
 * Opens the tower choice for a new and a grown player, the latter meeting open towers with a floor
 * and a locked one with its weekdays.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { Sample } from '#src/dev/sample.ts'

const open = () => UIMgr.show(UIEnums.RACETOWERSELECTET)

export default [
  { name: 'new', player: { checkpoint: 405, heroLevel: 25 }, open },
  {
    name: 'grown',
    player: { grown: true },
    open,
    reads: { 'btn0/layer/lb': '第7层', 'btn1/lock/lb': '周一、六、日开启', 'btn3/layer/lb': '第6层', 'btn3/lock': '' },
  },
] satisfies Sample[]
