/*
 * Draws one row below the text. For an article it says how many shared it and from which source,
 * with the number of reads at the right; any other feed gets the number of reads alone. A press on
 * the source opens the web page at the feed's hash and then reports the click, with who
 * recommended it read from the route.
 */
import { memo } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { readRoute } from '@/core/config/routeFields'
import { openWebPage } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { text as words } from '@/core/record/values'
import { pingbackV2 } from '@/core/tracking/ping'
import { formatNumber } from '@/core/util/counts'
import { useTapOnce } from '@/core/util/useTapOnce'
import { type ArticleFeed, isArticle } from '@/page/content/article/ArticleFeed'
import { articleReads } from '@/page/content/article/articleReads'

const route = record({ rec_uid: words, recomm_id: words, good_rec: words })

const { Line, Words, Source, Reads } = makeParts(tokens => ({
  Line: view({ flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 12 }),
  Words: text({ flex: 1, fontSize: 13, color: tokens['common-tertiary'] }),
  Source: text({ color: tokens['common-link'] }),
  Reads: text({ marginLeft: 'auto', fontSize: 13, color: tokens['common-tertiary'] }),
}))

/** Under the text: where it comes from, and how many have read it. That of an article is drawn once. */
export const ArticleSourceLine = memo(SourceLine, (_, { feed }) => isArticle(feed))

/**
 * A function declaration is hoisted, so memo above can already take it. For a column the
 * comparison gives false, so it is drawn again whenever its parent is.
 */
function SourceLine({ feed }: { feed: ArticleFeed }) {
  const context = usePageContext()
  // The two names default to empty text, so that joining them gives an empty source when both are
  // missing, and not "undefinedundefined".
  const { source_share, source_name = '', source_debug = '', title } = feed.main ?? {}
  const source = source_name + source_debug
  const openSource = useTapOnce(() => {
    openWebPage(feed.hash ?? '', title, false, '')
    const { rec_uid, recomm_id, good_rec } = readRoute(context.req, route)
    // An empty rec_uid gives way to recomm_id as well as a missing one, since || passes over both.
    const fields = { context, feed_id: feed.id, rec_uid: rec_uid || recomm_id, good_rec }
    pingbackV2('headline_article_detail_source_click', fields)
  })
  const reads = articleReads(feed)
  if (!isArticle(feed)) return <Line>{reads > 0 ? <Reads>{`阅读 ${reads}`}</Reads> : null}</Line>

  // With a source_share of 12 and the source 某报 this reads "12人从 某报 分享到栖栖"; without a source,
  // "12人分享到栖栖"; with neither, the words are left out and the reads stand alone.
  return (
    <Line>
      {source_share || source ? (
        <Words numberOfLines={2}>
          {source_share ? `${source_share}人` : ''}
          {source ? '从' : ''}
          {source ? <Source accessibilityRole="link" onPress={openSource}>{` ${source} `}</Source> : null}
          分享到栖栖
        </Words>
      ) : null}
      {reads > 0 ? <Reads>{`阅读 ${formatNumber(reads)}`}</Reads> : null}
    </Line>
  )
}
