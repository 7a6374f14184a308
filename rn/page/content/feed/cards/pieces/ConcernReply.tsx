/*
 * Quotes an answer inside a card: a title in the corner, the likes if there are any, an avatar and
 * at most two lines of text. The whole quote is one tap area, which opens the target if the data
 * has one. The caller passes its content width, from which the inner row takes its own.
 */
import { makeParts } from '@/components/parts/makeParts'
import { part } from '@/components/parts/Part'
import { DrefLegacyText } from '@/components/richText/DrefLegacyText'
import { TapBox } from '@/components/touch/TapBox'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { formatNumber } from '@/core/util/counts'
import { ConcernReplyParts } from '@/page/content/feed/cards/pieces/ConcernReplyParts'
import type { PostBlock } from '@/page/record/feed/PostBlock'

interface Props {
  data?: PostBlock['concern_reply']
  /** The width of the card's content. */
  cardWidth: number
}

const {
  ConcernReplyCard,
  ConcernReplyBorder,
  ConcernReplyTitleWrap,
  ConcernReplyTitleContainer,
  ConcernReplyTitleText,
  ConcernReplyLikeCnt,
  ConcernReplyContentWrapper,
  ConcernReplyContentImage,
} = ConcernReplyParts

/**
 * Shrinks within the row, so that a long text wraps beside the avatar and does not push past the
 * wrapper's width.
 */
const { Words } = makeParts(tokens => ({
  Words: part(DrefLegacyText, { flexShrink: 1, fontSize: 13, lineHeight: 20, color: tokens['common-primary'] }),
}))

/** What somebody whom the member follows has answered to a post. */
export function ConcernReply({ data, cardWidth }: Props) {
  const context = usePageContext()
  // Missing data becomes an empty object and ends at the check for text below. The defaults
  // replace undefined only, not null.
  const { title = '关注的人回复', avatar, text, like_cnt = 0, target } = data ?? {}
  if (!text) return null
  return (
    <TapBox activeOpacity={0.8} onPress={target ? () => openSchemaThrottle(context, target) : undefined}>
      <ConcernReplyCard>
        <ConcernReplyTitleWrap>
          <ConcernReplyTitleContainer>
            <ConcernReplyTitleText>{title}</ConcernReplyTitleText>
          </ConcernReplyTitleContainer>
        </ConcernReplyTitleWrap>
        {like_cnt > 0 ? <ConcernReplyLikeCnt>{`${formatNumber(like_cnt)}赞`}</ConcernReplyLikeCnt> : null}
        <ConcernReplyContentWrapper cardWidth={cardWidth}>
          {avatar ? <ConcernReplyContentImage source={{ uri: avatar }} /> : null}
          <Words text={text} numberOfLines={2} />
        </ConcernReplyContentWrapper>
        <ConcernReplyBorder pointerEvents="none" />
      </ConcernReplyCard>
    </TapBox>
  )
}
