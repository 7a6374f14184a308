/*
 * Draws grey bars in the place of the tab's header and of its friend block. The friend block sits
 * in the same ModuleBlock part that V7ModuleParts offers, so the placeholder shares that frame
 * with whatever else is built from it.
 */
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { SkeletonBlock } from '@/components/skeleton/SkeletonBlock'
import { V7ModuleParts } from '@/page/network/module/V7ModuleParts'

const { ModuleBlock } = V7ModuleParts
/**
 * The function takes no tokens because the part has nothing but a padding.
 */
const { Header } = makeParts(() => ({ Header: view({ paddingBottom: 5 }) }))

/** The shape of the tab's header. */
export const PlaceholderHeader = () => (
  <Header>
    <SkeletonBlock />
    <SkeletonBlock />
    <SkeletonBlock width={245} />
    <SkeletonBlock width={64} />
    <SkeletonBlock width={245} />
  </Header>
)

/** The shape of the block with the numbers of friends. */
export const PlaceholderFriendManage = () => (
  <ModuleBlock style={{ marginTop: 0, padding: 16 }}>
    <SkeletonBlock width={64} height={16} />
    <SkeletonBlock height={13} />
    <SkeletonBlock height={13} />
    <SkeletonBlock width={245} height={13} bottom={0} />
  </ModuleBlock>
)
