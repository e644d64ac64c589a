/** Texts of the chaos secret area. */
export const secretTexts = {
  1369: { content: '周一' },
  1370: { content: '周二' },
  1371: { content: '周三' },
  1372: { content: '周四' },
  1373: { content: '周五' },
  1374: { content: '周六' },
  1375: { content: '周日' },
  1569: { content: '今日开启' },
  1570: {
    content:
      '1.每个区域有五族关卡，每族由两位首领按日轮流镇守。\n2.上一重达到两星后，开启下一重；三星通关的关卡可以速通。\n3.每日有3次免费挑战，用完后每次消耗1枚秘境钥，落败不计次数。\n4.击败首领后，有时会遇见满身宝物的貔貅。',
  },
  1572: { content: '前一重达到两星后开启' },
  1573: { content: '奖励加成：' },
  1574: { content: '已选词缀：{0}' },
  1589: { content: '最多选择三条词缀' },
  1590: { content: '三星通关！下一重已经开启' },
  1595: { content: '{0}族图鉴' },
}
