import { memo, type ReactNode } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { BlockLoader } from '@/components/page/BlockLoader'
import { PaneState } from '@/components/tab/PaneState'
import { InView } from '@/core/exposure/InView'
import { JobEmptyNotice } from '@/page/job/detail/piece/JobEmptyNotice'
import type { useJobPager } from '@/page/job/slide/useJobPager'

interface Props {
  pager: ReturnType<typeof useJobPager>
  /** Keeps its identity: a job is drawn anew only when it comes near. */
  renderJob: (ejid: string) => ReactNode
  /** Back to where the member came from. */
  leave: () => void
}

interface PaneProps extends Pick<Props, 'renderJob'> {
  ejid: string
  width: number
  /** How many jobs lie between it and the one in view. */
  distance: number
}

const Pane = memo(
  ({ ejid, width, distance, renderJob }: PaneProps) => (
    <View aria-hidden={distance !== 0} style={[styles.pane, { width }]}>
      {distance <= 1 ? <PaneState isActive={distance === 0}>{renderJob(ejid)}</PaneState> : null}
    </View>
  ),
  (before, now) =>
    before.width === now.width &&
    before.renderJob === now.renderJob &&
    Math.min(before.distance, 2) === Math.min(now.distance, 2),
)

/** Jobs side by side. Only the one in view and its neighbours are drawn; behind the last one stands what follows. */
export function SlideList({ pager, renderJob, leave }: Props) {
  const { entries, current, status, width, setWidth, scrollProps, loadNext } = pager
  const isOver = entries.at(-1)?.isLatest ?? status === 'success'
  return (
    <InView mode="scrollView">
      <Animated.ScrollView
        {...scrollProps}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        style={styles.whole}
        onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && setWidth(layout.width)}
      >
        {entries.map(({ ejid }, index) => (
          <Pane key={ejid} ejid={ejid} width={width} distance={Math.abs(index - current)} renderJob={renderJob} />
        ))}
        <View aria-hidden={current < entries.length} style={[styles.pane, { width }]}>
          {isOver ? (
            <JobEmptyNotice text="没有更多职位了" buttonText="返回" buttonOnPress={leave} wrapperStyle={styles.whole} />
          ) : (
            <BlockLoader status={status === 'error' ? 'error' : 'loading'} onErrorClick={loadNext} />
          )}
        </View>
      </Animated.ScrollView>
    </InView>
  )
}

const styles = StyleSheet.create({ whole: { flex: 1 }, pane: { height: '100%' } })
