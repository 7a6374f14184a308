import { type ReactNode, useState } from 'react'
import { Animated } from 'react-native'
import { AnimatedTitleBar } from '@/components/bar/AnimatedTitleBar'
import { BAR_HEIGHT } from '@/components/bar/barHeight'
import { KTScrollView } from '@/components/list/KTScrollView'
import { Page } from '@/components/page/Page'

interface Props {
  children: ReactNode
  /** Stays at the lower edge. */
  footer?: ReactNode
  /** The last of the content is near. */
  onEndReached?: () => void
}

/** From where a further page is asked for. */
const margin = 400

/** What the pages of super exposure stand in. */
export function PositionSuperExposureContainer({ children, footer, onEndReached }: Props) {
  const [scrollY] = useState(() => new Animated.Value(0))
  return (
    <Page showTitleBar={false}>
      <KTScrollView
        isMainScrollView
        scrollEventThrottle={100}
        contentContainerStyle={underBar}
        onScroll={({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
          scrollY.setValue(contentOffset.y)
          if (contentOffset.y + layoutMeasurement.height > contentSize.height - margin) onEndReached?.()
        }}
      >
        {children}
      </KTScrollView>
      <AnimatedTitleBar animateScrollY={scrollY} title="职位超级曝光" />
      {footer}
    </Page>
  )
}

const underBar = { flexGrow: 1, paddingTop: BAR_HEIGHT + 12 }
