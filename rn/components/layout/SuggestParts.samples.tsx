/*
 * Shows two sets of layout parts that have no component of their own to show them: the suggestion
 * list and the space kept for a bottom bar. Each sample puts the parts together by hand, so it
 * also tells how they nest.
 */
import { BottomBarPageParts } from '@/components/layout/BottomBarPageParts'
import { SuggestParts } from '@/components/layout/SuggestParts'
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import { onStage } from '@/components/sample/onStage'
import type { Samples } from '@/components/sample/Samples'

/**
 * Container holds the list, SugWrapper takes the tap on one suggestion, and SugBox inside it gives
 * the text its side padding.
 */
const { Container, SuggestList, SugWrapper, SugBox, SugText } = SuggestParts
const { Wrap, BottomHeight } = BottomBarPageParts
const { Plain } = makeParts(tokens => ({
  Plain: text({ padding: 16, fontSize: 14, lineHeight: 22, color: tokens['common-secondary'] }),
}))

/**
 * Container is positioned absolutely at the bottom and adds no height to its parent, so that
 * sample hands onStage a height of 180. With keyboardSpace at 0, the list keeps just its fixed
 * bottom margin.
 */
const samples: Samples[] = [
  {
    name: 'SuggestParts',
    states: {
      三条建议: onStage(
        <Container>
          <SuggestList
            keyboardSpace={0}
            data={['产品经理', '产品总监', '产品运营']}
            renderItem={({ item }) => (
              <SugWrapper onPress={() => {}}>
                <SugBox>
                  <SugText>{item}</SugText>
                </SugBox>
              </SugWrapper>
            )}
          />
        </Container>,
        180,
      ),
    },
  },
  {
    name: 'BottomBarPageParts',
    states: {
      给底栏留的空: onStage(
        <Wrap>
          <Plain>页面的最后一行。</Plain>
          <BottomHeight />
        </Wrap>,
      ),
    },
  },
]
export default samples
