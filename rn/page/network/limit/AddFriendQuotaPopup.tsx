/*
 * Shows the balance of friend requests, the tasks that earn more and the rules of counting, all in
 * one scrolling popup. QuotaContent holds the two requests and hands plain items to the rows.
 * After a purchase the balance is fetched again, and after a received award both balance and tasks
 * are.
 */
import { Button } from '@/components/button/Button'
import { IconPicture } from '@/components/icon/IconPicture'
import { PopupModal } from '@/components/overlay/PopupModal'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { equityBought } from '@/core/events/equityBought'
import { membershipBought } from '@/core/events/membershipBought'
import { useBroadcast } from '@/core/events/useBroadcast'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { QuotaTaskRow } from '@/page/network/limit/QuotaTaskRow'
import { buildQuotaItems, QUOTA_RULES, type QuotaItem } from '@/page/network/limit/quotaItems'
import { useReqBalance, useTaskList } from '@/page/network/limit/quotaRequests'

interface Props {
  visible: boolean
  onClose: () => void
}

/**
 * Total is drawn inside Title and would inherit its weight, so it sets the weight back to normal.
 */
const { Body, Row, Icon, Lines, Title, Total, Info, Heading, Rule } = makeParts(tokens => ({
  Body: scrollView({ flexGrow: 0, paddingHorizontal: 16 }),
  Row: view({ flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 }),
  Icon: view({
    alignItems: 'center',
    justifyContent: 'center',
    width: 36,
    height: 36,
    borderRadius: 18,
    backgroundColor: tokens['common-blue-bg'],
  }),
  Lines: view({ flex: 1, gap: 2 }),
  Title: text({ fontSize: 15, lineHeight: 21, fontWeight: '500', color: tokens['common-primary'] }),
  Total: text({ fontSize: 12, fontWeight: 'normal', color: tokens['common-tertiary'] }),
  Info: text({ fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
  Heading: text({ marginTop: 16, fontSize: 16, lineHeight: 24, fontWeight: '600', color: tokens['common-primary'] }),
  Rule: text({ marginTop: 8, fontSize: 13, lineHeight: 20, color: tokens['common-secondary'] }),
}))

/** How many people the member may still ask to be friends, how to earn more, and how they are counted. */
export const AddFriendQuotaPopup = ({ visible, onClose }: Props) => (
  <PopupModal visible={visible} title="好友额度" singleBtn okText="我知道了" onOk={onClose} onClose={onClose}>
    {/* Nothing is asked before it opens. */}
    <QuotaContent />
  </PopupModal>
)

function QuotaContent() {
  const { data: balance, refresh: refreshBalance } = useReqBalance()
  const { data: tasks, refresh: refreshTasks } = useTaskList()
  // Purchases happen on other pages while this popup may still be open. Without these two
  // broadcasts it would go on showing the old numbers.
  useBroadcast(equityBought, refreshBalance)
  useBroadcast(membershipBought, refreshBalance)
  // Basic tasks come before reward tasks. The rows are keyed by act_type, so a type has to be
  // unique across both lists.
  const all = [...tasks.basicTasks, ...tasks.rewardTasks]
  // An award changes both sides: the balance grows and the task turns to received. The promise is
  // returned so that QuotaTaskRow can wait for both before its button is free again.
  const refresh = () => Promise.all([refreshBalance(), refreshTasks()])
  return (
    <Body>
      {buildQuotaItems(balance).map(item => (
        <QuotaRow key={item.biz} {...item} />
      ))}
      {all.length > 0 ? <Heading>做任务，得额度</Heading> : null}
      {all.map(task => (
        <QuotaTaskRow key={task.act_type} task={task} onReceived={refresh} />
      ))}
      <Heading>额度规则</Heading>
      {QUOTA_RULES.map(({ title, descList }) => (
        <Rule key={title}>{[title, ...descList].join('\n')}</Rule>
      ))}
    </Body>
  )
}

/**
 * The text decides whether there is a button, not the link: the basic quota has a btnUrl but an
 * empty btnText, and so shows none.
 */
function QuotaRow({ icon, title, titleDesc, desc, btnText, btnUrl }: QuotaItem) {
  const page = usePageContext()
  const { tokens } = useTheme()
  return (
    <Row>
      <Icon>
        <IconPicture kind={icon} size={18} color={tokens['common-blue']} />
      </Icon>
      <Lines>
        <Title>
          {title} {titleDesc ? <Total>{titleDesc}</Total> : null}
        </Title>
        <Info>{desc}</Info>
      </Lines>
      {btnText ? (
        <Button type="button_s_exact_gold_round" onClick={() => openSchemaThrottle(page, btnUrl)}>
          {btnText}
        </Button>
      ) : null}
    </Row>
  )
}
