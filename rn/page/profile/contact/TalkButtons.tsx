/*
 * Chooses the buttons for writing to the member or becoming a friend. The cases are tried from the
 * most special to the most general: a talk about a job, a recruiter's chat, a friend, an open
 * friend request, a chat already begun, and last a stranger. The first that fits returns, so their
 * order is part of the behaviour. Data comes from the page, its route and the two profile
 * requests, and some taps are recorded before they act.
 */
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { getResourceUri } from '@/core/share/getResourceUri'
import { useTapOnce } from '@/core/util/useTapOnce'
import { useContactDetailPing } from '@/page/person/contact_detail_new_ping'
import { useFetchBasic } from '@/page/person/data/useFetchBasic'
import { useFetchOther } from '@/page/person/data/useFetchOther'
import handleClickFastContact from '@/page/profile/action/handleClickFastContact'
import { MainButton, strong } from '@/page/profile/contact/MainButton'
import { hasRecruiterChat, openRecruiterDirectChat } from '@/page/profile/contact/openRecruiterDirectChat'
import { useJobDetailDirectChat } from '@/page/profile/contact/useJobDetailDirectChat'
import { Profile_open } from '@/page/profile/open/Profile_open'
import { acceptFriend } from '@/page/profile/relation/acceptFriend'
import { useAddFriend } from '@/page/profile/relation/useAddFriend'
import { useIgnoreFrRequest } from '@/page/profile/relation/useIgnoreFrRequest'
import { useUhChat } from '@/page/profile/relation/useUhChat'
import addFriend from '@/resource/kit/icon/addFriend.png'

const route = record({ newDirectChatType: text, directChatFr: text })

const main = { backgroundColor: strong, textColor: '#FFFFFF' }

interface Props {
  /** The viewer has written to the member while the page was open. */
  hasWritten: boolean
}

/** What can be said to the member, as the two stand to one another. */
export function TalkButtons({ hasWritten }: Props) {
  const context = usePageContext()
  const { auth_info, req } = context
  const { newDirectChatType, directChatFr } = useRoute(route)
  // The empty defaults keep the reads below from throwing before the answers are there.
  const { data: basicData = {} } = useFetchBasic()
  const { extro_info } = useFetchOther().data ?? {}
  const { card = {}, new_dc_status } = basicData
  const ask = useAddFriend()
  const ignore = useIgnoreFrRequest()
  const pending = useUhChat()
  const aboutJob = useJobDetailDirectChat()
  const ping = useContactDetailPing({ event_name: 'profile_model_header' })
  // Gives back a handler that records the tap and then runs the action. The record therefore also
  // counts taps whose action ends without effect, such as accepting without a ktid.
  const tracked = (ping_type: string, run: () => unknown) => () => {
    ping({ ping_type })
    run()
  }
  // It is made before the first return, because a hook must not be skipped on some renders. The
  // action may be missing, and then the tap does nothing.
  const talkAboutJob = useTapOnce(() => aboutJob.jobDetailDirectBtnAction?.())

  if (aboutJob.showJobDetailDirect) {
    return <MainButton {...main} text={aboutJob.jobDetailDirectBtnText} onClick={talkAboutJob} />
  }
  const continueChat = new_dc_status === 1
  // Either route value is enough, and it outranks friendship: a friend opened with
  // newDirectChatType gets the recruiter's button and not the one with the animation.
  if (newDirectChatType || directChatFr) {
    // The same chat object decides the label and is passed on to the action, so both judge by the
    // same facts.
    const chat = { newDirectChatRecent: hasWritten, context, continueChat }
    const talk = () => openRecruiterDirectChat({ basicData, ...chat })
    return <MainButton {...main} text={hasRecruiterChat(chat) ? '继续沟通' : '立即沟通'} onClick={talk} />
  }
  if (card.dist === 1) {
    return (
      <MainButton {...main} iconUrl="lottie" text="发消息" onClick={() => Profile_open.openChat({ req, basicData })} />
    )
  }
  // Reached only if the member is no friend, since dist 1 has returned above. An open request also
  // goes before a chat already begun.
  if (extro_info?.frHeWantMe) {
    // The check is against undefined, so a ktid of 0 would still be sent.
    const accept = () => card.ktid !== undefined && acceptFriend(card.ktid, 1, auth_info, 'profile')
    return (
      <>
        <MainButton text="忽略" onClick={ignore} />
        <MainButton {...main} text="通过好友申请" onClick={tracked('click_accept_friend', accept)} style={wide} />
      </>
    )
  }
  if (continueChat) {
    return <MainButton {...main} text="继续沟通" onClick={() => Profile_open.continueConnect({ req, basicData })} />
  }
  // For a stranger, useUhChat can replace the right button. Its version has no onClick, so a
  // request already sent cannot be sent again from here.
  return (
    <>
      <MainButton
        text="极速联系"
        textColor={pending.leftTextColor}
        iconUrl={pending.leftBtnIcon}
        style={pending.leftStyle}
        onClick={tracked('click_fast_contact', () => handleClickFastContact({ req, basicData }))}
      />
      {pending.rightBtn ? (
        <MainButton
          text={pending.rightBtn}
          textColor={pending.rightTextColor}
          iconUrl={pending.rightBtnIcon}
          style={pending.rightStyle}
          hideShadow={pending.hideRightShadow}
        />
      ) : (
        <MainButton
          {...main}
          iconUrl={getResourceUri({ url: addFriend })}
          text="加好友"
          onClick={tracked('click_add_friend', ask)}
        />
      )}
    </>
  )
}

/**
 * Declared below the component but read only when it renders, by which time the module has been
 * loaded in full. It gives the accepting button a larger share of the free width than the ignoring
 * one.
 */
const wide = { flexGrow: 2 }
