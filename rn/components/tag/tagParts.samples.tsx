/*
 * Shows how the bare parts of the two tag kits are put together, as neither kit is a finished
 * component. The pressable tags fill a wrapping row under a thin line, each with a picture and a
 * word; the plain tag sets its text over a separate ground.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import { people } from '@/components/sample/people'
import type { Samples } from '@/components/sample/Samples'
import { PlainTagParts } from '@/components/tag/PlainTagParts'
import { PressableTagParts } from '@/components/tag/PressableTagParts'

/**
 * Neither kit has a text part of its own, so both samples use this one.
 */
const { Label } = makeParts(tokens => ({
  Label: text({ fontSize: 13, lineHeight: 18, color: tokens['common-primary'] }),
}))
const { TagWrapper, TagContainer, TagIcon, LineView } = PressableTagParts
/**
 * The gaps belong to the tags and not to the row. A tag of 28 with 8 below it takes 36, so two
 * lines need 72: the row's limit of 70 cuts 2 off the empty gap and hides a third line.
 */
const apart = { marginRight: 8, marginBottom: 8 }
/**
 * The words are the React keys as well, so no two may be the same.
 */
const words = ['产品经理', '用户增长', 'B 端', '数据分析', '杭州', '远程', '从 0 到 1', '出海', '硬件', '内容社区']

const samples: Samples[] = [
  {
    name: 'PressableTagParts',
    alsoCalled: ['TagWrapper', 'TagContainer', 'TagIcon', 'LineView'],
    states: {
      最多两行: (
        <>
          <LineView />
          <TagWrapper>
            {words.map(word => (
              <TagContainer key={word} style={apart}>
                <TagIcon source={{ uri: people.elite.avatar }} />
                <Label>{word}</Label>
              </TagContainer>
            ))}
          </TagWrapper>
        </>
      ),
    },
  },
  {
    name: 'PlainTagParts',
    alsoCalled: ['TagContainer', 'TagBackground', 'TagTextWrapper'],
    inline: true,
    states: {
      平常: (
        <PlainTagParts.TagContainer>
          <PlainTagParts.TagBackground />
          <PlainTagParts.TagTextWrapper>
            <Label>用户增长</Label>
          </PlainTagParts.TagTextWrapper>
        </PlainTagParts.TagContainer>
      ),
    },
  },
]
export default samples
