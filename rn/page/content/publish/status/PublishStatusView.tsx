import { useEffect, useRef, useState } from 'react'
import { Animated } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { iconPictures } from '@/components/icon/iconPictures'
import { LoadingIcon } from '@/components/loader/LoadingIcon'
import { BottomProgressBar } from '@/components/motion/BottomProgressBar'
import { makeParts } from '@/components/parts/makeParts'
import { animatedView, image, text, touchable, view } from '@/components/parts/Part'
import { MarkedText } from '@/components/richText/MarkedText'
import { square } from '@/components/scale/square'
import { useTheme } from '@/components/theme/useTheme'
import { usePageContext } from '@/core/page/PageContext'
import { forRun } from '@/core/storage/runMemory'
import { batchpingback } from '@/core/tracking/pingUrls'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { useTapOnce } from '@/core/util/useTapOnce'
import { retryPublishTask } from '@/page/content/publish/queue/retryPublishTask'
import { SubmitSuccessTips } from '@/page/post/blocks/text/SubmitSuccessTips'
import { isTaskOnline, isTaskSending, PublishTaskStatus } from '@/page/record/feed/PublishTaskStatus'
import type { SuccessTip } from '@/page/record/feed/successTip'
import failed from '@/resource/publish/failed.png'

interface PublishStatusProps {
  local_task_status?: number
  /** From 0 to 100. */
  publish_progress?: number
  publish_error_msg?: string
  /** While it is on its way, in the place of how far it is. */
  publish_sending_msg?: string
  // What a card has to say of a success, under one of these names.
  publish_tip?: string
  publish_success_tip?: SuccessTip
  publish_success_msg?: string
  /** A second line of it, under anonymous posts. */
  publish_tip_for_fakename?: string
  publish_tip_show_pings?: string[]
  hash?: number | string
  // Cards name their post too.
  id?: number | string
  content_id?: string
  content_type?: 'realname' | 'gossip'
  is_company?: boolean
  /** Sends a failed post again, in the place of the queue's own way. */
  rePublishFeed?: () => void
  /** The post is online, and has been said to be. */
  onFinish?: () => void
  /** The line stays after a success too. */
  stays?: boolean
}

