/*
 * Joins the profile's data with the header's view. What is shown comes from the answer once it has
 * a card, and from the preloaded data until then; what can be done depends on the answer alone. So
 * an early header already has its texts, while presses have no effect until the answer is here.
 * Without a card from either source the placeholder stands in.
 */
import { useRef } from 'react'
import type { View } from 'react-native'
import { usePageContext } from '@/core/page/PageContext'
import { isWikiUser } from '@/page/person/data/ProfileBasicData'
import { useFetchBasic } from '@/page/person/data/useFetchBasic'
import { useSkinName } from '@/page/person/useSkinName'
import { openSelfIntroduction } from '@/page/profile/edit/field/openSelfIntroduction'
import { BottomTags } from '@/page/profile/header/BottomTags'
import {
  getHighestDegree,
  getHometownStr,
  getPfStr,
  getWorkTimeOrEduEndTime,
} from '@/page/profile/header/basicInfoTexts'
import { CustomTitleViewV3 } from '@/page/profile/header/CustomTitleViewV3'
import { HeaderPlaceholder } from '@/page/profile/header/HeaderPlaceholder'
import { Headline } from '@/page/profile/header/Headline'
import { OwnEntries } from '@/page/profile/header/OwnEntries'
import { openCertificationJudge } from '@/page/profile/header/openCertificationJudge'
import type { PreLoadData } from '@/page/profile/header/PreLoadData'
import { ProfileHeaderView } from '@/page/profile/header/ProfileHeaderView'
import { Profile_open } from '@/page/profile/open/Profile_open'

interface Props {
  preLoadData?: PreLoadData
  /** Invites the owner to write a self-introduction. */
  autoShowEditHeadline?: boolean
}

const markPing = { event_name: 'profile_model_header', ping_type: 'click_judge' }

/** The top of the profile. Until the answer is here it shows what is known of the member. */
export function ProfileHeader({ preLoadData, autoShowEditHeadline }: Props) {
  const context = usePageContext()
  const { data } = useFetchBasic()
  const { skinName } = useSkinName()
  // Shared by two sides: the view attaches it to the avatar, and the opening of the large picture
  // gets it to know which view was pressed.
  const avatarRef = useRef<View>(null)
  // Of a profile that lies elsewhere the answer tells nothing but where.
  const known = data?.card ? data : preLoadData
  // This return has to stay below the hooks, which must run in the same order on each render.
  if (!known?.card) return <HeaderPlaceholder />

  // The order here is the order on screen. Texts that are empty are dropped later by the view. The
  // empty separator writes province and city as one word: 浙江 and 杭州 become 浙江杭州.
  const infos = [getWorkTimeOrEduEndTime(known), getPfStr(known), getHighestDegree(known), getHometownStr(known, '')]
  // In a preview nobody acts on himself.
  const acting = data?.isPreview ? undefined : data
  // Undefined while nobody may act, hence the Boolean() where it is passed on. A visitor never
  // gets the invitation, even if the member lacks the mark.
  const isUnverified = acting?.isMe && !acting.card?.judge
  // A press on the mark leads one of three ways: owners without the mark go to the verification,
  // owners who have it to their record, and visitors to the guide.
  const openMark = () => {
    // The mark can be pressed in a preview and before the answer too, since the view always gets a
    // handler; the press then ends here.
    if (!acting) return
    const { openGuide, openRecord } = openCertificationJudge(acting, markPing)
    if (isUnverified) Profile_open.openJudge({ basicData: acting, pingParams: markPing })
    else if (acting.isMe) openRecord()
    else openGuide()
  }
  return (
    <ProfileHeaderView
      // Nobody is near to somebody of the encyclopedia.
      card={isWikiUser(data) ? { ...known.card, dist: undefined } : known.card}
      infos={infos}
      skinName={skinName}
      title={<CustomTitleViewV3 />}
      beside={
        acting?.isMe ? (
          <OwnEntries
            influence={acting.rank_number}
            visitors={acting.visit_count}
            onPressInfluence={() => Profile_open.openInfluence(acting)}
            onPressVisitors={() => Profile_open.openVisitPage(acting)}
          />
        ) : null
      }
      avatarRef={avatarRef}
      onPressAvatar={() =>
        acting && Profile_open.openAvatarImage({ basicData: acting, context, avatarImageRef: avatarRef })
      }
      invitesMark={Boolean(isUnverified)}
      onPressMark={openMark}
    >
      <Headline
        headline={known.uinfo?.headline}
        invites={autoShowEditHeadline}
        onPress={
          acting &&
          (options => openSelfIntroduction(options, { data: acting, event_name: markPing.event_name, context }))
        }
      />
      <BottomTags />
    </ProfileHeaderView>
  )
}
