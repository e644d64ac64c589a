import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { Sample } from '#src/dev/sample.ts'

const open = () => UIMgr.show(UIEnums.GUIXU)
const after = (_: unknown, wait: (seconds?: number) => Promise<void>) => wait(2)

export default [
  { name: 'first', player: { checkpoint: 201, heroLevel: 8 }, open, after },
  { name: 'robots', player: { grown: true }, open, after },
  { name: 'next mountain', player: { checkpoint: 501, heroLevel: 40, storey: 1020 }, open, after },
  { name: 'cleared', player: { checkpoint: 610, heroLevel: 60, storey: 5020 }, open, after },
] satisfies Sample[]
