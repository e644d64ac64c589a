/*
 * Opens the refining window at chosen star levels to check the bonus preview, the cost and the
 * hero's star limit.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { openFor, pretend, smith } from '#src/dev/artifacts.ts'
import type { Sample } from '#src/dev/sample.ts'

const at = (starLv: number) => () => {
  // The pretended record must be set before the window opens and reads it.
  pretend({ starLv })
  openFor(UIEnums.YIBAOJINGCU, 'YIBAOJINGCU')
}

/**
 * The preview shows the next star: 15% a star gives +45% at two stars and +60% at three. In the
 * line sample, the stars given replace those of smith as a whole.
 */
export default [
  {
    name: 'skill',
    player: smith,
    open: at(2),
    reads: { 'next/preview/atts/att1': '+45%', 'next/cost/num1': '/2', 'next/cost/num': '3万' },
  },
  {
    name: 'line',
    player: { ...smith, stars: { 1001: 5 }, items: { 15001: 1 } },
    open: at(3),
    reads: {
      'next/preview/atts/att1': '+60%',
      'next/cost/have': '1',
      'next/cost/num': '4万',
      'next/limit': '后羿7星后可精粹',
    },
  },
  { name: 'full', player: smith, open: at(6), reads: { next: '' } },
] satisfies Sample[]
