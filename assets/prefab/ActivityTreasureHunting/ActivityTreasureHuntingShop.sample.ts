import type { Sample } from '#src/dev/sample.ts'

const board = { layerId: 3, circleId: 1, openIdList: [], totalRunNum: 30 }

export default [
  {
    name: 'third layer',
    event: 'ACTICITYTREASUREHUNTINGSHOP',
    payload: board,
    player: { grown: true },
    reads: {
      'scrollview/view/content/0/lb_2': '今日限购：0/3',
      'scrollview/view/content/0/pulic_btn_yellow/price/lab_price': '20',
      'scrollview/view/content/1/lb_2': '今日限购：0/5',
      'scrollview/view/content/1/content/ItemView/num': '20',
      'scrollview/view/content/2/pulic_btn_yellow/price/lab_price': '40',
      'scrollview/view/content/4/lb_2': '终身限购：0/10',
      'scrollview/view/content/4/discount/lb_1': '8折',
      'scrollview/view/content/4/pulic_btn_yellow/price/lab_price': '150',
    },
  },
] satisfies Sample[]
