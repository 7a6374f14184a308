/*
 * Draws an icon in a tinted disc, centred in the sheet that holds it; the caller chooses only the
 * kind.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import type { IconKind } from '@/components/icon/iconPictures'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

/**
 * A radius of 36 is half of the 72 points and makes the square a disc, and the icon drawn in it
 * takes up half the width.
 */
const { Ground } = makeParts(tokens => ({
  Ground: view({
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: 72,
    height: 72,
    borderRadius: 36,
    backgroundColor: tokens['common-blue-bg'],
  }),
}))

/** Above the title of a sheet. */
export function OfferSign({ kind }: { kind: IconKind }) {
  const { tokens } = useTheme()
  return (
    <Ground>
      <IconPicture kind={kind} size={36} color={tokens['common-blue']} />
    </Ground>
  )
}
