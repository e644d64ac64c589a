/*
 * Lays out the preview of one ship: picture and name above, a strip of rewards in the middle, and
 * the travel time as a caption and value that meet near the centre.
 */
import { sizes } from '#art/style.ts'
import { Heading, Popup, RewardStrip, Small, Text } from '#kit'
import { EscortShipPreview } from '#modules/escort/EscortShipPreview.ts'

export default (
  <Popup use={EscortShipPreview} title="云舟" w={560} h={470} close="public_btn_close">
    <sprite name="ship" y={108} />
    <Text name="nameLbl" size={sizes.large} bold y={24} />
    <Heading text="奖励预览" w={480} y={-24} />
    <RewardStrip w={480} y={-96} />
    <Small text="护送所需时间:" ax={1} x={4} y={-178} />
    <Text name="timeLbl" bold ax={0} x={12} y={-178} />
  </Popup>
)
