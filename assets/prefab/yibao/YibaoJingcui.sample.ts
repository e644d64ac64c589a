import { UIEnums } from '#enums/UIEnums.ts'
import { openFor, pretend, smith } from '#src/dev/artifacts.ts'
import type { Sample } from '#src/dev/sample.ts'

const at = (starLv: number) => () => {
  pretend({ starLv })
  openFor(UIEnums.YIBAOJINGCU, 'YIBAOJINGCU')
}

export default [
  { name: 'skill', player: smith, open: at(2) },
  { name: 'line', player: { ...smith, stars: { 1001: 5 }, items: { 15001: 1 } }, open: at(3) },
  { name: 'full', player: smith, open: at(6) },
] satisfies Sample[]
