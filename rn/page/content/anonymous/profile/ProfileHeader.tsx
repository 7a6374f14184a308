/*
 * Draws the top of an anonymous profile: picture, nickname, counts of likes and followers, a few
 * words about the author and the labels for work and education. It keeps no state and sends no
 * request itself; all it shows comes from the given profile, and taps leave through the callbacks.
 * The buttons beside the name depend on whose profile it is.
 */
import { Avatar } from '@/components/avatar/Avatar'
import { Button } from '@/components/button/Button'
import { FollowButtonView } from '@/components/button/FollowButtonView'
import { PositionVerifiedMark } from '@/components/member/PositionVerifiedMark'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { formatNum } from '@/core/util/counts'
import { cardInset } from '@/page/post/cardInset'
import type { GossipProfileHeader } from '@/page/record/gossip/GossipProfileHeader'
import { expLabel } from '@/page/record/gossip/IdentityExpItem'

interface Props {
  /**
   * May hold no more than a nickname and a picture, as GossipProfileStore.begin sets it. The other
   * fields are undefined then, and the drawing below has to cope with that.
   */
  profile: GossipProfileHeader
  /**
   * Matters only on the profile of somebody else; the owner sees the edit button whatever it says.
   */
  mayChat: boolean
  onEdit: () => void
  onChat: () => void
  fetchFollow: (followed: boolean) => Promise<boolean | undefined>
}

const { Frame, Top, Lines, Name, Counts, Count, Intro, Labels, Label, LabelText, Actions } = makeParts(tokens => ({
  Frame: view({ marginBottom: 8, padding: cardInset, backgroundColor: tokens['bg-card'] }),
  Top: view({ flexDirection: 'row', alignItems: 'center' }),
  Lines: view({ flex: 1, marginLeft: 12 }),
  Name: text({ fontSize: 18, fontWeight: '600', color: tokens['common-primary'] }),
  Counts: view({ flexDirection: 'row', gap: 16, marginTop: 6 }),
  Count: text({ fontSize: 13, color: tokens['common-secondary'] }),
  Intro: text({ marginTop: 12, fontSize: 14, lineHeight: 20, color: tokens['common-primary'] }),
  Labels: view({ flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 14 }),
  Label: view({
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: '100%',
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 4,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  LabelText: text({ flexShrink: 1, fontSize: 12, color: tokens['common-secondary'] }),
  Actions: view({ flexDirection: 'row', alignItems: 'center', gap: 8, marginLeft: 12 }),
}))

/** Who somebody is under a nickname. */
export function ProfileHeader({ profile, mayChat, onEdit, onChat, fetchFollow }: Props) {
  // The owner gets the edit button. With a guid, others get the follow button, and the chat button
  // before it if mayChat is set. Without either there is no button, so a header from begin offers
  // nothing to tap until the profile has arrived.
  const { community_info_status = {}, author_stats, guid, is_owner, follow_status } = profile
  const { nickname_status, avatar_status, introduction } = community_info_status
  // A missing list becomes an empty one, because the spread below needs something to iterate over.
  const { profession_status = [], education_status = [] } = community_info_status
  // Work stands before education. Both lists share one row and use the id as React key, so ids
  // must differ across the two. With no label at all the row is left out together with its margin.
  const labels = [...profession_status, ...education_status]
  return (
    <Frame>
      <Top>
        <Avatar uri={avatar_status?.avatar_url} size={64} shape="round" />
        <Lines>
          <Name numberOfLines={1}>{nickname_status?.nickname || '匿名用户'}</Name>
          <Counts>
            <Count>{`${formatNum(author_stats?.likes)} 获赞`}</Count>
            <Count>{`${formatNum(author_stats?.follow_me)} 粉丝`}</Count>
          </Counts>
        </Lines>
        <Actions>
          {is_owner ? (
            <Button type="button_s_exact_gray_round" onClick={onEdit}>
              编辑
            </Button>
          ) : guid ? (
            <>
              {mayChat ? (
                <Button type="button_s_exact_gray_round" onClick={onChat}>
                  私聊
                </Button>
              ) : null}
              <FollowButtonView followed={follow_status} fetchFollow={fetchFollow} />
            </>
          ) : null}
        </Actions>
      </Top>
      {introduction ? <Intro>{introduction}</Intro> : null}
      {labels.length > 0 ? (
        <Labels>
          {labels.map(label => (
            <Label key={label.id}>
              <LabelText numberOfLines={1}>{expLabel(label)}</LabelText>
              <PositionVerifiedMark isPositionJudge={Boolean(label.is_verified)} />
            </Label>
          ))}
        </Labels>
      ) : null}
    </Frame>
  )
}
