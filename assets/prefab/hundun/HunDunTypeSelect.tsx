/*
 * Lays out five regions side by side, with a line of advice below.
 */
import { FILL, Plate, Text, TitleBar } from '#kit'
import { HunDunTypeSelect } from '#modules/HunDun/HunDunTypeSelect.ts'

/**
 * Types 1 to 5 stand at x -448, -224, 0, 224 and 448; the type is also in the node name and
 * picture.
 */
export default (
  <node widget={FILL} use={HunDunTypeSelect}>
    <sprite src="imgs/hdmk_mijing1" />
    <node name="regions" y={-20}>
      {[1, 2, 3, 4, 5].map(type => (
        <sprite name={`region${type}`} src={`ui/HunDun#img_hdmk_zhongzu${type}`} x={224 * (type - 3)} />
      ))}
    </node>
    <node name="mask" w={2000} h={720} />
    <Plate w={420} h={36} y={-334} />
    <Text on="ink" text="选择一族，挑战今日镇守的首领" y={-334} />
    <TitleBar text="混沌秘境" />
  </node>
)
