/*
 * Lays a bar of actions over the bottom of a résumé card: more, phone, chat, refusal and one
 * prominent button whose role depends on rstatus. Decisions run through processResume, directly or
 * after the question for a reason, and are announced with tellProcessed once they succeed.
 * Beginning any of them also marks the résumé as read through `note`. Rarer actions sit in a sheet
 * that has to close before they run.
 */
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import type { ImageSourcePropType } from 'react-native'
import { type IconKind, iconPictures } from '@/components/icon/iconPictures'
import { PopupModal } from '@/components/overlay/PopupModal'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { color } from '@/components/theme/palette'
import { afterSheet } from '@/core/message/afterSheet'
import { toast } from '@/core/message/toast'
import { usePageContext } from '@/core/page/PageContext'
import { watchRecord } from '@/core/store/sharedRecord'
import { ping } from '@/core/tracking/ping'
import { showTalentGroupDialog } from '@/page/recruit/bank/showTalentGroupDialog'
import { openMessageBox, openTalentChat } from '@/page/recruit/contact/openTalentChat'
import { pingWithSeat } from '@/page/recruit/contact/talentRecords'
import { CONTINUE_CHAT, MARK_NOT_FIT } from '@/page/recruit/recruiterConstants'
import { ActionRows } from '@/page/recruit/resume/ActionRows'
import type { ResumeDetail } from '@/page/recruit/resume/fetchResumeData'
import { getFooterButtonConfig } from '@/page/recruit/resume/getFooterButtonConfig'
import { useMarkNotFit } from '@/page/recruit/resume/NotFitProvider'
import { processResume, type ResumeAction } from '@/page/recruit/resume/processResume'
import { preview, sendToEmail } from '@/page/recruit/resume/resumeFiles'
import { tellProcessed, tellRead } from '@/page/recruit/resume/resumeNews'
import { useResumeSource } from '@/page/recruit/resume/useResumeSource'
import type { TalentItem } from '@/page/recruit/talent/TalentItem'
import { useTalentList } from '@/page/recruit/talent/TalentListContext'
import phone from '@/resource/profile/contact/phone.png'

interface Props {
  item: TalentItem
  /** What is known of the résumé so far. */
  detail?: ResumeDetail
}

/**
 * Exported because the card keeps the same height free for the bar and its mask; a change here
 * moves both.
 */
export const barHeight = 68

const {
  WrapperButton,
  ResumePassingButton,
  ResumePassingText,
  HaireLine,
  ButtonWithIconContainer,
  ButtonIcon,
  ButtonText,
} = makeParts(tokens => ({
  WrapperButton: view({
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: -2,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: barHeight,
    paddingLeft: 20,
    paddingRight: 12,
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
    backgroundColor: tokens['bg-card'],
  }),
  ResumePassingButton: touchable({
    alignItems: 'center',
    justifyContent: 'center',
    width: 125,
    height: 44,
    borderRadius: 27.5,
    backgroundColor: color.blue_500,
  }),
  ResumePassingText: text({ fontSize: 14, fontWeight: '500', color: '#FFFFFF' }),
  HaireLine: view({ width: 1, height: 26, opacity: 0.6, backgroundColor: tokens['common-disabled'] }),
  ButtonWithIconContainer: touchable({ alignItems: 'center', minWidth: 32 }),
  ButtonIcon: image({ width: 20, height: 20, tintColor: tokens['common-primary'] }),
  ButtonText: text({ marginTop: 6, fontSize: 10, lineHeight: 14, color: tokens['common-secondary'] }),
}))

/**
 * The throttle ignores a second tap within 500 ms, so that a double tap does not send an action
 * twice.
 */
const IconButton = ({ icon, name, onPress }: { icon: ImageSourcePropType; name: string; onPress: () => void }) => (
  <ButtonWithIconContainer accessibilityRole="button" hitSlop={4} pressThrottle={500} onPress={onPress}>
    <ButtonIcon source={icon} />
    <ButtonText>{name}</ButtonText>
  </ButtonWithIconContainer>
)

const pictureOf = (kind: IconKind) => iconPictures[kind]

