import { BarSide } from '@/components/bar/BarFrame'
import { makeParts } from '@/components/parts/makeParts'
import { image } from '@/components/parts/Part'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'

/** An icon action at the right end of a title bar. */
export interface BarOption {
  /** Tells it from the others. */
  code: string
  imageUri: string
  callback: () => void
  /** Names the picture for screen readers. */
  label?: string
}

const { Picture } = makeParts(() => ({ Picture: image({ width: 36, height: 36, marginLeft: 10 }) }))

export const BarOptions = ({ menuOptions }: { menuOptions: readonly BarOption[] }) => (
  <BarSide>
    {menuOptions.map(({ code, imageUri, callback, label }) => (
      <KTTouchableOpacity key={code} accessibilityLabel={label} onPress={callback}>
        <Picture source={{ uri: imageUri }} resizeMethod="resize" />
      </KTTouchableOpacity>
    ))}
  </BarSide>
)
