import { useEffect, useState } from 'react'
import { Button } from '@/components/button/Button'
import { ChoiceChips } from '@/components/choice/ChoiceChips'
import { IconPicture } from '@/components/icon/IconPicture'
import { PopupModal } from '@/components/overlay/PopupModal'
import { TooltipBubble } from '@/components/overlay/TooltipBubble'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { useHintTurn } from '@/core/page/useHintTurn'
import { ping } from '@/core/tracking/ping'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { RC_STATUS_ADOPT, RC_STATUS_INAPPROPRIATE } from '@/page/recruit/recruiterConstants'
import { APPLY_TAB, APPLY_TAB_KEY, INAPPROPRIATE_TAB, TAB, type TabKey } from '@/page/recruit/talent/applicantTabs'
import { CANCHAT_TYPE, type ListFilter, VISITOR_TYPE } from '@/page/recruit/workbench/workbenchLists'

interface Props {
  selectTab?: TabKey
  /** What is chosen in this tab. */
  filter: ListFilter
  applyResumeTotal?: number
  badgeData?: { can_chat_badge?: number; job_visitor_badge?: number }
  fetchData: (params: ListFilter) => void
  /** Points at the list of this status. */
  highlightType?: number
  onCloseHighlight?: () => void
}

const { Row, Tab, TabText, More, Tip, Sheet, Foot, Half, Dot } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', alignItems: 'center', gap: 8, height: 44, paddingHorizontal: 12 }),
  Tab: touchable(
    { justifyContent: 'center', height: 28, paddingHorizontal: 12, borderRadius: 14 },
    { chosen: { backgroundColor: tokens['tag-selected-bg'] } },
  ),
  TabText: text(
    { fontSize: 13, color: tokens['common-secondary'] },
    { chosen: { fontWeight: '500', color: tokens['common-blue'] } },
  ),
  More: touchable({ flexDirection: 'row', alignItems: 'center', gap: 2, marginLeft: 'auto', paddingVertical: 8 }),
  Tip: view({ position: 'absolute', bottom: '100%', width: 212 }, { right: { right: 0 }, left: { left: 0 } }),
  Sheet: view({ gap: 24, paddingHorizontal: 20, paddingTop: 8, paddingBottom: 20 }),
  Foot: view({ flexDirection: 'row', gap: 16, paddingTop: 12, paddingHorizontal: 16 }),
  Half: view({ flex: 1 }),
  Dot: view({
    position: 'absolute',
    top: 4,
    right: 6,
    width: 6,
    height: 6,
    borderRadius: 3,
    backgroundColor: tokens['common-red'],
  }),
}))

/** The name of a list of applicants. */
export function getTitle(key: string, applyResumeTotal = 0) {
  if (key === APPLY_TAB.CHAT) return '处理跟进中'
  if (key === APPLY_TAB.INAPPROPRIATE) return '不合适'
  return applyResumeTotal > 0 ? `待处理·${applyResumeTotal > 99 ? '99+' : applyResumeTotal}` : '待处理'
}

const applyTabs = [APPLY_TAB.UNPROCCESSED, APPLY_TAB.CHAT, APPLY_TAB.INAPPROPRIATE]
interface GoneTo {
  key: string
  tips: string
  position: 'bottomLeft' | 'bottomRight'
}

const goneTo: Partial<Record<number, GoneTo>> = {
  [RC_STATUS_ADOPT]: { key: APPLY_TAB.CHAT, tips: '通过初筛的候选人在这里查看', position: 'bottomLeft' },
  [RC_STATUS_INAPPROPRIATE]: {
    key: APPLY_TAB.INAPPROPRIATE,
    tips: '不合适的候选人在这里查看',
    position: 'bottomRight',
  },
}

const highlightTime = 6000

/** The tab may have a hint of its own at that moment: then it comes after that one. */
function GoneTip({ tips, position, onClose }: Omit<GoneTo, 'key'> & { onClose?: () => void }) {
  const isShown = useHintTurn(true)
  const close = useEffectEvent(() => onClose?.())
  useEffect(() => {
    if (!isShown) return
    const timer = setTimeout(close, highlightTime)
    return () => clearTimeout(timer)
  }, [isShown])
  if (!isShown) return null
  return (
    <Tip left={position === 'bottomLeft'} right={position === 'bottomRight'}>
      <TooltipBubble tips={tips} width={212} targetWidth={64} position={position} onClose={onClose} />
    </Tip>
  )
}

/** Chooses a list within a tab of the workbench, and narrows it down. */
export function ApplicantFilterBar({ selectTab = TAB.RECOMMEND, ...bar }: Props) {
  if (selectTab === TAB.APPLY) return <ApplyTabs {...bar} />
  return selectTab === TAB.INTERACTIVE ? <InteractionTabs {...bar} /> : null
}

