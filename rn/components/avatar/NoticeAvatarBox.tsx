import { useState } from 'react'
import { NoticeAvatarImage } from '@/components/avatar/NoticeAvatarImage'
import { makeParts } from '@/components/parts/makeParts'
import { part } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'
import { useTheme } from '@/components/theme/useTheme'
import { TapBox } from '@/components/touch/TapBox'

interface Props {
  /** Taken once: where they can change, give the box their address as its key. */
  images?: readonly string[] | null
  clickable?: boolean
  onPress?: () => void
}

const { Box } = makeParts(() => ({ Box: part(TapBox, { width: scaleSize(98), height: scaleSize(98) }) }))

const start = { top: 0, left: 0 }
const end = { right: 0, bottom: scaleSize(-2), borderWidth: scaleSize(2) }

/** Who a notice comes from: one face, or the first two. */
export function NoticeAvatarBox({ images, clickable, onPress }: Props) {
  const { tokens } = useTheme()
  const [[first, second]] = useState(images ?? [])
  const size = second ? 66 : 98
  if (!first) return null
  return (
    <Box accessibilityLabel="头像" activeOpacity={clickable ? 0.7 : 1} onPress={onPress}>
      <NoticeAvatarImage image={first} size={size} style={start} />
      {second ? (
        <NoticeAvatarImage image={second} size={size + 2} style={[end, { borderColor: tokens['bg-card'] }]} />
      ) : null}
    </Box>
  )
}
