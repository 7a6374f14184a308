/*
 * Supplies the generic `ShotShare` with what is particular to a post: how to ask for its link, and
 * how to draw it or one of its comments. A `Shot` says which of the two is wanted, and both
 * functions read it. Requests come in through the reference or through `feedShotAsked`.
 */
import type { Ref } from 'react'
import { toast } from '@/core/message/toast'
import { Channels } from '@/core/share/ShareConfig'
import { feedShotAsked } from '@/page/post/actions/scriptEvents'
import { getShareData } from '@/page/post/actions/shareFeed'
import { cannotShare } from '@/page/post/actions/shareInfo'
import { CommentSourceCard } from '@/page/post/share/CommentSourceCard'
import { PostSnapshot } from '@/page/post/share/PostSnapshot'
import { quotedOf } from '@/page/post/share/quotedOf'
import { type Shot, ShotShare, type ShotShareHandle } from '@/page/post/share/ShotShare'
import type { FeedItem } from '@/page/record/feed/FeedItem'

interface Props {
  ref?: Ref<ShotShareHandle>
  feed: FeedItem
}

/** Shares a post, or a comment under it, as a picture. It opens by its reference, or when its page asks for it. */
export function FeedShotShare({ ref, feed }: Props) {
  const { id, style1 = {}, common } = feed

  const askLink = async ({ fr }: Shot) => {
    // A post without an id can't be asked about, so it yields undefined without a toast.
    const info = id === undefined ? undefined : await getShareData({ channel: Channels.ShareImg, fid: id, fr })
    if (info && info.can_share !== 1) toast(info.tip || cannotShare)
    // An empty string means that sharing is allowed but there is no link, while undefined means
    // that it can't go on. The two must stay apart.
    return info?.can_share === 1 ? (info.card_url ?? '') : undefined
  }
  // A type other than `card` and `cmt` draws nothing. For a comment on a job question the title
  // stands in for the post's text.
  const draw = ({ type, cmt }: Shot) =>
    type === 'card' ? (
      <PostSnapshot card={style1} cmtCnt={common?.action_bar?.comment_cnt} likeCnt={common?.action_bar?.like_cnt} />
    ) : type === 'cmt' ? (
      <CommentSourceCard
        text={style1.is_job_qa ? style1.title : style1.text}
        circle_info={style1.circle_info}
        pic={style1.imgs}
        video={style1.video}
        quote_card={quotedOf(style1)}
        cmt={cmt}
      />
    ) : null
  // The 1 marks the content as a post, not an anonymous one.
  return <ShotShare ref={ref} content={feed} content_type={1} asked={feedShotAsked} askLink={askLink} draw={draw} />
}
