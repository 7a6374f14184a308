/*
 * Puts the parts of the one-tap review card together with fixed data, so that their look can be
 * checked without a request. A tap on a word shows it as a toast and sends no review.
 */
import { Avatar } from '@/components/avatar/Avatar'
import { iconPictures } from '@/components/icon/iconPictures'
import { faces } from '@/components/sample/people'
import type { Samples } from '@/components/sample/Samples'
import { toast } from '@/core/message/toast'
import { ExpSubTitle, ExpTitle } from '@/page/profile/frame/ExpLogo'
import {
  AvatarWrap,
  CommentItem,
  CommentText,
  Container,
  NameAndCompanyWrap,
  NextIcon,
  QuickCommonWrap,
} from '@/page/profile/review/quickReviewParts'

/**
 * The words serve as React keys too, so they must differ from each other. The name's wrapper takes
 * the free width, which keeps the arrow at the right edge.
 */
const samples: Samples = {
  name: 'quickReviewParts',
  states: {
    快速点评: (
      <Container>
        <AvatarWrap>
          <Avatar uri={faces[0]} shape="round" />
          <NameAndCompanyWrap>
            <ExpTitle numberOfLines={1}>陈述白</ExpTitle>
            <ExpSubTitle numberOfLines={1}>鹿栈数据 · 架构师</ExpSubTitle>
          </NameAndCompanyWrap>
          <NextIcon source={iconPictures.right} tintColor="#AFB1BC" />
        </AvatarWrap>
        <QuickCommonWrap>
          {['靠谱', '有想法', '好相处'].map(words => (
            <CommentItem key={words} onPress={() => toast(words)}>
              <CommentText>{words}</CommentText>
            </CommentItem>
          ))}
        </QuickCommonWrap>
      </Container>
    ),
  },
}

export default samples
