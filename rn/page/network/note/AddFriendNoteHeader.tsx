/*
 * Shows the person's avatar, name and career above the note, with skeleton bars where these are
 * not known yet. The name decides on the avatar and the first line, while the second line needs a
 * name or a company. Next to the name stands at most one mark, chosen from what
 * useAttachBeforeAddFriend returns.
 */
import { Avatar } from '@/components/avatar/Avatar'
import { AVATAR_SIZE_MAP } from '@/components/avatar/avatarSizes'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { SkeletonBlock } from '@/components/skeleton/SkeletonBlock'
import { LabelTag } from '@/components/tag/LabelTag'
import { useTheme } from '@/components/theme/useTheme'
import { useTapOnce } from '@/core/util/useTapOnce'
import { jumpMember } from '@/page/network/note/memberPages'
import { useAttachBeforeAddFriend } from '@/page/network/note/useAttachBeforeAddFriend'
import type { NotedPerson } from '@/page/network/note/useData'

/**
 * Both may be missing: without uinfo the header is all skeletons, and without login_time_txt the
 * second line is the career alone, with no bar before it.
 */
interface Props {
  uinfo?: NotedPerson
  /** When the person was here last. */
  login_time_txt?: string
}

const { Row, Lines, TitleLine, Title, Info, Offer, OfferText } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', alignItems: 'center', gap: 10 }),
  Lines: view({ flex: 1, gap: 2 }),
  TitleLine: view({ flexDirection: 'row', alignItems: 'center', gap: 6 }),
  Title: text({ flexShrink: 1, fontSize: 16, lineHeight: 22, fontWeight: '500', color: tokens['common-primary'] }),
  Info: text({ fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
  Offer: touchable({ paddingHorizontal: 4, borderWidth: 0.5, borderRadius: 3, borderColor: tokens['vip-text'] }),
  OfferText: text({ fontSize: 10, lineHeight: 16, color: tokens['vip-text'] }),
}))

/** To whom the note goes. */
export default function AddFriendNoteHeader({ uinfo = {}, login_time_txt }: Props) {
  const { tokens } = useTheme()
  const openMembership = useTapOnce(jumpMember)
  // A mandatory note gets the 必填 label, and this wins over the membership offer. The offer needs
  // search_add_friends2 to be the string '1', so a number 1 shows no mark.
  const { is_attach_force, search_add_friends2 } = useAttachBeforeAddFriend()
  const { name, avatar, company, position } = uinfo
  const career = [company || '公司未填写', position].filter(Boolean).join('·')
  // The skeleton takes the avatar's own size, and half of it as radius makes a circle, so the row
  // does not jump when the person arrives.
  const side = AVATAR_SIZE_MAP.s

  const mark = is_attach_force ? (
    <LabelTag label="必填" color={tokens['common-red']} backgroundColor={tokens['tag-gray-bg']} />
  ) : search_add_friends2 === '1' ? (
    <Offer accessibilityRole="button" hitSlop={10} onPress={openMembership}>
      <OfferText>开通会员</OfferText>
    </Offer>
  ) : null
  return (
    <Row>
      {name ? (
        <Avatar uri={avatar} size="s" shape="round" />
      ) : (
        <SkeletonBlock width={side} height={side} borderRadius={side / 2} bottom={0} />
      )}
      <Lines>
        {name ? (
          <TitleLine>
            <Title numberOfLines={1}>{`发送附言给 ${name}`}</Title>
            {mark}
          </TitleLine>
        ) : (
          <SkeletonBlock width={160} height={16} bottom={6} />
        )}
        {name || company ? (
          <Info numberOfLines={1}>{[login_time_txt, career].filter(Boolean).join(' | ')}</Info>
        ) : (
          <SkeletonBlock width={220} bottom={0} />
        )}
      </Lines>
    </Row>
  )
}