function ApplyTabs({
  filter,
  applyResumeTotal,
  fetchData,
  highlightType = 0,
  onCloseHighlight,
}: Omit<Props, 'selectTab'>) {
  const { tokens } = useTheme()
  const [visible, setVisible] = useState(false)
  const gone = goneTo[highlightType]
  const isNarrowed = Boolean(filter.no_chat || filter.employee_promotion)
  const moreColor = isNarrowed ? tokens['common-blue'] : tokens['common-secondary']
  return (
    <Row accessibilityRole="tablist">
      {applyTabs.map(key => {
        const rtype = APPLY_TAB_KEY[key]
        const isChosen = filter.rtype === rtype
        return (
          <Tab
            key={key}
            accessibilityRole="tab"
            aria-selected={isChosen}
            chosen={isChosen}
            onPress={() => isChosen || fetchData({ rtype })}
          >
            <TabText chosen={isChosen}>{getTitle(key, applyResumeTotal)}</TabText>
            {gone?.key === key ? (
              <GoneTip tips={gone.tips} position={gone.position} onClose={onCloseHighlight} />
            ) : null}
          </Tab>
        )
      })}
      <More accessibilityRole="button" hitSlop={8} onPress={() => setVisible(true)}>
        <TabText chosen={isNarrowed}>更多</TabText>
        <IconPicture kind="down" size={12} color={moreColor} />
      </More>
      <FilterSheet
        visible={visible}
        filter={filter}
        onClose={() => setVisible(false)}
        onConfirm={params => {
          setVisible(false)
          fetchData(params)
        }}
      />
    </Row>
  )
}

interface SheetProps {
  visible: boolean
  filter: ListFilter
  onClose: () => void
  onConfirm: (params: ListFilter) => void
}

/** It changes the list only when the recruiter confirms. */
function FilterSheet({ visible, filter, onClose, onConfirm }: SheetProps) {
  const { no_chat = 0, employee_promotion = 0 } = filter
  const [chosen, choose] = useState({ no_chat, employee_promotion })
  return (
    <PopupModal
      visible={visible}
      title="更多筛选"
      showTitleLine={false}
      style={sheetSize}
      footer={
        <Foot>
          <Half>
            <Button type="button_xl_block_gray_round" onClick={() => choose({ no_chat: 0, employee_promotion: 0 })}>
              重置
            </Button>
          </Half>
          <Half>
            <Button type="button_xl_block_black_round" onClick={() => onConfirm(chosen)}>
              确定
            </Button>
          </Half>
        </Foot>
      }
      modalShow={() => choose({ no_chat, employee_promotion })}
      onClose={onClose}
    >
      <Sheet>
        <ChoiceChips
          title="沟通状态"
          isSingle
          options={chatOptions}
          chosen={[chosen.no_chat]}
          onToggle={no_chat => {
            if (no_chat) ping('job_index_recruiter.apply.not_communicated.click')
            choose({ ...chosen, no_chat })
          }}
        />
        <ChoiceChips
          title="投递来源"
          isSingle
          options={sourceOptions}
          chosen={[chosen.employee_promotion]}
          onToggle={employee_promotion => {
            if (employee_promotion) ping('job_index_recruiter.apply.employee_promotion.click')
            choose({ ...chosen, employee_promotion })
          }}
        />
      </Sheet>
    </PopupModal>
  )
}

const sheetSize = { minHeight: 324 }

const any = { value: 0, label: '不限' }
const chatOptions = [any, { value: 1, label: '未沟通' }]
const sourceOptions = [any, { value: 1, label: '员工推广' }]

const interactionTabs = [
  { key: INAPPROPRIATE_TAB.CANCHAT, type: CANCHAT_TYPE, name: '可以聊', badge: 'can_chat_badge', event: 'talk_enable' },
  {
    key: INAPPROPRIATE_TAB.VISITOR,
    type: VISITOR_TYPE,
    name: '职位访客',
    badge: 'job_visitor_badge',
    event: 'jd_visitor',
  },
] as const

function InteractionTabs({ filter, badgeData = {}, fetchData }: Omit<Props, 'selectTab'>) {
  const inappropriateNoChatClick = ({ type, badge, event }: (typeof interactionTabs)[number]) => {
    const is_read = Number(!badgeData[badge])
    fetchData({ job_application_type: type })
    ping(`job_index_recruiter.interaction.${event}.click`, { is_read })
  }
  return (
    <Row accessibilityRole="tablist">
      {interactionTabs.map(tab => {
        const isChosen = filter.job_application_type === tab.type
        return (
          <Tab
            key={tab.key}
            accessibilityRole="tab"
            aria-selected={isChosen}
            chosen={isChosen}
            onPress={() => isChosen || inappropriateNoChatClick(tab)}
          >
            <TabText chosen={isChosen}>{tab.name}</TabText>
            {badgeData[tab.badge] ? <Dot /> : null}
          </Tab>
        )
      })}
    </Row>
  )
}
