/*
 * Draws the row that heads a post: a 40-point avatar, the name and a smaller line below it, all
 * from one header record. What a press does is left to the caller. Time and description are joined
 * by a dot just when both are there, as empty ones are filtered out first.
 */
import { HeaderAvatar } from '@/components/avatar/HeaderAvatar'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import type { PostHeader } from '@/page/content/feed/model/PostBlock'

interface Props {
  header: PostHeader
  onPress: () => void
}

/**
 * Lines takes the width that the avatar leaves, so a long name is cut at the end of its one line.
 */
const { Row, Lines, Name, Note } = makeParts(tokens => ({
  Row: touchable({ flexDirection: 'row', alignItems: 'center', gap: 10 }),
  Lines: view({ flex: 1, gap: 2 }),
  Name: text({ fontSize: 15, lineHeight: 21, fontWeight: '600', color: tokens['common-primary'] }),
  Note: text({ fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
}))

/** Who wrote the post, and when. */
export const PostAuthor = ({ header, onPress }: Props) => (
  <Row onPress={onPress}>
    <HeaderAvatar data={header.avatar_card} mem_info={header.mem_info} avatarWidth={40} />
    <Lines>
      <Name numberOfLines={1}>{header.title}</Name>
      <Note numberOfLines={1}>{[header.time_subtitle, header.desc].filter(Boolean).join(' · ')}</Note>
    </Lines>
  </Row>
)