/** What can be done about the résumé above it. */
export const ResumeHandlingBar = observer(function ResumeHandlingBar({ item, detail = {} }: Props) {
  const page = usePageContext()
  const list = useTalentList()
  const source = useResumeSource('IM_resume_card')
  const markNotFit = useMarkNotFit()
  const [hasMore, setMore] = useState(false)
  // Taken from the watched record, so that a changed status, group or chat can redraw the bar.
  const { uid, ejid, jid, group_name, rstatus, recent_dc_chat, has_direct_oppo } = watchRecord(item)
  const { leftType, leftButtonText = '', rightType, rightButtonText } = getFooterButtonConfig(rstatus)
  // Either sign of an earlier conversation is enough. It decides both the label and what `chat`
  // does.
  const hasChat = Boolean(recent_dc_chat || has_direct_oppo)

  // Called when an action really begins: at the tap for most, but for a refusal only after the
  // question about the reason has been passed.
  const note = (action: ResumeAction | typeof CONTINUE_CHAT) => {
    pingWithSeat('job_handle_resume', { act_type: action, uid2: uid, is_from_pc: false })
    tellRead(item, action)
  }
  // Others hear of the decision only when processResume answers true. After a failure the résumé
  // is noted as read, but not as processed.
  const handle = async (action: ResumeAction) => {
    note(action)
    if (await processResume(item, action, source)) tellProcessed(item, action, source.index)
  }
  // The ping counts the tap itself, even if the recruiter then closes the sheet of reasons. In
  // that case markNotFit gives undefined, and neither `note` nor tellProcessed is called.
  const refuse = async () => {
    ping('jobs_jobs_resume.bottom.not_suitable.click')
    if (await markNotFit(item, source, () => note(MARK_NOT_FIT))) tellProcessed(item, MARK_NOT_FIT, source.index)
  }
  // An existing conversation is reopened in the message box. Otherwise a new one is begun for this
  // position, with the list's showChatLimit handed along for the limit.
  const chat = () => {
    note(CONTINUE_CHAT)
    if (hasChat) {
      ping('jobs_candidate_card_continue_chat', { jid, u2: uid })
      return openMessageBox(page, { id: uid, fr: source.fr })
    }
    // `begun` is spread last, so its fields win over jid and u2 where the names are the same.
    const onBegun = (begun: object) => ping('jobs_candidate_card_dc_chat', { jid, u2: uid, ...begun })
    return openTalentChat({ page, talent: item, ejid, fr: 'IM_resume_card', showLimit: list.showChatLimit, onBegun })
  }
  // Runs nothing yet: it returns the handler of a row. That handler closes the sheet first and
  // leaves the action to afterSheet, so that a dialog or preview does not open while the sheet is
  // still in the way.
  const choose = (run: () => unknown) => () => {
    setMore(false)
    afterSheet(run)
  }
  // All three are undefined until the résumé has loaded, so at first the sheet offers the group
  // alone. The file rows appear once either attachment is known.
  const { attach, attach2, email } = detail
  const actions = [
    {
      name: group_name ? '修改分组' : '加入人才库',
      onPress: choose(() => showTalentGroupDialog(item, group_name => list.change(item, { group_name }))),
    },
    ...(attach || attach2
      ? [
          { name: '查看附件简历', onPress: choose(() => preview(uid, attach, attach2)) },
          {
            name: email ? `发送到邮箱 ${email}` : '发送到邮箱',
            onPress: choose(() => sendToEmail({ uid2: uid, ejid, email }, () => toast('已发送到邮箱'))),
          },
        ]
      : []),
  ]
  // When there is a decision to make, the large button takes it and chat gets an icon of its own.
  // Without rightType the icon goes and the large button becomes the chat, labelled with chatName
  // unless the status supplies a text.
  const chatName = hasChat ? '继续沟通' : '立即沟通'
  return (
    <WrapperButton>
      <IconButton icon={pictureOf('plus')} name="更多" onPress={() => setMore(true)} />
      <IconButton icon={phone} name="打电话" onPress={() => handle('phone')} />
      {rightType ? <IconButton icon={pictureOf('comment')} name={chatName} onPress={chat} /> : null}
      {leftType ? (
        <>
          <HaireLine />
          <IconButton icon={pictureOf('close')} name={leftButtonText} onPress={refuse} />
        </>
      ) : null}
      <ResumePassingButton
        accessibilityRole="button"
        pressThrottle={500}
        onPress={rightType ? () => handle(rightType) : chat}
      >
        <ResumePassingText>{rightButtonText ?? chatName}</ResumePassingText>
      </ResumePassingButton>
      <PopupModal visible={hasMore} title="更多" footer={null} onClose={() => setMore(false)}>
        <ActionRows actions={actions} />
      </PopupModal>
    </WrapperButton>
  )
})
