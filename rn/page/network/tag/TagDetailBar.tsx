/*
 * Puts the way back, the search entry and the subscribe button in a bar that floats over a tag's
 * page. One flag from the parent switches all of them between two looks: white on a clear ground
 * over the coloured head, and theme colours on the page's ground once the head is gone.
 */
import { BackButton } from '@/components/bar/BackButton'
import { useStatusBarStyle } from '@/components/bar/useStatusBarStyle'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { STATUS_BAR_HEIGHT } from '@/components/theme/textStyles'
import { useTheme } from '@/components/theme/useTheme'
import type { NetworkTag } from '@/page/network/tag/NetworkTag'
import { SubscribeTag } from '@/page/network/tag/SubscribeTag'
import { TagSearchEntry } from '@/page/network/tag/TagSearchEntry'

interface Props {
  tag: NetworkTag
  /** The head of the page has been scrolled away: the bar has a ground of its own. */
  shouldShowAll: boolean
}

/**
 * The height includes the status bar and the padding takes it off again, so 44 remain for the
 * buttons: with a status bar of 24 the bar is 68 high. Being absolute, it takes no room, and the
 * head must leave space for it.
 */
const { Bar } = makeParts(tokens => ({
  Bar: view(
    {
      position: 'absolute',
      top: 0,
      right: 0,
      left: 0,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 8,
      height: STATUS_BAR_HEIGHT + 44,
      paddingTop: STATUS_BAR_HEIGHT,
      paddingRight: 12,
    },
    { shown: { backgroundColor: tokens['bg-page'] } },
  ),
}))

/** Lies over the head of a tag's page. */
export function TagDetailBar({ tag, shouldShowAll }: Props) {
  const { tokens, isDark } = useTheme()
  // True only for the page's ground in the light theme. Over the coloured head, and in the dark
  // theme, it is false.
  useStatusBarStyle({ barLightStyle: shouldShowAll && !isDark })
  return (
    <Bar shown={shouldShowAll}>
      <BackButton color={shouldShowAll ? tokens['common-primary'] : 'white'} />
      <TagSearchEntry shouldShowAll={shouldShowAll} />
      <SubscribeTag tag={tag} variant={shouldShowAll ? 'icon-white' : 'icon-transparent'} />
    </Bar>
  )
}
