/*
 * Draws an order as one card, and what the caller passes decides how much the card can do. With
 * onPress it opens the order and shows how it stands; without it, it opens the job. With onRefund,
 * an order in progress also gets a row of buttons. Two of these call the caller back, while
 * restarting is done here through takeDealStep, followed by refresh.
 */
import { Button } from '@/components/button/Button'
import { PersonRow } from '@/components/layout/PersonRow'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { open_contact_detail } from '@/core/navigation/openers/open_contact_detail'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { useTapOnce } from '@/core/util/useTapOnce'
import type { DealFields } from '@/page/member/seeker/deal/dealRequests'
import { takeDealStep } from '@/page/member/seeker/deal/dealSteps'
import {
  type DealJob,
  type DealSchool,
  type DealWork,
  isInProgress,
  type JobPushDeal,
  statusText,
} from '@/page/member/seeker/deal/JobPushDeal'
import type { ContactCardData } from '@/page/record/person/ContactCardData'

/**
 * The picked fields keep their names from JobPushDeal, so what is left of the props can go to
 * isInProgress and statusText as it is.
 */
export interface DealCardProps
  extends Pick<JobPushDeal, 'status' | 'status_text' | 'is_suspended' | 'is_low_match' | 'uid2'> {
  user_info: ContactCardData
  edu_exp_list: readonly DealSchool[]
  work_exp_list: readonly DealWork[]
  job_info: DealJob
  ejid: string
  deal_id: number | string
  fields?: DealFields
  /** Opens the order. Without it, a tap opens the job. */
  onPress?: () => void
  /** Without them the order is only shown. */
  refresh?: () => void
  /**
   * It also decides on the whole row of buttons: without it, neither the change of staff nor the
   * restart is offered.
   */
  onRefund?: () => void
  /**
   * Offered only where uid2 is set, as 0 stands for nobody who could be changed.
   */
  onChangeStaff?: () => void
}

const { Card, Head, Job, State, Company, Person, Experience, Buttons } = makeParts(tokens => ({
  Card: touchable({
    marginTop: 12,
    marginHorizontal: 12,
    padding: 16,
    borderRadius: 8,
    backgroundColor: tokens['bg-card'],
  }),
  Head: view({ flexDirection: 'row', alignItems: 'baseline', gap: 12 }),
  Job: text({ flex: 1, fontSize: 17, fontWeight: '600', lineHeight: 24, color: tokens['common-primary'] }),
  State: text(
    { fontSize: 13, lineHeight: 18, color: tokens['common-tertiary'] },
    { live: { color: tokens['common-blue'] } },
  ),
  Company: text({ marginTop: 2, fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
  Person: view({ marginTop: 8, borderRadius: 8, backgroundColor: tokens['tag-gray-bg'] }),
  Experience: text({ marginTop: 8, fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
  Buttons: view({ flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 8, marginTop: 12 }),
}))

/**
 * Leaves out missing and empty words, so no dot stands without a neighbour: joined('A', undefined,
 * 'B') gives 'A · B', and joined(undefined, '') gives ''.
 */
const joined = (...words: (string | undefined)[]) => words.filter(Boolean).join(' · ')
const low = { paddingVertical: 10, paddingHorizontal: 12, backgroundColor: 'transparent' }

/** An order: which job it is about, how it stands, and who is at work for the member. */
export function DealCard({
  user_info,
  job_info,
  ejid,
  deal_id,
  refresh,
  onRefund,
  onChangeStaff,
  ...deal
}: DealCardProps) {
  const page = usePageContext()
  const { position, company, city, salary_str } = job_info
  // Only the first school is shown. An empty list gives undefined here, which the optional access
  // below turns into left-out words.
  const [school] = deal.edu_exp_list
  // The present work stands beside the name.
  const [, formerly] = deal.work_exp_list
  // With one job, no school and no major this is '', and the line is not drawn at all.
  const experience = joined(formerly?.company, formerly?.position, school?.school, school?.major)
  // Suspension is a flag beside the status, so a suspended order still counts as live. The restart
  // button depends on that, as it stands among the buttons of live orders.
  const isLive = isInProgress(deal)

  const openJob = useTapOnce(() =>
    openSchemaThrottle(page, screenRoute('JobDetailMain', { ejid, fr: 'job_push_deal' })),
  )
  // Given to the row only if the person has an id; otherwise the name is shown without a tap.
  const openPerson = useTapOnce(() => open_contact_detail({ uid: user_info.id, from: 'job_push_deal' }))
  // The card is refreshed only if the step was taken. The deal_id comes last in the object, so
  // nothing in fields can replace it.
  const restart = async () => {
    if (await takeDealStep('restart', { ...deal.fields, deal_id })) refresh?.()
  }
  // A card with neither onPress nor ejid has nothing to open and is disabled.
  return (
    <Card
      accessibilityRole="none"
      activeOpacity={0.8}
      disabled={!deal.onPress && !ejid}
      onPress={deal.onPress ?? openJob}
    >
      <Head>
        <Job numberOfLines={1}>{position || '内推职位'}</Job>
        {deal.onPress ? <State live={isLive}>{statusText(deal)}</State> : null}
      </Head>
      <Company numberOfLines={1}>{joined(company, city, salary_str)}</Company>
      {user_info.name ? (
        <Person>
          <PersonRow person={user_info} onPress={user_info.id ? openPerson : undefined} style={low} />
        </Person>
      ) : null}
      {experience ? <Experience numberOfLines={1}>{experience}</Experience> : null}
      {isLive && onRefund ? (
        <Buttons>
          <Button type="button_s_exact_gray_round" onClick={onRefund}>
            申请退款
          </Button>
          {deal.uid2 ? (
            <Button type="button_s_exact_gray_round" onClick={onChangeStaff}>
              更换内推人
            </Button>
          ) : null}
          {deal.is_suspended ? (
            <Button type="button_s_exact_blue_round" onClick={restart}>
              重新开始
            </Button>
          ) : null}
        </Buttons>
      ) : null}
    </Card>
  )
}
