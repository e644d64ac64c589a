/*
 * Puts the summon module's PoolList in a popup, with an icon and a bold label as its heading and a
 * 90 by 90 node as its cell.
 */
import { Popup, Text } from '#kit'
import { NewHeroActyPoolDetails } from '#modules/NewHeroActy/NewHeroActyPoolDetails.ts'
import { PoolList } from '#modules/summon/pieces.tsx'

export default (
  <Popup use={NewHeroActyPoolDetails} title="卡池详情" w={1090} h={620}>
    <PoolList heading={[<sprite name="icon" />, <Text name="lb" bold />]}>
      <node name="cell" w={90} h={90} />
    </PoolList>
  </Popup>
)
