import type { Sample } from '#src/dev/sample.ts'
import { tapping } from '#src/dev/tapping.ts'

const player = { grown: true }
const openPicker = ['anniu/btn3', 'hunyan/empty/btn_mh_ronghe']

export default [
  { name: 'new' },
  { name: 'new, nurture', after: tapping('anniu/btn2') },
  { name: 'details', player },
  { name: 'nurture', player, after: tapping('anniu/btn2', 'beijing/mg3/bg') },
  { name: 'highest', player, after: tapping('anniu/btn2') },
  { name: 'empty vessel', player, after: tapping('anniu/btn3') },
  { name: 'embedded', player, after: tapping(...openPicker, 'hunyan/left/scrollView/view/content/MinghunItem/btn') },
] satisfies Sample[]
