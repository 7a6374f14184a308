/*
 * Shows how complete the profile is, as a bar and a percentage, with one task to do next if there
 * is one. It starts no animation of its own: the caller passes height, shift and opacity, and the
 * frame applies them. `Task` reports when it is first seen and when its button is tapped, and
 * leaves the way onward to the task's own `goto`.
 */
import type { Animated } from 'react-native'
import { FirstShowView } from '@/components/layout/FirstShowView'
import { makeParts } from '@/components/parts/makeParts'
import { animatedView, image, text, touchable, view } from '@/components/parts/Part'
import { ping } from '@/core/tracking/ping'
import { useTapOnce } from '@/core/util/useTapOnce'
import type { ProfileCompletionItem } from '@/page/person/completionTasks'

/**
 * Takes a bare animated value as well as one interpolated from it, since `ImproveBlock` passes
 * both kinds.
 */
type Motion = Animated.Value | Animated.AnimatedInterpolation<number>

interface Props {
  /** In percent. */
  completion_rate?: number
  /** What to add first; nothing is left without it. */
  swipableCard?: ProfileCompletionItem
  /**
   * A layout property, so the value behind it must not run on the native driver. In `ImproveBlock`
   * the other two come from the same value and share that limit.
   */
  height: Motion
  translateY: Motion
  opacity: Motion
}

/**
 * `Frame` clips its content, so the card is uncovered as the height grows from 0 instead of
 * spilling over its surroundings. `ProgressLineWrapper` clips the line in the same way, which
 * keeps its ends round.
 */
const {
  Frame,
  ImproveWrapper,
  ImproveProfileTitle,
  ImproveProfileTip,
  ProgressWrapper,
  ProgressLineWrapper,
  ProgressLine,
  RateText,
  ImproveContentArea,
  Icon,
  ImproveContentText,
  ImproveBtn,
  ImproveBtnText,
} = makeParts(tokens => ({
  Frame: animatedView({ marginTop: 36, overflow: 'hidden' }),
  ImproveWrapper: view({ padding: 16, borderRadius: 16, backgroundColor: tokens['bg-card'] }),
  ImproveProfileTitle: text({ fontSize: 16, lineHeight: 22, fontWeight: '600', color: tokens['common-primary'] }),
  ImproveProfileTip: text({ marginTop: 4, fontSize: 13, lineHeight: 18, color: tokens['common-tertiary'] }),
  ProgressWrapper: view({ flexDirection: 'row', alignItems: 'center', gap: 10, marginTop: 14 }),
  ProgressLineWrapper: view({
    flex: 1,
    height: 6,
    borderRadius: 3,
    overflow: 'hidden',
    backgroundColor: tokens['common-border'],
  }),
  ProgressLine: view({ height: 6, borderRadius: 3, backgroundColor: tokens['common-main'] }),
  RateText: text({ fontSize: 13, lineHeight: 18, color: tokens['common-blue'] }),
  ImproveContentArea: view({ flexDirection: 'row', alignItems: 'center', gap: 10, marginTop: 16 }),
  Icon: image({ width: 24, height: 24 }),
  ImproveContentText: text({ flex: 1, fontSize: 14, lineHeight: 20, color: tokens['common-primary'] }),
  ImproveBtn: touchable({
    paddingVertical: 6,
    paddingHorizontal: 14,
    borderRadius: 15,
    backgroundColor: tokens['common-blue-bg'],
  }),
  ImproveBtnText: text({ fontSize: 13, lineHeight: 18, fontWeight: '600', color: tokens['common-blue'] }),
}))

/** How far the profile is filled in, and what to add next. */
export const ImproveProfileProgress = ({ completion_rate = 0, swipableCard, height, translateY, opacity }: Props) => (
  <Frame style={{ height, opacity, transform: [{ translateY }] }}>
    <ImproveWrapper>
      <ImproveProfileTitle>完善个人资料，获得擦一擦资格</ImproveProfileTitle>
      <ImproveProfileTip>完善后更有助于人脉曝光</ImproveProfileTip>
      <ProgressWrapper>
        <ProgressLineWrapper>
          <ProgressLine style={{ width: `${completion_rate}%` }} />
        </ProgressLineWrapper>
        <RateText>{`${completion_rate}%`}</RateText>
      </ProgressWrapper>
      {swipableCard ? <Task key={swipableCard.key} task={swipableCard} /> : null}
    </ImproveWrapper>
  </Frame>
)

/**
 * Its parent keys it by the task's key, so the next task mounts anew and has its own first showing
 * to report.
 */
function Task({ task }: { task: ProfileCompletionItem }) {
  // The local `suggestion` is the task's key, for tracking; the words on screen come from
  // `task.suggestion`.
  const { key: suggestion, titleIcon, txt, goto } = task
  const open = useTapOnce(() => {
    // Reported first, so the tap is sent off before `goto` leads away.
    ping({ event_name: 'card_wipe_page.perfect_info.add.click', suggestion })
    goto({ from: 'profile_cayica_grade' })
  })
  return (
    <FirstShowView onFirstShow={() => ping({ event_name: 'card_wipe_page.bottom.perfect_info.show', suggestion })}>
      <ImproveContentArea>
        {titleIcon ? <Icon source={{ uri: titleIcon }} /> : null}
        <ImproveContentText numberOfLines={2}>
          {task.suggestion}
          {task.suggestionTitle}
        </ImproveContentText>
        <ImproveBtn activeOpacity={0.7} onPress={open}>
          <ImproveBtnText>{txt}</ImproveBtnText>
        </ImproveBtn>
      </ImproveContentArea>
    </FirstShowView>
  )
}
