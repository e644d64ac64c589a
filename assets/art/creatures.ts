import { type Art, badge, byQuality, card } from '#art/looks.ts'
import { indigo, quality } from '#art/style.ts'

export default {
  'ui/public2': byQuality('dk_lingshou_kapai', [5, 4, 3, 2, 1, 7], grade => card(quality(grade).frame)),
  'ui/Creatur': {
    dk_lingshou_xiong: badge({ w: 28, sign: 'male', color: indigo.base }),
    icon_lingshou_ci: badge({ w: 28, sign: 'female', color: '#d0608a' }),
  },
} satisfies Art
