import { GameEnum } from '#enums/GameEnum.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { defineFeature, ensure, ids } from '#server/kit.ts'

export default defineFeature({
  messages: {
    12101({ info }, ask) {
      const monsters = DBMgr.PaintingMap[GameEnum.huiJuanEnum.monsterMagazine] ?? []
      for (const id of ids(ask.idList)) {
        ensure(
          monsters.some(picture => picture.paintId === id),
          '没有这幅画卷',
        )
        if (!info.paintingActivaList.includes(id)) info.paintingActivaList.push(id)
      }
      return {}
    },
  },
})
