/*
 * Puts one talent into the shared card frame and wires up what a tap, a button or coming into view
 * does. On the apply tab the card gains the decision buttons and carries its tip in the header; on
 * other tabs the tip sits in a box below the tags. One `place` object goes to the buttons, the
 * records and the opened résumé, so that they agree on where the talent stood in the list.
 */
import { observer } from 'mobx-react-lite'
import { Avatar } from '@/components/avatar/Avatar'
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import { GreyTags } from '@/components/tag/GreyTags'
import { usePageContext } from '@/core/page/PageContext'
import { MovesLink } from '@/page/recruit/card/MovesLink'
import { PhoneButton } from '@/page/recruit/card/PhoneButton'
import { TalentCardFrame } from '@/page/recruit/card/TalentCardFrame'
import { TalentTags, TipBox } from '@/page/recruit/card/TalentTags'
import { PromotionOneLine, PromotionText } from '@/page/recruit/card/talentCardParts'
import type { PhoneVariant } from '@/page/recruit/contact/askForPhone'
import { openMessageBox } from '@/page/recruit/contact/openTalentChat'
import { TalentContactButton } from '@/page/recruit/contact/TalentContactButton'
import { DecisionButtons } from '@/page/recruit/resume/DecisionButtons'
import { noteApplicant } from '@/page/recruit/resume/noteApplicant'
import { openApplicant } from '@/page/recruit/resume/openApplicant'
import { showApplicant } from '@/page/recruit/resume/showApplicant'
import { useResumeSource } from '@/page/recruit/resume/useResumeSource'
import { TAB, type TabKey } from '@/page/recruit/talent/applicantTabs'
import type { TalentItem } from '@/page/recruit/talent/TalentItem'
import { useTalentList } from '@/page/recruit/talent/TalentListContext'

interface Props {
  /**
   * Compared with TAB.APPLY to tell applicants from other talents, and passed on to the records
   * and the opened résumé.
   */
  item: TalentItem
  /** The tab of the workbench, and on "interaction" the list within it. */
  fr: TabKey
  subFr?: string
  size?: number
  /** A tap notes that the recruiter has seen them. */
  updateReadStatus?: (item: TalentItem) => void
  /** Shows what somebody has done lately. */
  onShowMoves?: (item: TalentItem) => void
}

const { Tip } = makeParts(tokens => ({
  Tip: text({ fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
}))

/**
 * Handed to the phone button; `left` is the remaining balance, put at the end of the sentence.
 */
const phone: PhoneVariant = { spentText: left => `请继续拨打电话，电话沟通券余额：${left}` }

/** Somebody on the workbench, with what the recruiter decides about those who have applied. */
export const ApplicantResumeCard = observer(function ApplicantResumeCard({
  item,
  fr,
  subFr,
  size,
  updateReadStatus,
  onShowMoves,
}: Props) {
  const page = usePageContext()
  const { auth_info } = page
  const list = useTalentList()
  const source = useResumeSource('recruit_resume')
  // Decides three things below: the header tip, the decision buttons and the tip box.
  const isApplicant = fr === TAB.APPLY
  // The defaults matter: tip is trimmed and skill_tags is handed on as a list, even when the
  // server left them out.
  const { tip = '', spread_uinfo: promoter, skill_tags = [] } = item
  // By the server's place: that of the row changes when others leave.
  const place = { page: item.page, item_no: item.index, namesSource: false }
  const open = () => {
    // Noted before the résumé opens. Without the callback nothing is noted, and showRead tells the
    // opened page so: it is true just when updateReadStatus was given.
    updateReadStatus?.(item)
    const showRead = Boolean(updateReadStatus)
    openApplicant({ auth_info, talent: item, list, fr, subFr, size, showRead, ...place })
  }
  // Serves the contact button once a chat exists. The tap is recorded first, then the message box
  // opens for this uid.
  const continueChat = () => {
    const card = { talent: item, list, fr, ...place }
    noteApplicant('jobs_candidate_card_continue_chat', card, { scene: 'resume_list' })
    openMessageBox(page, { id: item.uid, fr: 'resume_handle' })
  }
  // A tip of blanks alone gives no header, as it is trimmed before the test. The promotion line
  // needs the promoter's realname, and names them as staff when their status is truthy.
  return (
    <TalentCardFrame
      item={item}
      header={isApplicant && tip.trim() ? <Tip numberOfLines={1}>{tip.trim()}</Tip> : null}
      actions={<PhoneButton item={item} variant={phone} {...place} />}
      footer={
        <>
          {isApplicant ? <DecisionButtons item={item} fr={fr} {...place} /> : null}
          <TalentContactButton item={item} cardScene={fr} isV41 onContinueChat={continueChat} {...place} />
        </>
      }
      onShow={() => showApplicant(item, list, { source, fr, subFr, ...place })}
      onPress={open}
    >
      {promoter?.realname ? (
        <PromotionOneLine style={inCard}>
          <Avatar uri={promoter.avatar} shape="round" style={small} />
          <PromotionText numberOfLines={1}>
            {promoter.status ? '来自员工' : ''}
            {promoter.realname}的主页推广
          </PromotionText>
        </PromotionOneLine>
      ) : null}
      <TalentTags item={item} />
      <GreyTags words={skill_tags} />
      {isApplicant ? null : <TipBox words={tip} />}
      <MovesLink item={item} onPress={onShowMoves} />
    </TalentCardFrame>
  )
})

/**
 * Kept outside the component, so that each render passes the same style objects.
 */
const small = { width: 18, height: 18 }
// The card has gaps of its own.
const inCard = { gap: 4, marginTop: 0 }
