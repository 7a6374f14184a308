/*
 * Asks the member how open he is for work and saves the answer with one tap. The options are
 * fetched first, and nothing is drawn until there are some. A choice runs through save and then
 * onSaved, which thanks the member and lets the list hide the card; the close button hides it
 * without a choice and has the server note that.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { Settling } from '@/components/touch/Settling'
import { AppConfig } from '@/core/config/AppConfig'
import { useRecord } from '@/core/list/useRecord'
import { toast } from '@/core/message/toast'
import { kel_post } from '@/core/request/kel_get'
import { refusalText } from '@/core/request/RequestError'
import { useTapOnce } from '@/core/util/useTapOnce'
import { HuntStateOptions } from '@/page/job/hunting/HuntStateOptions'
import { getHuntStates, guidanceStep1 } from '@/page/job/hunting/huntStateRequests'
import { useHuntStateChoice } from '@/page/job/hunting/useHuntStateChoice'
import { saveHuntState } from '@/page/job/huntingPreferenceApi'
import type { JobPing } from '@/page/job/jobPing'

interface Props {
  ping: JobPing
  /** The state that the member has. */
  huntStateId?: number
  /** The list hides it. */
  onClose?: () => void
}

const { Guide, Head, Title, Close } = makeParts(tokens => ({
  Guide: view({ gap: 12, padding: 16, backgroundColor: tokens['bg-card'] }),
  Head: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 }),
  Title: text({ flexShrink: 1, fontSize: 16, fontWeight: '600', lineHeight: 22, color: tokens['common-primary'] }),
  Close: touchable({}),
}))

/**
 * Stands outside the component so that each render hands useRecord the same function.
 */
const getStates = () => getHuntStates(guidanceStep1)

/** Lets the member say with one tap how open he is for other work. */
export function HuntStateGuide({ ping, huntStateId, onClose }: Props) {
  const { tokens } = useTheme()
  const { hunt_state_meta: options = [] } = useRecord({ fetcher: getStates }).data ?? {}

  const { chosenId, choose } = useHuntStateChoice({
    async save({ id, val }) {
      // Recorded before the request, so a failed attempt counts too; the success has its own
      // record in onSaved.
      ping('jobs_candidate_set_hunt_state', { hunt_state_id: id, prev_hunt_state_id: huntStateId, type: 'JobSearch' })
      await saveHuntState({ id, value: val }).catch(error => {
        // Throws again instead of swallowing the error, since a catch that returned would make a
        // failed save look like a finished one.
        throw refusalText(error, '网络错误，请重试')
      })
    },
    onSaved({ id }) {
      toast('设置成功~')
      onClose?.()
      ping('jobs_candidate_set_hunt_state_success', { hunt_state_id: id })
    },
  })
  // The card is hidden at once, without waiting for the server. If the flag can't be stored, the
  // error is dropped and the card stays closed for now.
  const closeHuntStateGuideCard = useTapOnce(() => {
    onClose?.()
    ping('jobs_hunt_state_guide_card_close')
    kel_post('jobs/update_flags', { jobListHuntStateGuideCard: true }, AppConfig.node).catch(() => {})
  })
  // Stands below the hooks, because React needs the same hooks in the same order on every render.
  if (options.length === 0) return null
  // The choice just made goes before the state handed in, and 0 stands for neither: with no choice
  // and a huntStateId of 3, option 3 is selected.
  return (
    <Settling>
      <Guide>
        <Head>
          <Title accessibilityRole="header">最近在看工作机会吗？</Title>
          <Close accessibilityLabel="关闭" hitSlop={12} onPress={closeHuntStateGuideCard}>
            <IconPicture kind="close" size={10} color={tokens['common-tertiary']} />
          </Close>
        </Head>
        <HuntStateOptions options={options} selectionStateId={chosenId ?? huntStateId ?? 0} onChoose={choose} />
      </Guide>
    </Settling>
  )
}