const { Frame, Line, Sign, Lines, Note, Second, Again, AgainText } = makeParts(tokens => ({
  Frame: animatedView({ overflow: 'hidden' }),
  Line: view({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 36,
    paddingVertical: 8,
    paddingHorizontal: 12,
    overflow: 'hidden',
    borderRadius: 8,
    marginBottom: 8,
    backgroundColor: tokens['bg-page'],
  }),
  Sign: image({ width: 15, height: 15 }),
  Lines: view({ flex: 1 }),
  Note: text({ fontSize: 13, lineHeight: 18, color: tokens['common-primary'] }),
  Second: text({ fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
  Again: touchable({ marginVertical: -8, paddingVertical: 8 }),
  AgainText: text({ fontSize: 13, lineHeight: 18, fontWeight: '500', color: tokens['common-blue'] }),
}))

/** How long a success is shown, and how long it takes to leave, in milliseconds. */
const reading = 2500
const leaving = 300

/** The posts whose success was shown: a card that is scrolled away and back does not begin again. */
const finished = forRun(() => new Set<number | string>())

const tipOf = ({ publish_success_tip: tip, publish_tip, publish_success_msg }: PublishStatusProps) =>
  (typeof tip === 'object' ? tip.text : tip) || publish_tip || publish_success_msg || '发布成功'

/** What the member can do next with the post. */
const nextStepOf = ({ publish_success_tip: tip }: PublishStatusProps) =>
  typeof tip === 'object' && tip.btn_text ? tip : undefined

/** Whoever is offered a way on needs time to take it. */
const leadsOn = (tip = '') => /<dref|https?:/.test(tip)

/** Says over a card how its post fares on the way: how far it is, why it failed, or that it is online, for a moment. */
export function PublishStatusView(props: PublishStatusProps) {
  const {
    local_task_status: status,
    hash = '',
    publish_tip_show_pings,
    onFinish,
    stays = Boolean(nextStepOf(props)) || leadsOn(tipOf(props)) || leadsOn(props.publish_tip_for_fakename),
  } = props
  const context = usePageContext()
  const [fadeOutFinish, setFinished] = useState(() => !stays && finished().has(hash))
  const [shown] = useState(() => new Animated.Value(1))
  const height = useRef(0)
  const isOnline = isTaskOnline(status)

  const finish = useEffectEvent(() => {
    if (hash) finished().add(hash)
    if (!stays) setFinished(true)
    onFinish?.()
  })
  const sendShowPings = useEffectEvent(() => batchpingback(publish_tip_show_pings, context))
  useEffect(() => {
    const wasTold = stays && finished().has(hash)
    if (!isOnline || fadeOutFinish || wasTold) return
    sendShowPings()
    // The height moves too, which the native side cannot do.
    const leave = Animated.timing(shown, { toValue: 0, duration: leaving, useNativeDriver: false })
    const timer = setTimeout(() => (stays ? finish() : leave.start(({ finished }) => finished && finish())), reading)
    return () => {
      clearTimeout(timer)
      leave.stop()
    }
  }, [isOnline, fadeOutFinish, stays, shown, hash])

  if (fadeOutFinish) return null
  const isLeaving = isOnline && !stays
  return (
    <Frame
      onLayout={({ nativeEvent }) => {
        height.current = Math.max(height.current, nativeEvent.layout.height)
      }}
      style={isLeaving && { opacity: shown, maxHeight: Animated.multiply(shown, height.current || 60) }}
    >
      {isOnline ? renderSuccess(props) : null}
      {isTaskSending(status) ? renderProgress(props) : null}
      {status === PublishTaskStatus.FAILED ? <Failure {...props} /> : null}
    </Frame>
  )
}

const renderSuccess = (props: PublishStatusProps) => {
  const tip = tipOf(props)
  const second = props.publish_tip_for_fakename
  const nextStep = nextStepOf(props)
  return (
    <Line>
      <SuccessSign />
      <Lines>
        {leadsOn(tip) ? <MarkedText text={tip} fontSize={13} lineHeight={18} /> : <Note>{tip}</Note>}
        {leadsOn(second) ? <MarkedText text={second} fontSize={12} lineHeight={17} /> : null}
        {second && !leadsOn(second) ? <Second>{second}</Second> : null}
      </Lines>
      {nextStep ? (
        <SubmitSuccessTips
          contentType={props.content_type ?? 'realname'}
          contentId={props.content_id ?? props.id}
          isCompany={props.is_company}
          data={nextStep}
        />
      ) : null}
    </Line>
  )
}

const renderProgress = ({ publish_progress = 0, publish_sending_msg }: PublishStatusProps) => (
  <Line>
    {publish_sending_msg ? <SendingSign /> : null}
    <Lines>
      <Note>
        {publish_sending_msg ?? (publish_progress > 0 ? `正在发布 ${Math.floor(publish_progress)}%` : '等待发布')}
      </Note>
    </Lines>
    <BottomProgressBar progress={publish_progress} />
  </Line>
)

function Failure({ publish_error_msg, hash, rePublishFeed }: PublishStatusProps) {
  const sendAgain = useTapOnce(() => (rePublishFeed ? rePublishFeed() : retryPublishTask(hash)))
  return (
    <Line>
      <Sign source={failed} />
      <Lines>
        <Note>{publish_error_msg || '发布失败，请稍后重试'}</Note>
      </Lines>
      <Again onPress={sendAgain}>
        <AgainText>重新发布</AgainText>
      </Again>
    </Line>
  )
}

function SuccessSign() {
  const { tokens } = useTheme()
  return <IconPicture kind="tick" size={15} color={tokens['common-green']} />
}

function SendingSign() {
  const { tokens } = useTheme()
  return <LoadingIcon source={iconPictures.loading} tintColor={tokens['common-secondary']} style={square(15)} />
}
