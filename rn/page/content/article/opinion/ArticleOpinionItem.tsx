import { ContactAvatar } from '@/components/avatar/ContactAvatar'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { KeltoNative } from '@/core/host/KeltoNative'
import { open_contact_detail } from '@/core/navigation/openers/open_contact_detail'
import { isSameId } from '@/core/util/isSameId'
import type { ArticleOpinion } from '@/page/content/article/ArticleFeed'

interface Props {
  data: ArticleOpinion
  /** Closes the sheet that the row stands in. */
  hideModal: () => void
}

/** An account of the network itself. */
const withoutProfile = 82
/** By then the sheet is gone. */
const sheetTime = 700

const { Row, Face, Box, Name, Words } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', gap: 10, paddingHorizontal: 16, paddingVertical: 8 }),
  Face: touchable({}),
  Box: touchable({ flex: 1, gap: 4, padding: 12, borderRadius: 12, backgroundColor: tokens['tag-gray-bg'] }),
  Name: text({ fontSize: 13, color: tokens['common-secondary'] }),
  Words: text({ fontSize: 15, lineHeight: 22, color: tokens['common-primary'] }),
}))

/** What somebody has written about an article. It leads to the whole post. */
export function ArticleOpinionItem({ data: { id, main }, hideModal }: Props) {
  const { u: author, text: words } = main ?? {}
  if (!author) return null

  const openAuthor = () => {
    if (isSameId(author.id, withoutProfile)) return
    hideModal()
    setTimeout(() => open_contact_detail({ uid: author.id, from: 'headline' }), sheetTime)
  }
  return (
    <Row>
      <Face accessibilityLabel={`${author.name ?? ''}头像`} pressThrottle={sheetTime} onPress={openAuthor}>
        <ContactAvatar contact={author} avatar_size={36} />
      </Face>
      <Box pressThrottle={500} onPress={() => KeltoNative.open_feed_detail?.(String(id))}>
        <Name numberOfLines={1}>{author.name}</Name>
        <Words numberOfLines={6}>{words || '[图片]'}</Words>
      </Box>
    </Row>
  )
}
