/*
 * Shows the given version with a V before it, 1.2 as V1.2, in a small centred label whose grey
 * depends on the theme.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import { color } from '@/components/theme/palette'

const { Label } = makeParts((tokens, isDark) => ({
  Label: text({
    top: 30,
    alignSelf: 'center',
    width: 100,
    textAlign: 'center',
    color: isDark ? tokens['common-tertiary'] : color.gray_500,
  }),
}))

export const VersionLabel = ({ version = '' }: { version?: string }) => <Label>{`V${version}`}</Label>
