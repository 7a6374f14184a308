import { observer } from 'mobx-react-lite'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import type { DetailCommentStore } from '@/page/content/comment/store/DetailCommentStore'

interface Props {
  commentStore: Pick<DetailCommentStore, 'total' | 'commentList' | 'commentLoaderStatus'>
  scrollToLocation: () => void
}

const { Header, Title } = makeParts(tokens => ({
  Header: touchable({ paddingTop: 14, paddingBottom: 2, paddingHorizontal: 16, backgroundColor: tokens['bg-card'] }),
  Title: text({ fontSize: 15, fontWeight: '600', color: tokens['common-primary'] }),
}))

/** Heads the comments once there is something to head, and counts them. */
export const CommentSectionHeader = observer(function CommentSectionHeader({ commentStore, scrollToLocation }: Props) {
  const { total, commentList, commentLoaderStatus } = commentStore
  if (commentList.length === 0 && commentLoaderStatus !== 'success') return null
  return (
    <Header activeOpacity={1} onPress={scrollToLocation}>
      <Title accessibilityRole="header">{total > 0 ? `评论 ${total}` : '评论'}</Title>
    </Header>
  )
})

interface InSection extends Props {
  section: { key: string }
}

/** For callers who name it: of the sections below a post, only the comments have a header. */
export const renderSectionHeader = ({ section, ...list }: InSection) =>
  section.key === 'comment' ? <CommentSectionHeader {...list} /> : null
