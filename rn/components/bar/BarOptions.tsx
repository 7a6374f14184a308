import { BarSide } from '@/components/bar/BarFrame'
import { makeParts } from '@/components/parts/makeParts'
import { image } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'

/** An icon action at the right end of a title bar. */
export interface BarOption {
  /** Tells it from the others. */
  code: string
  imageUri: string
  callback: () => void
  /** Names the picture for screen readers. */
  label?: string
  /** It takes the bar's ink. */
  isMask?: boolean
}

const { Picture } = makeParts(() => ({ Picture: image({ width: 36, height: 36, marginLeft: 10 }) }))

export function BarOptions({ menuOptions }: { menuOptions: readonly BarOption[] }) {
  const { tokens } = useTheme()
  return (
    <BarSide>
      {menuOptions.map(({ code, imageUri, callback, label, isMask }) => (
        <KTTouchableOpacity key={code} accessibilityLabel={label} onPress={callback}>
          <Picture
            source={{ uri: imageUri }}
            tintColor={isMask ? tokens['common-primary'] : undefined}
            resizeMethod="resize"
          />
        </KTTouchableOpacity>
      ))}
    </BarSide>
  )
}
