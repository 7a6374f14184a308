/*
 * Wires an anonymous post into ShotShare, which is given three things to call: askLink for the
 * address behind the code, codeSize for its side, and draw for the picture. The Shot that comes
 * with a request decides whether the post itself or a comment under it is drawn. A post that a
 * company has answered to is refused in askLink, before any link is fetched.
 */
import type { Ref } from 'react'
import { toast } from '@/core/message/toast'
import { Channels } from '@/core/share/ShareConfig'
import { gossipShotAsked } from '@/page/content/gossip/actions/gossipEvents'
import { gossipShareLink } from '@/page/content/gossip/actions/gossipShareInfo'
import { fetchShareTexts } from '@/page/content/gossip/api/gossipRequests'
import { CommentSourceCard } from '@/page/post/share/CommentSourceCard'
import { PostSnapshot } from '@/page/post/share/PostSnapshot'
import { type Shot, ShotShare, type ShotShareHandle } from '@/page/post/share/ShotShare'
import type { Gossip } from '@/page/record/gossip/Gossip'

interface Props {
  ref?: Ref<ShotShareHandle>
  gossip: Gossip
}

const share_channel = Channels.ShareImg

/** Without a link the code leads to the network itself: the picture needs none. */
async function askShortLink({ id: gid, egid }: Gossip, fr?: string) {
  // A failed request counts like an answer without a url. Both end in an empty string, so sharing
  // goes on without a link.
  const { url } = await fetchShareTexts({ share_channel, gid, egid, fr }).catch(() => ({ url: undefined }))
  return url ? gossipShareLink(url, { gid, egid, share_channel }) : ''
}

/** What a post is about besides its words. */
function quotedIn({ shared_gossip: other, news_gossip: news, vote }: Gossip) {
  // The first of these that is not empty wins. A shared post whose text is nothing but spaces
  // trims to an empty string and gives way to the news title, then to the poll.
  const poll = vote?.subject && `投票：${vote.subject}`
  return other?.title || other?.text?.trim() || news?.title || poll
}

/** Shares an anonymous post, or a comment under it, as a picture. Its page places it, and asks for it by an event. */
export function GossipShareImage({ ref, gossip }: Props) {
  const {
    author_info = {},
    circle_info,
    circle_source_text,
    title,
    text,
    pics,
    video,
    vote,
    is_job_qa,
    cmts,
    likes,
  } = gossip

  // The two results without a link differ: an empty string still gives a picture, with a code of
  // 80, while undefined after the toast means that nothing is shared.
  const askLink = async ({ fr }: Shot) => {
    if (!gossip.is_company_clar) return askShortLink(gossip, fr)
    toast('岗谈已被实名声明，暂时无法分享')
  }
  // Under a job question the comment answers the title, so the title is quoted there. The card of
  // the post shows title and text both.
  const draw = ({ type, cmt }: Shot) =>
    type === 'card' ? (
      <PostSnapshot
        card={{
          header: { title: author_info.name, icon: author_info.avatar, desc: circle_info?.title },
          title,
          text,
          imgs: pics,
          video,
          quote_card: { text: quotedIn(gossip) },
        }}
        cmtCnt={cmts}
        likeCnt={likes}
      />
    ) : (
      <CommentSourceCard
        text={is_job_qa ? title : text}
        circle_info={circle_info}
        pic={pics}
        vote_title={vote?.subject ?? ''}
        cmt={cmt}
        circle_source_text={circle_source_text}
      />
    )
  return (
    <ShotShare
      ref={ref}
      content={gossip}
      content_type={2}
      asked={gossipShotAsked}
      askLink={askLink}
      codeSize={link => (link ? 55 : 80)}
      draw={draw}
    />
  )
}
