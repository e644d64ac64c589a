/*
 * Builds the enhancement page: a sideways scroll of three cards, each a button with a picture, a
 * name, a line about it, a hidden lock and a red dot. The cards come from one table, and their
 * order there gives the node names item1 to item3 by which the lock texts are found.
 */
import { text } from '#art/style.ts'
import { PageTitle, RedDot, Text } from '#kit'
import { EnhanceMain } from '#modules/enhance/EnhanceMain.ts'

const SIZE = [300, 480] as const
/**
 * Scroll, view and content share this size. Cards stand 350 apart, at -350, 0 and 350, so three
 * span 1000 and fit; a fourth would reach 850, past the edge at 640, and need wider content.
 */
const LIST = { w: 1280, h: 540 }

const entries = [
  { picture: 'img_zhenfa_4', name: '阵法', about: '集齐英雄，结阵同修' },
  { picture: 'img_qianghua_tuteng', name: '种族图腾', about: '供奉图腾，泽被同族' },
  { picture: 'img_qianghua_weizhi', name: '敬请期待', about: '云深不知处' },
]

export default (
  <node use={EnhanceMain}>
    <sprite src="imgs/qianghua" blocks />
    <node name="scrollView" {...LIST} y={-16} scroll={{ horizontal: true, vertical: false }}>
      <node name="view" {...LIST} mask>
        <node name="content" {...LIST}>
          {entries.map(({ picture, name, about }, index) => (
            <node name={`item${index + 1}`} x={350 * (index - 1)} w={SIZE[0]} h={SIZE[1]} button={{ zoom: 0.97 }}>
              <sprite src="ui/heroFormation#dk_zhenfa_juanzhou" w={SIZE[0]} h={SIZE[1]} />
              <sprite src={`ui/heroFormation#${picture}`} w={250} h={250} y={62} />
              <label text={name} size={36} bold color={text.titleOnInk} y={-126} />
              <Text on="ink" text={about} color={text.softOnInk} y={-172} />
              <sprite name="lock" src="ui/public#dk_common_iconmh" mode="sliced" w={276} h={276} y={62} active={false}>
                <sprite src="ui/public#img_common_suo" scale={2} y={24} />
                <Text on="ink" name="lab" w={250} h={56} fit="shrink" y={-46} />
              </sprite>
              <RedDot of={SIZE} />
            </node>
          ))}
        </node>
      </node>
    </node>
    <PageTitle text="强化" />
  </node>
)
