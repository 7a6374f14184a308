import { uploadImage } from '@/components/image/uploadImage'
import { toJson } from '@/core/host/Json'
import type { PageContextValue } from '@/core/page/PageContext'
import { type PublishedGossip, publishGossip } from '@/page/content/gossip/publishGossip'
import type { GossipId } from '@/page/record/gossip/GossipId'

export interface ScoreCover {
  uri: string
  width: number
  height: number
}

interface ScoreContent {
  context?: Pick<PageContextValue, 'auth_info' | 'react_id'>
  title?: string
  cover?: ScoreCover
  description?: string
  webcid?: GossipId
  /** A theme, or what is scored under one. */
  type?: 'subject' | 'object'
  /** The theme of an object. */
  subjectId?: GossipId
  fr?: string
}

const labels = { subject: '16704,0,61459', object: '16704,0,61460' }

/** Publishes a theme to score under, or a post to score. Answers nothing, and sends nothing, where something is missing. */
export async function publishScoreContent(content: ScoreContent): Promise<PublishedGossip | undefined> {
  const { context, title, cover, description = '', webcid, type, subjectId, fr = '' } = content
  if (!context || !title || !cover || !webcid || !type || (type === 'object' && !subjectId)) return

  // It goes out under the nickname: a watermark would say whose phone it comes from.
  const { pic_id } = await uploadImage(cover.uri, { o: 1, wm: 0 })
  if (!pic_id) throw new Error('出现错误，请重新尝试')
  const published = await publishGossip(
    description,
    webcid,
    {
      labels: labels[type],
      imgs: toJson([[pic_id, cover.width, cover.height, Number(context.auth_info.u), 0, 1]]),
      extra_infomation: {
        react_id: context.react_id,
        fr,
        ...(type === 'object' && { scoring_subject_gid: subjectId }),
      },
    },
    title,
  )
  return withOwnCover(published, cover.uri)
}

/** The server's copy takes a while to be there. */
function withOwnCover({ gossip, ...published }: PublishedGossip, local_url: string): PublishedGossip {
  const [first, ...others] = gossip?.pics ?? []
  return { ...published, gossip: first ? { ...gossip, pics: [{ ...first, local_url }, ...others] } : gossip }
}
