/*
 * Lays out the popup of the first five achievers, a fixed row for each place.
 */
import { text } from '#art/style.ts'
import { Avatar, NameTag, Popup, Row, Small, Text } from '#kit'
import { RankTopFive } from '#modules/rank/RankTopFive.ts'

/**
 * Sets both the wording and the number of rows. They are named item0 to item4 and step down by 96
 * from y 174 to -210, leaving 8 between rows 88 high.
 */
const PLACES = ['一', '二', '三', '四', '五']

export default (
  <Popup title="最先达成" w={640} h={560} use={RankTopFive}>
    {PLACES.map((place, index) => (
      <Row name={`item${index}`} w={600} h={88} y={174 - 96 * index}>
        <Text text={`第${place}位`} bold color={text.titleOnPaper} x={-250} />
        <Small name="nobody" text="虚位以待" ax={0} x={-150} />
        <node name="hasBody">
          <Avatar x={-160} scale={0.7} />
          <NameTag ax={0} x={-112} maxWidth={210} />
          <Small name="time" ax={1} x={286} />
        </node>
      </Row>
    ))}
  </Popup>
)
