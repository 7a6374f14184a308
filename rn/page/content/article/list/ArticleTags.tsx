/*
 * Draws a line of links after an optional lead word. A tap opens the tag's address and then sends
 * its click pings, while `ShowPingView` around each name takes the pings for showing it.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { ShowPingView } from '@/core/exposure/ShowPingView'
import { openSchema } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { logSchema } from '@/core/tracking/pingUrls'
import { useTapOnce } from '@/core/util/useTapOnce'
import type { ArticleTag } from '@/page/content/article/list/HeadlineFeedItem'

interface Props {
  lead?: string
  /**
   * Names serve as React keys, so they must differ within one row.
   */
  tags?: readonly Partial<ArticleTag>[]
}

const { Row, Lead, Name } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8, marginTop: 10 }),
  Lead: text({ fontSize: 12, lineHeight: 20, color: tokens['common-secondary'] }),
  Name: text({ fontSize: 12, lineHeight: 20, color: tokens['common-link'] }),
}))

/** Where to read on, once an article was opened. */
export function ArticleTags({ lead, tags = [] }: Props) {
  const { react_id } = usePageContext()
  // The tag comes as an argument so that one handler serves the whole row. Calling the hook for
  // each tag would change the number of hooks with the number of tags, which React forbids.
  const onCompanyTagClicked = useTapOnce(({ target, click_pings }: Partial<ArticleTag>) => {
    openSchema(react_id, target)
    logSchema(react_id, click_pings)
  })
  // Must follow the hooks above. With no tags the lead word is left out too.
  if (tags.length === 0) return null
  return (
    <Row>
      {lead ? <Lead>{lead}</Lead> : null}
      {tags.map(tag => (
        <ShowPingView key={tag.name} show_pings={tag.show_pings}>
          <Name accessibilityRole="link" onPress={() => onCompanyTagClicked(tag)}>
            {tag.name}
          </Name>
        </ShowPingView>
      ))}
    </Row>
  )
}
