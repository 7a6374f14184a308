/*
 * Samples of the bare parts for empty pages, put together here by hand, so each one also shows how
 * its parts nest. The whole pages go through `onStage`, each with a number of its own, while the
 * two add buttons stand without it. The pictures are handed in here, as the image parts shown set
 * a size but no source.
 */
import { AddEmptyParts } from '@/components/empty/AddEmptyParts'
import { BottomButtonEmptyParts } from '@/components/empty/BottomButtonEmptyParts'
import { CardEmptyParts } from '@/components/empty/CardEmptyParts'
import { PageEmptyParts } from '@/components/empty/PageEmptyParts'
import { onStage } from '@/components/sample/onStage'
import type { Samples } from '@/components/sample/Samples'
import desk from '@/resource/kit/scene/desk.png'
import skyline from '@/resource/kit/scene/skyline.png'
import nothing from '@/resource/kit/state/nothing.png'

/**
 * The add button is faint, at an opacity of 0.3, until `active` lifts it to 1. That look does not
 * come from `disabled`: one sample is `active`, the other is `disabled` and not `active`, so a
 * caller has to keep the two in step. In the last sample the placeholder follows the content and
 * holds 73 and the bottom padding free, the room for a fixed button.
 */
const samples: Samples[] = [
  {
    name: 'AddEmptyParts',
    states: {
      平常: onStage(
        <AddEmptyParts.Wrapper>
          <AddEmptyParts.Main>
            <AddEmptyParts.EmptyIMG source={nothing} />
            <AddEmptyParts.EmptyText>还没有求职意向</AddEmptyParts.EmptyText>
          </AddEmptyParts.Main>
        </AddEmptyParts.Wrapper>,
        380,
      ),
      可以添加: (
        <AddEmptyParts.AddBtn active>
          <AddEmptyParts.AddText>添加</AddEmptyParts.AddText>
        </AddEmptyParts.AddBtn>
      ),
      不可添加: (
        <AddEmptyParts.AddBtn disabled>
          <AddEmptyParts.AddText>添加</AddEmptyParts.AddText>
        </AddEmptyParts.AddBtn>
      ),
    },
  },
  {
    name: 'PageEmptyParts',
    states: {
      平常: onStage(
        <PageEmptyParts.PageWrap>
          <PageEmptyParts.ContentWrapper>
            <PageEmptyParts.Empty>
              <PageEmptyParts.EmptyImg source={skyline} />
              <PageEmptyParts.EmptyText>暂无相关公司</PageEmptyParts.EmptyText>
            </PageEmptyParts.Empty>
          </PageEmptyParts.ContentWrapper>
        </PageEmptyParts.PageWrap>,
        360,
      ),
    },
  },
  {
    name: 'CardEmptyParts',
    states: {
      平常: onStage(
        <CardEmptyParts.PageView>
          <CardEmptyParts.CardView>
            <CardEmptyParts.EmptyText>一张卡片</CardEmptyParts.EmptyText>
          </CardEmptyParts.CardView>
          <CardEmptyParts.EmptyView>
            <CardEmptyParts.EmptyText>暂无更多记录</CardEmptyParts.EmptyText>
          </CardEmptyParts.EmptyView>
        </CardEmptyParts.PageView>,
        240,
      ),
    },
  },
  {
    name: 'BottomButtonEmptyParts',
    states: {
      平常: onStage(
        <BottomButtonEmptyParts.Container>
          <BottomButtonEmptyParts.EmptyView>
            <BottomButtonEmptyParts.EmptyImage source={desk} />
            <BottomButtonEmptyParts.EmptyText>还没有添加工作经历</BottomButtonEmptyParts.EmptyText>
          </BottomButtonEmptyParts.EmptyView>
          <BottomButtonEmptyParts.BtnPlaceholder />
        </BottomButtonEmptyParts.Container>,
        400,
      ),
    },
  },
]
export default samples
