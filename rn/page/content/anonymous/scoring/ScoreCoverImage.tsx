/*
 * Draws a square cover, or a gray square with a photo icon when the uri is missing or empty.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

interface Props {
  uri?: string
  size: number
}

const sized = { size: (size: number) => ({ width: size, height: size }) }

const { Cover, Empty } = makeParts(tokens => ({
  Cover: netImage({ borderRadius: 6 }, sized),
  Empty: view(
    { alignItems: 'center', justifyContent: 'center', borderRadius: 6, backgroundColor: tokens['tag-gray-bg'] },
    sized,
  ),
}))

/** The picture of what is scored. Some have none. */
export function ScoreCoverImage({ uri, size }: Props) {
  const { tokens } = useTheme()
  if (uri) return <Cover source={{ uri }} size={size} />
  return (
    <Empty size={size}>
      <IconPicture kind="photo" size={size / 3} color={tokens['common-tertiary']} />
    </Empty>
  )
}
