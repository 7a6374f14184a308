/*
 * Draws boxes for what a post refers to: a quoted post, a news item and a file name. The three are
 * tested independently, so several can appear, or none. The quoted post opens its detail page and
 * hands over the record already at hand, the news opens its target if it has one, and the file has
 * no press handler.
 */
import { Image } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { TapBox } from '@/components/touch/TapBox'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { openGossipDetailV2 } from '@/page/content/gossip/open/openGossipDetail'
import type { Gossip } from '@/page/record/gossip/Gossip'
import fileIcon from '@/resource/gossip/file.png'

const { Box, Lines, Head, Excerpt } = makeParts(tokens => ({
  Box: part(TapBox, {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginTop: 10,
    padding: 12,
    borderRadius: 8,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  Lines: view({ flex: 1, gap: 2 }),
  Head: text({ fontSize: 14, lineHeight: 20, fontWeight: '500', color: tokens['common-primary'] }),
  Excerpt: text({ fontSize: 13, lineHeight: 19, color: tokens['common-secondary'] }),
}))

/** Of a quoted post; one in which nothing is left was deleted. */
function excerptOf({ title, text, vote, video, pics }: Gossip) {
  // Blank text trims to nothing and falls through to the poll's subject. A post without words but
  // with both a video and pictures gives '[视频]', since the video is tested first.
  const words = text?.trim() || vote?.subject
  if (words) return words
  if (video) return '[视频]'
  if (pics?.length) return '[图片]'
  // A title alone needs no excerpt, because the headline shows it. Only a post without title,
  // words, video and pictures is reported as deleted.
  return title ? undefined : '该帖子已被删除'
}

/** What a post is about: another post, a piece of news, a file. */
export function GossipQuote({ gossip: { shared_gossip: quoted, news_gossip: news, file } }: { gossip: Gossip }) {
  const context = usePageContext()
  const { tokens } = useTheme()
  // Undefined both without a quoted post and for one that has only a title; the second case draws
  // the headline alone.
  const excerpt = quoted && excerptOf(quoted)
  return (
    <>
      {quoted ? (
        <Box
          accessibilityRole="link"
          onPress={() => openGossipDetailV2({ context, gid: quoted.id, egid: quoted.egid, data: quoted })}
        >
          <Lines>
            <Head numberOfLines={1}>{quoted.title || quoted.author_info?.name || '匿名用户'}</Head>
            {excerpt ? <Excerpt numberOfLines={2}>{excerpt}</Excerpt> : null}
          </Lines>
        </Box>
      ) : null}
      {news?.title ? (
        <Box
          accessibilityRole="link"
          onPress={news.target ? () => openSchemaThrottle(context, news.target) : undefined}
        >
          <IconPicture kind="link" size={18} color={tokens['common-tertiary']} />
          <Lines>
            <Head numberOfLines={2}>{news.title}</Head>
          </Lines>
        </Box>
      ) : null}
      {file ? (
        <Box>
          <Image source={fileIcon} style={{ width: 18, height: 18 }} />
          <Lines>
            <Head numberOfLines={1}>{file}</Head>
          </Lines>
        </Box>
      ) : null}
    </>
  )
}
