import { type Art, digits, light, painted, plate, veil } from '#art/looks.ts'
import { zhucheng } from '#art/zhucheng.ts'

export default {
  'ui/main': {
    // the curtain before a fight, and the cover that its scenes tint
    black: veil({ opacity: 100, color: '#000000' }),
    white: veil({ opacity: 100, color: '#ffffff' }),
    // the combat power, and what it has risen by
    dk_zhanli_zhanli: plate({ w: 480, h: 76, opacity: 80 }),
    ...digits('wz_zhanli_', { w: 26, h: 36 }),
    ...digits('wz_zhanli_zengjia', { w: 20, h: 28, color: '#5fae48' }, { 10: '+' }),
  },
  'ui/game': { dk_zhandou_zhandoukaishi: plate({ w: 320, h: 80, color: '#5a1f18' }) },
  others: { zhucheng_gong: painted('city', { w: 1800, h: 772 }) },
  effect: { ZhuCheng: zhucheng, zhanli: light('burst', { core: '', size: 0.9 }) },
} satisfies Art
