/*
 * Stacks three placeholder sections while `loading` is set and otherwise draws nothing.
 */
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'
import { PlaceholderSection } from '@/components/skeleton/PlaceholderSection'

/**
 * `scaleSize` halves, so 8 is left under each section, the last one too.
 */
const { List, Section } = makeParts(() => ({
  List: view({}),
  Section: view({ marginBottom: scaleSize(16) }),
}))

/** Three sections, while the real ones load. */
export const PlaceholderList = ({ loading }: { loading?: boolean }) =>
  loading ? (
    <List>
      {[0, 1, 2].map(key => (
        <Section key={key}>
          <PlaceholderSection />
        </Section>
      ))}
    </List>
  ) : null
