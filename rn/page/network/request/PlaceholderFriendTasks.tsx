/*
 * Draws the outline of a request card from skeleton blocks: a title, a picture with three lines
 * beside it and two buttons. PendingTasksBlock shows it while loading if hasPlaceholder is set.
 */
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { SkeletonBlock } from '@/components/skeleton/SkeletonBlock'
import { V7ModuleParts } from '@/page/network/module/V7ModuleParts'

const { ModuleBlock } = V7ModuleParts
const { Person, Lines, Buttons } = makeParts(() => ({
  Person: view({ flexDirection: 'row' }),
  Lines: view({ marginLeft: 10 }),
  Buttons: view({ flexDirection: 'row', justifyContent: 'space-between' }),
}))
/**
 * Equals the padding of the loaded block, so the content keeps its inset when it takes over.
 */
const inside = { padding: 16 }

/** The shape of the block of requests. */
export default function PlaceholderFriendTasks() {
  // The testID is also that of the loaded V7 block, so finding it does not prove that requests
  // have arrived.
  return (
    <ModuleBlock testID="network-v7-pending-module" style={inside}>
      <SkeletonBlock width={64} height={16} bottom={16} />
      <Person>
        <SkeletonBlock width={59} height={59} borderRadius={8} />
        <Lines>
          <SkeletonBlock width={102} />
          <SkeletonBlock width={157} />
          <SkeletonBlock width={157} bottom={16} />
        </Lines>
      </Person>
      <Buttons>
        <SkeletonBlock width={143} height={37} borderRadius={20} bottom={0} />
        <SkeletonBlock width={143} height={37} borderRadius={20} bottom={0} />
      </Buttons>
    </ModuleBlock>
  )
}
