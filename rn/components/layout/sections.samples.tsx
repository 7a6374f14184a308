/*
 * Exports sample entries for the titled boxes and sections, the lists and the inset cards of this
 * folder. Each entry maps the name of a state to an element that `onStage` has prepared, so adding
 * a state means adding a key. The parts made at the top give the samples their ground and their
 * filler text.
 */
import { CardPanel } from '@/components/layout/CardPanel'
import { InsetCard } from '@/components/layout/InsetCard'
import { List } from '@/components/layout/List'
import { TitledBox } from '@/components/layout/TitledBox'
import { TitleSection } from '@/components/layout/TitleSection'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { onStage } from '@/components/sample/onStage'
import type { Samples } from '@/components/sample/Samples'
import { LabelTag } from '@/components/tag/LabelTag'

/**
 * The colours are read from the tokens handed in, so none is fixed here. `Plain` goes where the
 * component around it brings its own spacing, `Padded` where the text must bring 12 itself.
 */
const { Ground, Plain, Padded } = makeParts(tokens => ({
  Ground: view({ padding: 12, backgroundColor: tokens['bg-page'] }),
  Plain: text({ fontSize: 14, lineHeight: 22, color: tokens['common-primary'] }),
  Padded: text({ padding: 12, fontSize: 14, lineHeight: 22, color: tokens['common-primary'] }),
}))

/**
 * Does nothing: it only lets the samples show how a row or a subtitle looks when it is given a
 * handler. The last `List.Item` gets none, for comparison.
 */
const onPress = () => {}

/**
 * `InsetCard` stands on a `Ground` without horizontal padding, as the 12 its text speaks of would
 * otherwise be added to the ground's own 12.
 */
const samples: Samples[] = [
  {
    name: 'TitledBox',
    states: {
      平常: onStage(
        <Ground>
          <TitledBox title="工作内容">
            <Plain>负责搜索与推荐的产品规划，和算法、设计一起把想法做成人们每天用的东西。</Plain>
          </TitledBox>
        </Ground>,
      ),
    },
  },
  {
    name: 'TitleSection',
    states: {
      平常: onStage(
        <TitleSection title="可能认识的人" subtitle="全部 128 人" onSubtitleClick={onPress}>
          <Padded>下面是这一段的内容。</Padded>
        </TitleSection>,
      ),
      只有标题: onStage(<TitleSection title="这个标题很长，右边没有别的，放不下的字就在末尾断开了不再继续" />),
    },
  },
  {
    name: 'List',
    alsoCalled: ['Item', 'listStyle', 'itemStyle', 'CardPanel'],
    states: {
      求职意向: onStage(
        <Ground>
          <List renderHeader="求职意向">
            <CardPanel>
              <List.Item
                renderTitle="期望城市(2/3)"
                renderOperation="添加"
                renderDescription={<LabelTag label="杭州" />}
                hasSplitLine
                onPress={onPress}
              />
              <List.Item
                renderTitle="期望薪资"
                renderOperation="20K-30K"
                message="比同行高出不少，可能会错过机会"
                onPress={onPress}
              />
              <List.Item renderTitle="到岗时间" renderOperation="一个月内" footer="只有你投递的公司能看到" />
            </CardPanel>
          </List>
        </Ground>,
      ),
    },
  },
  {
    name: 'InsetCard',
    alsoCalled: ['OuterCard', 'InnerCard'],
    states: {
      平常: onStage(
        <Ground style={{ paddingHorizontal: 0 }}>
          <InsetCard>
            <Padded>离屏幕两边各 12。</Padded>
          </InsetCard>
        </Ground>,
      ),
    },
  },
]
export default samples
