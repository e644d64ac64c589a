import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { choosePassHero, openPass, passPlayer } from '#src/dev/heroPass.ts'
import type { Sample, Wait } from '#src/dev/sample.ts'

async function open(wait: Wait) {
  await choosePassHero(wait)
  await openPass(wait)
  UIMgr.show(UIEnums.HEROWARORDERVIPBUY)
  await wait(1.5)
}

export default [
  { name: 'vouchers', player: passPlayer(1260), open },
  { name: 'money', player: { ...passPlayer(), items: { 212: 0 } }, open },
] satisfies Sample[]
