import { type Art, each, knob, painted } from '#art/looks.ts'

const FACES = Array.from({ length: 42 }, (_, i) => `${i + 1}`)

export default {
  'ui/faces': {
    ...each(FACES, text => [`icon_bq${text}`, painted('face', { text })]),
    btn_bq_shangye: knob('left'),
    btn_bq_xiaye: knob('right'),
  },
} satisfies Art
