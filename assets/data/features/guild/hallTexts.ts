import type { LangRow } from '#db/langDB.ts'
import type { Rows } from '#model/db.ts'

/** Texts of the guild itself: finding one, its hall, its members, its skills. */
export const hallTexts = {
  1340: { content: '仙盟中还有其他成员，请先转让盟主之位' },
  1341: { content: '自由加入' },
  1342: { content: '需要审批' },
  1343: { content: '仙盟名字的长度不符合要求' },
  1346: { content: '你已加入仙盟' },
  1347: { content: '申请的仙盟已达上限' },
  1348: { content: '仙盟名字需为2到6个字' },
  1440: { content: '该仙盟人数已满' },
  1496: { content: '申请人数：' },
  1596: { content: '研习所需的道具不足' },
  1597: { content: '仙盟等级达到{0}级' },
  1603: { content: '研习成功' },
  1606: { content: '离线' },
  2032: { content: '暂未开放，敬请期待' },
  2167: {
    content:
      '成员领取仙盟任务的奖励时，仙盟获得同样多的经验与活跃。\n经验使仙盟升级；活跃汇入活跃池，可用于开启仙盟首领。',
  },
  2415: { content: '仙盟对决正在进行，现在离开将失去本次对决的奖励，确定离开吗？' },
  2422: {
    content:
      '1.完成仙盟任务，为仙盟积攒经验与活跃，并获得仙盟币。\n2.仙盟升级后，可容纳更多成员，并开启新的仙盟技艺。\n3.盟主可任命长老，长老可审批申请、请出成员。\n4.每周一按上周活跃与职位发放俸禄。\n5.离开仙盟后，需等待一段时间才能加入其他仙盟。',
  },
} satisfies Rows<LangRow>
