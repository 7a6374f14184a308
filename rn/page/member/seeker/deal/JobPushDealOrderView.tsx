/*
 * Shows how an order stands, its card and, while it is in progress, the steps the member can take.
 * Suspending and restarting happen at once; completing and continuing first ask in a dialog. Both
 * ways end in take, which sends the step, closes the dialog and calls refreshDeals. The view never
 * changes the order itself: it keeps only the open question and draws whatever deal it is given.
 */
import { useState } from 'react'
import { Button } from '@/components/button/Button'
import { IconPicture } from '@/components/icon/IconPicture'
import { ConfirmDialog } from '@/components/overlay/ConfirmDialog'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { DealCard } from '@/page/member/seeker/deal/DealCard'
import { dealCardProps } from '@/page/member/seeker/deal/dealCardProps'
import type { DealFields } from '@/page/member/seeker/deal/dealRequests'
import { type DealStep, refreshDeals, takeDealStep } from '@/page/member/seeker/deal/dealSteps'
import { DealStatus, isInProgress, type JobPushDeal, statusText } from '@/page/member/seeker/deal/JobPushDeal'

interface Props {
  deal: JobPushDeal
  /**
   * Sent along with each step, together with the order's id.
   */
  fields?: DealFields
}

const { Scroll, Header, Title, Buttons } = makeParts(tokens => ({
  Scroll: scrollView({ flex: 1 }),
  Header: view({ flexDirection: 'row', alignItems: 'center', gap: 8, paddingTop: 20, paddingHorizontal: 16 }),
  Title: text(
    { flexShrink: 1, fontSize: 20, fontWeight: '600', lineHeight: 28, color: tokens['common-primary'] },
    { done: { color: tokens['common-green'] } },
  ),
  Buttons: view({ gap: 12, padding: 16 }),
}))

/** How an order stands, and what the member can do about it. */
export function JobPushDealOrderView({ deal, fields }: Props) {
  const { tokens } = useTheme()
  // The question being asked, or undefined for none. One value serves both dialogs, so they cannot
  // be open at the same time.
  const [asked, setAsked] = useState<'complete' | 'continue'>()
  const { id: deal_id, is_suspended, is_low_match } = deal
  // Sets the green look and the tick. An order with another status, a closed one included, gets
  // the two other icons.
  const isDone = deal.status === DealStatus.completed

  // If the step was not taken, an open dialog stays open and nothing is refreshed, so the member
  // can try again or close it. For suspending and restarting no dialog is open, and clearing asked
  // changes nothing.
  const take = async (step: DealStep) => {
    if (!(await takeDealStep(step, { ...fields, deal_id }))) return
    setAsked(undefined)
    refreshDeals()
  }
  const handleSuccess = () => take('complete')
  const handleContinue = () => take('continue')
  // The two flags choose the buttons of an order in progress. With neither set, they are suspend
  // in white and complete in blue. A suspended order has only restart, in blue. A low match has
  // continue in blue and suspend in white. With both set, continue and restart are both blue. So
  // an order can be completed only while neither flag is set.
  return (
    <Scroll>
      <Header>
        {isDone ? (
          <IconPicture kind="tickBox" size={24} color={tokens['common-green']} />
        ) : (
          <>
            <IconPicture kind="refresh" size={22} color={tokens['common-blue']} />
            <IconPicture kind="right" size={14} color={tokens['common-tertiary']} />
          </>
        )}
        <Title accessibilityRole="header" done={isDone}>
          {statusText(deal)}
        </Title>
      </Header>
      <DealCard {...dealCardProps(deal)} />
      {isInProgress(deal) ? (
        <Buttons>
          {is_low_match ? (
            <Button type="button_xl_block_blue_round" onClick={() => setAsked('continue')}>
              继续推荐
            </Button>
          ) : null}
          <Button
            type={`button_xl_block_${is_suspended ? 'blue' : 'white'}_round`}
            onClick={() => take(is_suspended ? 'restart' : 'suspend')}
          >
            {is_suspended ? '重新开始' : '暂停服务'}
          </Button>
          {is_suspended || is_low_match ? null : (
            <Button type="button_xl_block_blue_round" onClick={() => setAsked('complete')}>
              确认完成
            </Button>
          )}
        </Buttons>
      ) : null}
      <ConfirmDialog
        visible={asked === 'complete'}
        title="确认服务已完成？"
        contentText="完成后，服务费用将结算给内推员工，不能再申请退款。"
        okText="确认完成"
        onOk={handleSuccess}
        onRequestClose={() => setAsked(undefined)}
      />
      <ConfirmDialog
        visible={asked === 'continue'}
        title="职位与你的匹配度较低"
        contentText="仍要继续推荐吗？也可以暂停服务，换一个更合适的职位。"
        okText="继续推荐"
        onOk={handleContinue}
        onRequestClose={() => setAsked(undefined)}
      />
    </Scroll>
  )
}
