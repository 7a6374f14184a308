/*
 * Draws a pressable picture from an address; with an empty or missing `icon` it draws nothing, so
 * callers need no check of their own.
 */
import { makeParts } from '@/components/parts/makeParts'
import { netImage, touchable } from '@/components/parts/Part'

const { Press, Icon } = makeParts(() => ({
  Press: touchable({ width: 28, height: 28 }),
  Icon: netImage({ width: 28, height: 28 }),
}))

export const PayIconButton = ({ icon = '', onClick }: { icon?: string; onClick?: () => void }) =>
  icon ? (
    <Press hitSlop={8} accessibilityLabel="查看说明" onPress={onClick}>
      <Icon source={{ uri: icon }} resizeMode="contain" />
    </Press>
  ) : null
