import { type Art, choice, row, tag } from '#art/looks.ts'
import { indigo } from '#art/style.ts'

/** The calendar of daily sign-ins. */
export default {
  'ui/signLnDaily': {
    dk_qiandao_kuang01: row(),
    dk_qiandao_kuang03: row({ chosen: true }),
    dk_qiandao_xuanzhong: choice(),
    bq_qiandao_mingri: tag(indigo.base, { w: 92, h: 24 }),
  },
} satisfies Art
