/*
 * Draws four grey lines, and three tabs above them when asked. Its sizes are shares of a 393-wide
 * drawing, so they grow and shrink with the window's width as it was at the start.
 */
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { vw393 } from '@/components/scale/design750'
import { SkeletonBlock } from '@/components/skeleton/SkeletonBlock'

/**
 * Below tabs the body moves up by 10 instead of 2. With its padding of 12, the first line then
 * begins at 42 - 10 + 12 = 44 in the drawing.
 */
const { Frame, Tabs, Body } = makeParts(tokens => ({
  Frame: view({ backgroundColor: tokens['bg-card'] }),
  Tabs: view({
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: vw393(8),
    height: vw393(42),
    paddingLeft: vw393(12),
    paddingTop: vw393(6),
  }),
  Body: view(
    {
      marginTop: vw393(-2),
      paddingHorizontal: vw393(12),
      paddingTop: vw393(12),
      paddingBottom: vw393(24),
    },
    { belowTabs: { marginTop: vw393(-10) } },
  ),
}))

/**
 * One element serves all three places. They are fixed children, so they need no keys.
 */
const tab = <SkeletonBlock width={vw393(56)} height={vw393(28)} borderRadius={vw393(14)} bottom={0} />
const line = vw393(12)

/** The shape of a short text, under tabs or alone. */
export const FeedSkeleton = ({ showTabs }: { showTabs?: boolean }) => (
  <Frame>
    {showTabs ? (
      <Tabs>
        {tab}
        {tab}
        {tab}
      </Tabs>
    ) : null}
    <Body belowTabs={showTabs}>
      <SkeletonBlock width={vw393(182)} height={vw393(16)} bottom={vw393(12)} />
      <SkeletonBlock width={vw393(361)} height={line} />
      <SkeletonBlock width={vw393(361)} height={line} />
      <SkeletonBlock width={vw393(92)} height={line} bottom={0} />
    </Body>
  </Frame>
)
