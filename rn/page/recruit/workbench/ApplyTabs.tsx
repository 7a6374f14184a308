/*
 * Shows the three lists of applicants as tabs, with a button at the end of the row that opens
 * further filters. The chosen tab is derived from `filter.rtype`, so a press only calls
 * `fetchData` and the mark moves once the owner passes a new filter. When `highlightType` names a
 * status that moves applicants to another list, a tip appears at that list's tab until the owner
 * takes the status back.
 */
import { useEffect, useState } from 'react'
import { IconPicture } from '@/components/icon/IconPicture'
import { TooltipBubble } from '@/components/overlay/TooltipBubble'
import { makeParts } from '@/components/parts/makeParts'
import { touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { useHintTurn } from '@/core/page/useHintTurn'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { RC_STATUS_ADOPT, RC_STATUS_INAPPROPRIATE } from '@/page/recruit/recruiterConstants'
import { APPLY_TAB, APPLY_TAB_KEY } from '@/page/recruit/talent/applicantTabs'
import { ApplicantFilterSheet } from '@/page/recruit/workbench/ApplicantFilterSheet'
import { Row, Tab, TabText } from '@/page/recruit/workbench/filterTabParts'
import type { ListFilter } from '@/page/recruit/workbench/workbenchLists'

interface Props {
  filter: ListFilter
  applyResumeTotal?: number
  /**
   * Gets only what was changed: `rtype` from a tab, or the two sheet fields from the filter sheet.
   */
  fetchData: (params: ListFilter) => void
  /** Points at the list of this status. */
  highlightType?: number
  /**
   * Called when the tip is closed or its time is up. The tip does not hide itself: the owner must
   * clear `highlightType` here.
   */
  onCloseHighlight?: () => void
}

const { More, Tip } = makeParts(() => ({
  More: touchable({ flexDirection: 'row', alignItems: 'center', gap: 2, marginLeft: 'auto', paddingVertical: 8 }),
  Tip: view({ position: 'absolute', bottom: '100%', width: 212 }, { right: { right: 0 }, left: { left: 0 } }),
}))

/** The name of a list of applicants. */
export function getTitle(key: string, applyResumeTotal = 0) {
  if (key === APPLY_TAB.CHAT) return '处理跟进中'
  if (key === APPLY_TAB.INAPPROPRIATE) return '不合适'
  // The count is capped to keep the tab narrow: 99 gives `待处理·99`, 100 gives `待处理·99+`, and 0 or a
  // missing total gives the bare name.
  return applyResumeTotal > 0 ? `待处理·${applyResumeTotal > 99 ? '99+' : applyResumeTotal}` : '待处理'
}

const applyTabs = [APPLY_TAB.UNPROCCESSED, APPLY_TAB.CHAT, APPLY_TAB.INAPPROPRIATE]
interface GoneTo {
  key: string
  tips: string
  position: 'bottomLeft' | 'bottomRight'
}

/**
 * Which tab an applicant went to, by the status just given. Statuses without an entry show no tip.
 * `position` also decides to which edge of the tab the tip is aligned.
 */
const goneTo: Partial<Record<number, GoneTo>> = {
  [RC_STATUS_ADOPT]: { key: APPLY_TAB.CHAT, tips: '通过初筛的候选人在这里查看', position: 'bottomLeft' },
  [RC_STATUS_INAPPROPRIATE]: {
    key: APPLY_TAB.INAPPROPRIATE,
    tips: '不合适的候选人在这里查看',
    position: 'bottomRight',
  },
}

/**
 * In milliseconds, counted from the moment the tip is visible.
 */
const highlightTime = 6000

/** The tab may have a hint of its own at that moment: then it comes after that one. */
function GoneTip({ tips, position, onClose }: Omit<GoneTo, 'key'> & { onClose?: () => void }) {
  const isShown = useHintTurn(true)
  // Goes through `useEffectEvent` so that the timer calls the newest `onClose`, though the effect
  // depends on `isShown` alone. With `onClose` as a dependency, each new function from the owner
  // would start the six seconds again.
  const close = useEffectEvent(() => onClose?.())
  useEffect(() => {
    // No timer runs while another hint has its turn; otherwise the tip could run out before
    // anybody saw it.
    if (!isShown) return
    const timer = setTimeout(close, highlightTime)
    // Stops the timer when the tip goes away early, so a late call cannot close a highlight that
    // came after it.
    return () => clearTimeout(timer)
  }, [isShown])
  if (!isShown) return null
  return (
    <Tip left={position === 'bottomLeft'} right={position === 'bottomRight'}>
      <TooltipBubble tips={tips} width={212} targetWidth={64} position={position} onClose={onClose} />
    </Tip>
  )
}

/** The lists of who has applied. */
export function ApplyTabs({ filter, applyResumeTotal, fetchData, highlightType = 0, onCloseHighlight }: Props) {
  const { tokens } = useTheme()
  const [visible, setVisible] = useState(false)
  const gone = goneTo[highlightType]
  // Either field set to 1 colours the button, so the recruiter can tell that the list is narrowed
  // while the sheet is closed.
  const isNarrowed = Boolean(filter.no_chat || filter.employee_promotion)
  const moreColor = isNarrowed ? tokens['common-blue'] : tokens['common-secondary']
  return (
    <Row accessibilityRole="tablist">
      {applyTabs.map(key => {
        const rtype = APPLY_TAB_KEY[key]
        // Also guards the press: tapping the chosen tab again does not fetch.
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
      <ApplicantFilterSheet
        visible={visible}
        filter={filter}
        onClose={() => setVisible(false)}
        onConfirm={params => {
          // The sheet leaves its closing to the owner, so it is hidden here before the new list is
          // asked for.
          setVisible(false)
          fetchData(params)
        }}
      />
    </Row>
  )
}
