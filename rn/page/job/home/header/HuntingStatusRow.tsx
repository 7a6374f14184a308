/*
 * Shows the member's hunting status, or a tip in its place, beside a button to all settings. A
 * loaded config that carries a dot makes an effect write the time and a raised count into a flag,
 * without waiting for the row to be seen. A tap clears the dot through setHuntingData, records the
 * click and opens the SetHunting screen with the id of the current state. While loading, the data
 * counts as empty, so there is no dot, no tip and no flag to write.
 */
import { useEffect } from 'react'
import { Avatar } from '@/components/avatar/Avatar'
import { IconPicture } from '@/components/icon/IconPicture'
import { FirstShowView } from '@/components/layout/FirstShowView'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { CountBadge } from '@/components/tag/CountBadge'
import { useTheme } from '@/components/theme/useTheme'
import { toJson } from '@/core/host/Json'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { useTapOnce } from '@/core/util/useTapOnce'
import type { HuntingData } from '@/page/job/home/JobHeaderStore'
import type { JobPing } from '@/page/job/jobPing'
import { updateTimeFlags } from '@/page/job/updateTimeFlags'

interface Props {
  huntingData: HuntingData
  avatar?: string
  loading: boolean
  /** Whether it counts as shown. */
  isRecorded: boolean
  ping: JobPing
  /**
   * Called with the whole record and not with a patch, so the fields that do not change must be
   * copied along.
   */
  setHuntingData: (data: HuntingData) => void
  onMore: () => void
}

const { Row, Status, Words, Tip, More, MoreWords } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: 12, gap: 12 }),
  Status: touchable(
    { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 8 },
    { tipped: { paddingRight: 8, borderRadius: 14, backgroundColor: tokens['common-blue-bg'] } },
  ),
  Words: text({ flexShrink: 1, fontSize: 15, fontWeight: '600', lineHeight: 22, color: tokens['common-primary'] }),
  Tip: text({ flexShrink: 1, fontSize: 13, lineHeight: 20, color: tokens['common-blue'] }),
  More: touchable({ flexDirection: 'row', alignItems: 'center', gap: 2 }),
  MoreWords: text({ fontSize: 13, lineHeight: 20, color: tokens['common-secondary'] }),
}))

/**
 * Stands in for the status while loading and when hunt_state has no value.
 */
const unknown = '请选择求职状态'

/** Whether the member looks for work, or what there is to add to that; beside it the way to all settings. */
export function HuntingStatusRow(props: Props) {
  const { huntingData, avatar, loading, isRecorded, ping, setHuntingData, onMore } = props
  const page = usePageContext()
  const { tokens } = useTheme()
  // Emptying the record here lets each value below fall to its default, so no further check for
  // loading is needed for the words, the tip or the dot.
  const { hunt_state, job_hunting_entrance_enhanced, huntingConfigInfo }: HuntingData = loading ? {} : huntingData
  const { entrance_tip_type = 0 } = job_hunting_entrance_enhanced ?? {}
  const { dot = false, rightTextMap = {} } = huntingConfigInfo ?? {}
  // Types 1 to 4 look up their text in rightTextMap: type 2 shows rightTextMap[2]. Type 0, which
  // is also the default, or a type without a text leaves this falsy, and the status words are
  // drawn instead.
  const tip = entrance_tip_type >= 1 && entrance_tip_type <= 4 && rightTextMap[entrance_tip_type]

  const updateDotTimestamp = useEffectEvent((info: HuntingData['huntingConfigInfo']) => {
    if (!info?.dot) return
    const { currentValue, timesInfo } = info
    // Time and count joined by a comma: a former num of 2 is written as 3, and a missing one
    // starts at 1.
    const shown = `${Date.now()},${(timesInfo?.num ?? 0) + 1}`
    // The former value is spread first, so that the other keys in the flag survive and
    // job_hunting_dot alone is replaced.
    const customValue = toJson({ ...currentValue, job_hunting_dot: shown })
    updateTimeFlags('accessPositionDetails', page, { customValue })
  })
  // Once for each record that was loaded: the preference form writes into the same flag.
  useEffect(() => updateDotTimestamp(huntingConfigInfo), [huntingConfigInfo])

  // Clearing the dot creates a new huntingConfigInfo, which runs the effect above again; it
  // returns at once because dot is now false. The copy is made from the full prop, and the row is
  // disabled while loading.
  const open = useTapOnce(() => {
    if (dot) setHuntingData({ ...huntingData, huntingConfigInfo: { ...huntingConfigInfo, dot: false } })
    ping('job_index_seeker.vajra_position.set_hunting_entrance.click')
    openSchemaThrottle(page, screenRoute('SetHunting', { huntStateId: hunt_state?.id }))
  })
  const tellShow = () => {
    const fields = { dot, huntState: hunt_state, entranceTipType: entrance_tip_type }
    ping('job_index_seeker.vajra_position.set_hunting_entrance.show', fields)
  }
  return (
    <Row>
      <FirstShowView onFirstShow={isRecorded ? tellShow : undefined} style={shrinks}>
        <Status tipped={Boolean(tip)} disabled={loading} activeOpacity={0.8} hitSlop={8} onPress={open}>
          <Avatar uri={loading ? undefined : avatar} shape="round" border style={face} />
          {tip && entrance_tip_type === 1 ? <IconPicture kind="plus" size={12} color={tokens['common-blue']} /> : null}
          {tip ? <Tip numberOfLines={1}>{tip}</Tip> : <Words numberOfLines={1}>{hunt_state?.value || unknown}</Words>}
          {tip ? <IconPicture kind="right" size={12} color={tokens['common-blue']} /> : null}
          <CountBadge dot show={Boolean(dot)} />
        </Status>
      </FirstShowView>
      <More activeOpacity={0.8} hitSlop={8} onPress={onMore}>
        <MoreWords>更多</MoreWords>
        <IconPicture kind="right" size={12} color={tokens['common-tertiary']} />
      </More>
    </Row>
  )
}

const face = { width: 28, height: 28 }
/**
 * The wrapper has to shrink as well as the touchable inside it, since views in React Native do not
 * shrink by default. Otherwise a long tip could push the settings button out of the row.
 */
const shrinks = { flexShrink: 1 }
